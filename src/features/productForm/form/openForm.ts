import type { FieldRule } from '@/store/products/productFormFields';
import type { ProductFields, ProductPhoto, ShownProduct } from '@/store/products/types';
import { putTogether } from '@/store/unfinished/unfinishedWork';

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

/** What the marketplace holds of a product, in the form's own shape. */
export const readHeld = (fields: ProductFields, product: ShownProduct): Record<string, unknown> => ({
  ...Object.fromEntries(toRules(fields, product).map(({ key, defaultValue }) => [key, defaultValue])),
  group: product.group,
  type: product.type,
  product_type: product.product_type,
});

/**
 * What was typed earlier and not saved, with the photos that were added since; nothing when all is saved. Another kind of
 * product is a change, too, though no field shows it.
 */
function readUnsaved({ fields, held, typed = {}, initialFormData }: FormSubject) {
  const together: Record<string, unknown> = putTogether(held, typed);
  if (together === held) return undefined;
  const unsaved = Object.fromEntries(
    Object.entries(together).filter(([name, value]) => name in fields && value !== held[name]),
  );
  if (!unsaved.images) return unsaved;
  const added = initialFormData.images.slice((held.images as ProductPhoto[]).length);
  return { ...unsaved, images: [...(unsaved.images as ProductPhoto[]), ...added] };
}

/** The form as it opens. */
export function openForm(
  subject: FormSubject,
  blocks: ShownBlock[],
  isDirty: boolean,
  onWrite?: (key: string, value: unknown) => void,
) {
  const { fields, initialFormData, editMode, isTemporary } = subject;
  const shown = blocks.flatMap(({ keys }) => keys);
  // What nobody can mend here is for the server to judge.
  const rules = toRules(fields, initialFormData).map(({ validate, ...rule }) =>
    shown.includes(rule.key) ? { ...rule, validate } : rule,
  );
  const isFromServer = editMode && !isTemporary;
  const unsaved = isFromServer ? readUnsaved(subject) : undefined;
  const form = createFormState({
    infos: fields,
    isDirty: isDirty || !!unsaved,
    rules: isFromServer ? rules.map(trusting) : rules,
    unsaved,
    onWrite,
  });
  // What an older product lacks shows at once.
  if (editMode) form.checkAll();
  return form;
}
