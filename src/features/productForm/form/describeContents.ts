import type { ConsistRow, ProductFields } from '@/store/products/types';

import type { FormState } from './createFormState';

/** What the product consists of, in the first field that the form has for it; nothing while that is missing or wrong. */
export function describeContents(
  form: Pick<FormState, 'getValues' | 'isItemValid'>,
  { consist: { measure: units = [] } = {} }: ProductFields,
): string | undefined {
  const writers = {
    composition: (text: string) => text,
    consist: (rows: ConsistRow[]) =>
      rows
        .map(({ name, quantity, measure }) =>
          [name, quantity, units.find(({ id }) => id === measure)?.name].filter(Boolean).join(' '),
        )
        .join(','),
    material: (names: string[]) => names.join(','),
  };
  const values = form.getValues();
  const key = (['composition', 'consist', 'material'] as const).find((name) => values[name]);
  if (!key || !form.isItemValid(key)) return undefined;
  return writers[key](values[key] as never).trim() || undefined;
}
