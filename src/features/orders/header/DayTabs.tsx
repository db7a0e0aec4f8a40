import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { IMPORTANT_DAY } from '@/store/ordersNew/orderConstants';
import { areOrdersCounted, getOrdersListCounters } from '@/store/ordersNew/selectors';
import { Tabs } from '@/ui/fields/Tabs';
import { Text } from '@/ui/texts/Text';
import { colors, rem } from '@/ui/theme/theme';

import { DAYS } from './filters';

interface Props {
  active: number;
  onPress: (day: number) => void;
}

export function DayTabs({ active, onPress }: Props) {
  const counters = useAppSelector(getOrdersListCounters);
  const isCounted = useAppSelector(areOrdersCounted);
  const line = useRef<ScrollView>(null);
  const isFirst = active === DAYS[0].value;
  const isLast = active === DAYS.at(-1)?.value;
  useEffect(() => {
    // A search leads to the last one, and on a narrow phone the outer ones lie out of sight.
    if (isLast) line.current?.scrollToEnd();
    if (isFirst) line.current?.scrollTo({ x: 0 });
  }, [isFirst, isLast]);

  const countOf = (counter: (typeof DAYS)[number]['counter']) => counters[counter] ?? 0;
  // The chosen day stays, also when its last order has gone.
  const days = DAYS.filter(
    ({ value, counter, isOptional }) => !isOptional || countOf(counter) > 0 || value === active,
  );
  return (
    <Tabs
      isDense
      ref={line}
      items={days.map(({ value, label, counter }) => ({
        value,
        title: t(label),
        lead: value === IMPORTANT_DAY && <View style={styles.dot} />,
        aside: isCounted && (
          <Text kind="d2" color={value === active ? colors.black : colors.quietText}>
            {countOf(counter)}
          </Text>
        ),
      }))}
      value={active}
      onPress={(day) => {
        if (day !== active) onPress(day);
      }}
      testID="btn_orders_day"
    />
  );
}

const styles = StyleSheet.create({
  dot: { width: rem(0.5), height: rem(0.5), borderRadius: rem(0.25), backgroundColor: colors.unread },
});
