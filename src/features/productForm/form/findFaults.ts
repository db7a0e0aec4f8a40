import { t } from '@/core/texts/i18n';

import type { FormState } from './createFormState';
import type { ShownBlock } from './findBlocks';

/** Nothing was typed or chosen there, in a list in any of its rows. */
function isEmpty(value: unknown): boolean {
  if (Array.isArray(value)) return value.every(isEmpty);
  if (typeof value !== 'object' || value === null) return !value;
  const { val, name, quantity } = value as Record<string, unknown>;
  return !val && !name && !quantity;
}

/** What the last check found missing or wrong in a block, and still is, in words. */
export function findFaults(
  { group, keys }: ShownBlock,
  { fields, told }: ReturnType<FormState['get']>,
): string[] {
  // A label may be a question; the title of a block with one field never is.
  const nameOf = (key: string) => {
    const { placeholder } = fields[key].info;
    const name = keys.length > 1 ? placeholder || group.title : group.title || placeholder;
    return (name ?? '').replace(/\*\s*$/, '');
  };
  const faults = keys.filter((key) => fields[key].hasError && told.includes(key));
  const tell = (text: 'product_fields.fault_empty' | 'product_fields.fault_wrong', wrong: string[]) =>
    wrong.length > 0 ? t(text, { names: wrong.map(nameOf).join(', ') }) : [];
  return [
    tell(
      'product_fields.fault_empty',
      faults.filter((key) => isEmpty(fields[key].value)),
    ),
    tell(
      'product_fields.fault_wrong',
      faults.filter((key) => !isEmpty(fields[key].value)),
    ),
  ].flat();
}
