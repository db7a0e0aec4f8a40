import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, textScale } from '@/ui/theme/theme';

import type { CardText } from './describeCard';

type Props = Pick<CardText, 'isNew' | 'isLate' | 'lead' | 'dayWord' | 'day' | 'time' | 'address'>;

/** When and where to, the day first. */
export function DeliveryLines({ isNew, isLate, lead, dayWord, day, time, address }: Props) {
  const color = isNew ? colors.white : undefined;
  const addressLines = Math.ceil((isLate ? 1 : 2) * textScale);
  return (
    <View style={styles.block}>
      {isLate && (
        <View style={styles.late}>
          <Text kind="d3" bold color={colors.white} numberOfLines={1}>
            {t('order.not_on_time')}
          </Text>
        </View>
      )}
      {!!lead && (
        <Text kind="d3" color={color ?? colors.quietText} style={styles.small}>
          {lead}
        </Text>
      )}
      {!!day && (
        <Text kind="d2" color={color} style={styles.line}>
          {!!dayWord && (
            <Text kind="inherit" bold color={color}>
              {dayWord}
            </Text>
          )}
          {day}
        </Text>
      )}
      {!!time && (
        <Text kind="d2" color={color} style={styles.line}>
          {time}
        </Text>
      )}
      {!!address && (
        <Text
          kind="d3"
          color={color}
          // A parcel has its day at the end of this text, not above it.
          numberOfLines={day ? addressLines : Math.ceil(3 * textScale)}
          ellipsizeMode="tail"
          style={[styles.small, styles.address]}
        >
          {address}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexShrink: 1, overflow: 'hidden' },
  late: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    marginBottom: rem(0.2),
    paddingHorizontal: rem(0.4),
    borderRadius: radii.button,
    backgroundColor: colors.error,
  },
  small: { lineHeight: rem(0.98) },
  line: { lineHeight: rem(1.12) },
  address: { marginTop: rem(0.2) },
});
