import { View } from 'react-native';

import { isPlainSum, spellSums } from '@/core/texts/readSum';

import { BaseInput, type InputProps } from './BaseInput';
import { Spellings } from './Spellings';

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

export const AmountSpellings = ({ value, onChange, name }: Pick<Props, 'value' | 'onChange' | 'name'>) => (
  <Spellings items={spellSums(value)} onChange={(text) => onChange(text, name)} />
);
