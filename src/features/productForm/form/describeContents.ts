import { findChoice } from '@/store/products/findChoice';
import type { ConsistRow, ProductFields } from '@/store/products/types';

import type { FormState } from './createFormState';
import { isEmptyValue } from './isEmptyValue';

/** What the product consists of, in the first field that the form has for it; nothing while that is missing or wrong. */
export function describeContents(
  form: Pick<FormState, 'getValues' | 'isItemValid'>,
  { consist: { measure: units = [] } = {} }: ProductFields,
): string | undefined {
  const writers = {
    composition: (text: string) => text,
    consist: (rows: ConsistRow[]) =>
      rows
        .filter((row) => !isEmptyValue(row))
        .map(({ name, quantity, measure }) =>
          [name, quantity, findChoice(units, measure)?.name].filter(Boolean).join(' '),
        )
        .join(','),
    material: (names: string[]) => names.filter(Boolean).join(','),
  };
  const values = form.getValues();
  const key = (['composition', 'consist', 'material'] as const).find((name) => !isEmptyValue(values[name]));
  if (!key || !form.isItemValid(key)) return undefined;
  return writers[key](values[key] as never).trim() || undefined;
}
