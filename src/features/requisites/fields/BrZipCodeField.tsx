import { useState } from 'react';
import { View } from 'react-native';

import { fetchBRAddressesList } from '@/store/financeNew/financeActions';
import {
  getFinanceBRAddressAutocomplete,
  isFinanceBRAddressAutocompleteFetching,
} from '@/store/financeNew/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Input } from '@/ui/fields/Input';
import { Suggestions } from '@/ui/fields/Suggestions';
import { useDebounce } from '@/ui/time/useDebounce';

import type { FieldProps } from './FieldProps';
import { FieldError } from './FieldText';
import { cleanTyped } from './typingOf';

const TYPING_PAUSE = 300;
const SHORTEST = 3;
const MOST_SHOWN = 2;

/** The parts of an address that its postal code brings, by the end of their fields' names. */
const PARTS = {
  zipCode: 'zip_code',
  state: 'state',
  city: 'city',
  neighborhood: 'neighborhood',
  street: 'street',
} as const;

/** A Brazilian postal code, which fills in the rest of the address. */
export function BrZipCodeField({ item: { name, title }, form, isLocked }: FieldProps) {
  const dispatch = useAppDispatch();
  const addresses = useAppSelector(getFinanceBRAddressAutocomplete);
  const isFetching = useAppSelector(isFinanceBRAddressAutocompleteFetching);
  const [isFocused, setFocused] = useState(false);
  const suggest = useDebounce((code: string) => {
    dispatch(fetchBRAddressesList(code))?.catch?.(() => undefined);
  }, TYPING_PAUSE);

  const found = isFocused ? addresses.slice(0, MOST_SHOWN).filter(({ zipCode }) => zipCode) : [];
  const prefix = name.slice(0, -PARTS.zipCode.length);
  return (
    <View>
      <Input
        title={title}
        value={String(form.record[name] ?? '')}
        onChange={(typed) => {
          const code = cleanTyped(typed, name);
          form.set(code, name);
          if (code.length >= SHORTEST) suggest(code);
        }}
        onStart={() => setFocused(true)}
        onEnd={() => setFocused(false)}
        loading={isFocused && isFetching}
        keyboardType="numeric"
        hasError={!!form.errors[name]}
        editable={!isLocked}
        testID={`input_requisites_${name}`}
      />
      <FieldError>{form.errors[name]}</FieldError>
      <Suggestions
        testID="requisites_suggestion"
        items={found.map(({ zipCode, street, city, state }) => ({
          title: zipCode,
          text: [street, city, state].filter(Boolean).join(', '),
        }))}
        onPress={(index) => {
          suggest.cancel();
          Object.entries(PARTS).forEach(([part, end]) => {
            const value = found[index][part as keyof typeof PARTS];
            if (value) form.set(value, prefix + end);
          });
        }}
      />
    </View>
  );
}
