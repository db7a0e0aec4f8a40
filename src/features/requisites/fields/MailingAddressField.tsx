import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { CheckRow } from '@/ui/fields/CheckRow';
import { spaces } from '@/ui/theme/theme';
import { useChange } from '@/ui/time/useChange';

import { isPrivatePerson } from '../isPrivatePerson';
import type { FieldProps } from './FieldProps';
import { FieldError, FieldHint } from './FieldText';
import { followsLegalAddress } from './followsLegalAddress';
import { TypedField } from './TypedField';

/** Where letters go: to the legal address, until the user says that it is another one. */
export function MailingAddressField({ item, form }: FieldProps) {
  const { name, hideCheckbox, checkboxTitle, subHint } = item;
  const value = String(form.record[name] ?? '');
  const legal = String(form.record.legal_address ?? '');
  const isPerson = useAppSelector((state) => isPrivatePerson(state, form.businessForm));
  const [isSame, setSame] = useState(() => followsLegalAddress(item, form.record));

  useChange(legal, () => {
    if (isSame) form.set(legal, name);
  });
  const press = () => {
    setSame(!isSame);
    form.set(isSame ? '' : legal, name);
  };

  return (
    <View style={styles.field}>
      {!hideCheckbox && (
        <CheckRow
          checked={!isSame}
          title={
            checkboxTitle ?? t(isPerson ? 'reg.feild_mailaddress_self_diff' : 'reg.feild_mailaddress_diff')
          }
          onPress={press}
          testID={`check_requisites_${name}`}
        />
      )}
      {isSame ? (
        <FieldError>{form.errors[name]}</FieldError>
      ) : (
        <TypedField
          item={{ name, title: name === 'fact_address' ? item.title : t('reg.field_mailaddress') }}
          value={value}
          onChange={form.set}
          error={form.errors[name]}
        />
      )}
      <FieldHint>{subHint}</FieldHint>
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: spaces.xs } });
