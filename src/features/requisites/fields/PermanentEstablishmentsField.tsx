import { useState } from 'react';
import { View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { getEuPartnershipCountries } from '@/store/financeNew/selectors';
import { useAppSelector } from '@/store/hooks';
import { RadioList } from '@/ui/fields/RadioList';
import { SelectField } from '@/ui/fields/SelectField';
import { useChange } from '@/ui/time/useChange';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import type { FieldProps } from './FieldProps';
import { FieldError, FieldHint } from './FieldText';
import { PermanentEstablishmentsSheet } from './PermanentEstablishmentsSheet';

const WITHOUT = 'without';
const WITH = 'with';
const UID = PullUp.UID.EU_REQ_OFFICES;
const MOST_NAMED = 2;

const CHOICES = [
  { value: WITHOUT, title: t('requisites_eu.establishments.radio_without_sole') },
  { value: WITH, title: t('requisites_eu.establishments.radio_with_sole') },
];

/** In which other countries of the European Union the company has offices. */
export function PermanentEstablishmentsField({ item: { name }, form }: FieldProps) {
  const pullUp = usePullUp();
  const countries = useAppSelector(getEuPartnershipCountries);
  const held = form.record[name];
  const value = Array.isArray(held) ? held.map(String) : [];
  const [hasOffices, setOffices] = useState(value.length > 0);

  useChange(form.isFetching, () => {
    if (!form.isFetching && value.length === 0) setOffices(false);
  });

  const names = value.flatMap((id) => countries[id] ?? []);
  const rest = names.length - MOST_NAMED;
  const error = form.errors[name];
  return (
    <View>
      <RadioList
        items={CHOICES}
        value={hasOffices ? WITH : WITHOUT}
        onPress={(choice) => {
          setOffices(choice === WITH);
          if (choice === WITHOUT) form.set([], name);
        }}
        itemTestID="radio_requisites_offices"
      />
      {hasOffices && (
        <>
          <SelectField
            title={t('requisites_eu.establishments.select_countries')}
            text={[...names.slice(0, MOST_NAMED), ...(rest > 0 ? [`+${rest}`] : [])].join(', ')}
            isOpen={pullUp.isVisible(UID)}
            onPress={() => pullUp.show(UID)}
            hasError={!!error}
            testID="select_requisites_offices"
          />
          <FieldError>{error}</FieldError>
          {!error && !value.length && (
            <FieldHint>{t('requisites_eu.establishments.select_countries_tip')}</FieldHint>
          )}
        </>
      )}
      <PermanentEstablishmentsSheet
        value={value}
        countries={countries}
        onSubmit={(chosen) => {
          form.set(chosen, name);
          void pullUp.hideAll();
        }}
      />
    </View>
  );
}
