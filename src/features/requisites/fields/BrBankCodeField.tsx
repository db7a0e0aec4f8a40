import { useState } from 'react';
import { View } from 'react-native';

import { fetchBRBankList } from '@/store/financeNew/financeActions';
import { getFinanceBRBanksList } from '@/store/financeNew/selectors';
import { useAppSelector } from '@/store/hooks';
import { useLoading } from '@/store/useLoading';
import { Input } from '@/ui/fields/Input';
import { Suggestions } from '@/ui/fields/Suggestions';

import type { FieldProps } from './FieldProps';
import { FieldError } from './FieldText';

const MOST_SHOWN = 3;

/** A Brazilian bank by its code, with its name behind a hyphen. */
export function BrBankCodeField({ item, form }: FieldProps) {
  const { isLoading } = useLoading(fetchBRBankList());
  const banks = useAppSelector(getFinanceBRBanksList);
  const [isFocused, setFocused] = useState(false);
  const code = String(form.record.bank_code ?? '');
  const name = String(form.record.bank_name ?? '');

  // Without its hyphen the name is gone too: the next code is another bank's.
  const type = (text: string) => {
    const [typedCode, ...typedName] = text.split('-');
    form.set(typedCode.trim(), 'bank_code');
    form.set(typedName.join('-').trim(), 'bank_name');
  };
  const found =
    isFocused && code ? banks.filter(({ COMPE }) => COMPE.includes(code)).slice(0, MOST_SHOWN) : [];
  return (
    <View>
      <Input
        title={item.title}
        value={name ? `${code} - ${name}` : code}
        onChange={type}
        onStart={() => setFocused(true)}
        onEnd={() => setFocused(false)}
        loading={isLoading}
        keyboardType="numeric"
        hasError={!!form.errors.bank_code}
        testID="input_requisites_bank_code"
      />
      <FieldError>{form.errors.bank_code}</FieldError>
      <Suggestions
        testID="requisites_suggestion"
        items={found.map(({ COMPE, ShortName }) => ({ title: `${COMPE} - ${ShortName}` }))}
        onPress={(index) => {
          setFocused(false);
          form.set(found[index].ShortName, 'bank_name');
          form.set(found[index].COMPE, 'bank_code');
        }}
      />
    </View>
  );
}
