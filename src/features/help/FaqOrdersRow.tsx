import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import type { FaqOrderEntry } from '@/store/faq/faqRequests';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';

interface Props {
  entry: FaqOrderEntry;
  isOpen: boolean;
  isLast: boolean;
  onPress: () => void;
}

/** A question that unfolds its answer. */
export const FaqOrdersRow = ({ entry, isOpen, isLast, onPress }: Props) => (
  <View style={!isLast && styles.line}>
    <Touchable
      aria-expanded={isOpen}
      feedback="fade"
      onPress={onPress}
      style={styles.question}
      testID={`faq_order_${entry.id}`}
    >
      <Text bold={isOpen} style={styles.title}>
        {entry.title}
      </Text>
      <FontAwesome name={isOpen ? 'angle-up' : 'angle-down'} size={rem(1.3)} color={colors.quietText} />
    </Touchable>
    {isOpen && <Text style={styles.answer}>{entry.text}</Text>}
  </View>
);

const styles = StyleSheet.create({
  line: { borderBottomWidth: 1, borderColor: colors.line },
  question: {
    minHeight: sizes.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    paddingHorizontal: spaces.l,
    paddingVertical: spaces.m,
  },
  title: { flex: 1 },
  answer: { paddingHorizontal: spaces.l, paddingBottom: spaces.l },
});
