import { createFormState } from './createFormState';
import type { ShownBlock } from './findBlocks';
import type { FormSubject } from './FormSubject';
import { toRules } from './toRules';

/** The form as it opens. */
export function openForm(
  { fields, initialFormData, editMode }: FormSubject,
  blocks: ShownBlock[],
  isDirty: boolean,
) {
  const shown = blocks.flatMap(({ keys }) => keys);
  // What nobody can mend here is for the server to judge.
  const rules = toRules(fields, initialFormData).map(({ validate, ...rule }) =>
    shown.includes(rule.key) ? { ...rule, validate } : rule,
  );
  const form = createFormState({ infos: fields, isDirty, rules });
  // What an older product lacks shows at once.
  if (editMode) form.checkAll();
  return form;
}
