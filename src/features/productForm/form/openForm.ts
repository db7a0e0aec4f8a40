import type { FieldRule } from '@/store/products/productFormFields';

import { createFormState } from './createFormState';
import type { ShownBlock } from './findBlocks';
import type { FormSubject } from './FormSubject';
import { isEmptyValue } from './isEmptyValue';
import { toRules } from './toRules';

/** What the server has taken once stays right while nobody changes it: a sold-out item can get a new price. */
const trusting = ({ validate, ...rule }: FieldRule): FieldRule => ({
  ...rule,
  validate:
    validate &&
    ((value, ...context) =>
      (!isEmptyValue(value) && isSame(value, rule.defaultValue)) || validate(value, ...context)),
});

const isSame = (value: unknown, held: unknown) => JSON.stringify(value) === JSON.stringify(held);

/** The form as it opens. */
export function openForm(
  { fields, initialFormData, editMode, isTemporary }: FormSubject,
  blocks: ShownBlock[],
  isDirty: boolean,
) {
  const shown = blocks.flatMap(({ keys }) => keys);
  // What nobody can mend here is for the server to judge.
  const rules = toRules(fields, initialFormData).map(({ validate, ...rule }) =>
    shown.includes(rule.key) ? { ...rule, validate } : rule,
  );
  // A draft of a product that the server has comes from changes that were once right enough to be sent.
  const isFromServer = editMode && (!isTemporary || !!initialFormData.isReal);
  const form = createFormState({ infos: fields, isDirty, rules: isFromServer ? rules.map(trusting) : rules });
  // What an older product lacks shows at once.
  if (editMode) form.checkAll();
  return form;
}
