import { useState } from 'react';
import { View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { RadioList } from '@/ui/fields/RadioList';

import type { FieldProps } from './FieldProps';
import { TypedField } from './TypedField';
import { VatNote } from './VatRadioGroup';

const WITHOUT = 'without';
const WITH = 'with';

const CHOICES = [
  { value: WITHOUT, title: t('finance.vat_eu_empty') },
  { value: WITH, title: t('finance.vat_eu_set') },
];

/** The account keeps the rate under the name that it has in other countries. */
const RATE = { name: 'nds', title: t('finance.vat_eu_input'), isNumeric: true };

/** The tax rate, which is typed. */
export function EuVatField({ form }: FieldProps) {
  const rate = String(form.record.nds ?? '');
  const hasRate = rate !== '' && rate !== '0';
  const [isShown, setShown] = useState(hasRate);

  const choose = (choice: string) => {
    setShown(choice === WITH);
    if (choice === WITHOUT) form.set('0', RATE.name);
    else if (!hasRate) form.set('', RATE.name);
  };
  return (
    <View>
      <VatNote />
      <RadioList
        items={CHOICES}
        value={isShown ? WITH : WITHOUT}
        onPress={choose}
        itemTestID="radio_requisites_vat"
      />
      {isShown && <TypedField item={RATE} value={rate} onChange={form.set} error={form.errors[RATE.name]} />}
    </View>
  );
}
