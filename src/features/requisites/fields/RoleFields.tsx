import { t } from '@/core/texts/i18n';
import { ListPicker } from '@/ui/pickers/ListPicker';

import type { FieldProps } from './FieldProps';
import { OptionRadioGroup } from './OptionRadioGroup';

const MANAGER = '0';
const POWER_OF_ATTORNEY = 1;

/** Whether a Belarusian company's manager signs, who needs no papers for it, or somebody who has them. */
export const SignatoryField = ({ item: { name, getItems }, form, isLocked }: FieldProps) => (
  <OptionRadioGroup
    items={getItems?.(form.record[name]) ?? []}
    editable={!isLocked}
    onChange={(value) => {
      form.set(value, name);
      form.set(value === MANAGER ? 0 : POWER_OF_ATTORNEY, 'nao');
    }}
  />
);

/** The papers by which somebody else than the manager signs. */
export function AuthorisationField({ item: { name, pickerItems = [] }, form }: FieldProps) {
  if (form.record.face_type === MANAGER) return null;
  return (
    <ListPicker
      title={t('requisites_rb.role.select_placeholder_legal_employeer')}
      items={pickerItems}
      value={Number(form.record[name])}
      onChange={(value) => form.set(value, name)}
      testID="select_requisites_nao"
    />
  );
}
