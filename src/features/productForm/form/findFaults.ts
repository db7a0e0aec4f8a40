import { t } from '@/core/texts/i18n';

import type { FormState } from './createFormState';
import type { ShownBlock } from './findBlocks';
import { isEmptyValue } from './isEmptyValue';

const withoutStar = (name = '') => name.replace(/\*\s*$/, '');

/** What the last check found missing or wrong in a block, and still is, in words. */
export function findFaults(
  { group, keys }: ShownBlock,
  { fields, told }: ReturnType<FormState['get']>,
): string[] {
  const faults = keys.filter((key) => fields[key].hasError && told.includes(key));
  const missing = faults.filter((key) => isEmptyValue(fields[key].value));
  // Where nothing is right the block itself is named: some fields stand in for each other.
  if (keys.length > 1 && faults.length === keys.length) {
    const text = missing.length === keys.length ? 'fault_empty' : 'fault_wrong';
    return [t(`product_fields.${text}`, { names: withoutStar(group.title) })];
  }

  // A label may be a question; the title of a block with one field never is.
  const nameOf = (key: string) => {
    const { placeholder } = fields[key].info;
    return withoutStar(keys.length > 1 ? placeholder || group.title : group.title || placeholder);
  };
  const tell = (text: 'fault_empty' | 'fault_wrong', wrong: string[]) =>
    wrong.length > 0 ? t(`product_fields.${text}`, { names: wrong.map(nameOf).join(', ') }) : [];
  return [
    tell('fault_empty', missing),
    tell(
      'fault_wrong',
      faults.filter((key) => !missing.includes(key)),
    ),
  ].flat();
}
