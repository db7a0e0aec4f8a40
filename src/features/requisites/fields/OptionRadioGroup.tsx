import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/ui/buttons/Touchable';
import { RadioMark } from '@/ui/fields/CheckMark';
import { Text } from '@/ui/texts/Text';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';

import type { RequisitesRadioOption } from '../tables/RequisitesTable';

interface Props {
  items: readonly RequisitesRadioOption[];
  onChange: (value: string) => void;
  editable?: boolean;
}

/** Choices that know by themselves which of them hold: one may stand for those below it. */
export const OptionRadioGroup = ({ items, onChange, editable = true }: Props) => (
  <View role="radiogroup">
    {items
      .filter(({ hide }) => !hide)
      .map(({ key, name, value, active, subItem }) => (
        <Touchable
          key={key}
          role="radio"
          aria-checked={active}
          disabled={!editable}
          feedback="fade"
          onPress={() => onChange(value)}
          style={[styles.row, subItem && styles.sub]}
          testID={`radio_requisites_${key}`}
        >
          <RadioMark checked={active} style={!editable && styles.faded} />
          <Text color={editable ? undefined : colors.disabledText} style={styles.name}>
            {name}
          </Text>
        </Touchable>
      ))}
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: sizes.touch, flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  sub: { paddingLeft: rem(1.8) },
  name: { flex: 1 },
  faded: { opacity: 0.5 },
});
