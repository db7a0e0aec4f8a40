import type { FieldProps } from './FieldProps';
import { OptionRadioGroup } from './OptionRadioGroup';

/** What kind of account a Brazilian shop has. */
export const AccountTypeField = ({ item: { name, getItems }, form }: FieldProps) => (
  <OptionRadioGroup items={getItems?.(form.record[name]) ?? []} onChange={(value) => form.set(value, name)} />
);
