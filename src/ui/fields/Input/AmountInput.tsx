import { View } from 'react-native';

import { isPlainSum, spellSums } from '@/core/texts/readSum';

import { Suggestions } from '../Suggestions';
import { BaseInput, type InputProps } from './BaseInput';

interface Props extends InputProps {
  value: string;
  onChange: (text: string, name?: string) => void;
}

/** An amount that is read with `readSum`. A text that could mean two amounts is offered in plain writing below. */
export const AmountInput = (props: Props) => (
  <View>
    <AmountField {...props} />
    <AmountSpellings {...props} />
  </View>
);

/** The field alone, for a row in which the writings have no room: they then follow the row. */
export const AmountField = ({ value, hasError, ...rest }: Props) => (
  <BaseInput keyboardType="numeric" {...rest} value={value} hasError={hasError || !isPlainSum(value)} />
);

export function AmountSpellings({ value, onChange, name }: Pick<Props, 'value' | 'onChange' | 'name'>) {
  const spellings = spellSums(value);
  return (
    <Suggestions
      items={spellings.map((title) => ({ title }))}
      onPress={(index) => onChange(spellings[index], name)}
      testID="amount"
    />
  );
}
