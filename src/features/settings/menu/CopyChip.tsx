import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { useCopy } from '@/ui/texts/useCopy';
import { colors, rem, spaces } from '@/ui/theme/theme';

/** A short text that a press copies. */
export function CopyChip({ text, testID }: { text: string; testID?: string }) {
  const { isCopied, copy } = useCopy();
  const color = isCopied ? colors.greenText : colors.quietText;
  return (
    <Touchable
      feedback="fade"
      height={HEIGHT}
      onPress={() => void copy(text)}
      style={[styles.chip, isCopied && styles.copied]}
      testID={testID}
    >
      <Text kind="d3" color={color}>
        {text}
      </Text>
      <FontAwesome name={isCopied ? 'check' : 'copy'} size={rem(0.75)} color={color} />
    </Touchable>
  );
}

const HEIGHT = rem(1.6);

const styles = StyleSheet.create({
  chip: {
    minHeight: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    paddingHorizontal: spaces.s,
    borderWidth: 1,
    borderColor: colors.fieldLine,
    borderRadius: HEIGHT / 2,
  },
  copied: { borderColor: colors.green },
});
