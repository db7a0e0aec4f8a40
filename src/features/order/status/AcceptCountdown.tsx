import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useForegroundCheck } from '@/core/start/useForegroundCheck';
import { colors, rem, spaces } from '@/ui/theme/theme';
import { useTimer } from '@/ui/time/useTimer';

import { StatusText } from './StatusBlock';

const DAY = 24 * 60 * 60;

interface Props {
  /** Seconds, as the last answer gave them. */
  timeEnd: number;
}

/** How long the order still waits for the shop's answer. What comes after that is the marketplace's to say. */
export function AcceptCountdown({ timeEnd }: Props) {
  const [left, setLeft] = useState(() => Math.max(0, timeEnd || 0));
  const timer = useTimer('main');

  useEffect(() => timer.startInterval(1000, () => setLeft((seconds) => Math.max(0, seconds - 1))), [timer]);
  // A phone stops the clock of an app in the background. The order itself is fetched anew then.
  useForegroundCheck(
    useCallback(() => {
      if (timeEnd > 0) setLeft(timeEnd);
    }, [timeEnd]),
  );

  return (
    <View style={styles.row}>
      <MaterialIcons name="timer" size={rem(1.2)} color={colors.white} />
      <StatusText bold style={styles.text} testID="order_countdown">
        {t('card.order_cancellation', { min: Math.floor((left % DAY) / 60) })}
      </StatusText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  text: { flexShrink: 1 },
});
