import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/texts/Text';
import { colors, rem } from '@/ui/theme/theme';

import { describeUnread } from '../chatRules';

interface Props {
  count?: number;
  /** Above it the badge says no more than that. */
  limit: number;
}

/** How many messages wait; nothing when none does. */
export function UnreadBadge({ count = 0, limit }: Props) {
  const text = describeUnread(count, limit);
  return text ? (
    <View style={styles.badge} testID="chats_badge">
      <Text kind="d3" bold centered color={colors.white} maxFontSizeMultiplier={1}>
        {text}
      </Text>
    </View>
  ) : null;
}

const SIZE = rem(1.25);

const styles = StyleSheet.create({
  badge: {
    minWidth: SIZE,
    height: SIZE,
    paddingHorizontal: rem(0.3),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: colors.mildBrown,
  },
});
