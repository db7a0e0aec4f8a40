import { View } from 'react-native';

import { spellNumbers } from '@/core/texts/readNumber';

import { BaseInput, type InputProps } from './BaseInput';
import { Spellings } from './Spellings';

interface Props extends InputProps {
  value: string;
  onChange: (text: string) => void;
}

/** A measure or a count, read with `readNumber`. A text that could mean two is offered in plain writing below. */
export const NumberInput = ({ layout, ...props }: Props) => (
  <View style={layout}>
    <BaseInput keyboardType="numeric" {...props} />
    <Spellings items={spellNumbers(props.value)} onChange={props.onChange} />
  </View>
);
