import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { IMPORTANT_DAY } from '@/store/ordersNew/orderConstants';
import { areOrdersCounted, getOrdersListCounters } from '@/store/ordersNew/selectors';
import { Text } from '@/ui/texts/Text';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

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
  return (
    <ScrollView
      ref={line}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.line}
      contentContainerStyle={styles.row}
    >
      {DAYS.map(({ value, label, counter, isOptional }) => {
        const count = Number(counters[counter]) || 0;
        const isActive = value === active;
        // The chosen day stays, also when its last order has gone.
        if (isOptional && !count && !isActive) return null;
        const color = isActive ? colors.black : colors.quietText;
        return (
          <Touchable
            key={value}
            testID={`btn_orders_day_${value}`}
            role="tab"
            aria-selected={isActive}
            feedback="fade"
            onPress={() => {
              if (!isActive) onPress(value);
            }}
            style={[styles.tab, isActive && styles.activeTab]}
          >
            {value === IMPORTANT_DAY && <View style={styles.dot} />}
            <Text kind="d2" bold color={color}>
              {t(label)}
            </Text>
            {isCounted && (
              <Text kind="d2" color={color}>
                {count}
              </Text>
            )}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  line: { borderBottomWidth: 1, borderColor: colors.line },
  row: { flexGrow: 1, gap: spaces.l, paddingHorizontal: rem(1) },
  tab: {
    height: sizes.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  activeTab: { borderColor: colors.black },
  dot: { width: rem(0.5), height: rem(0.5), borderRadius: rem(0.25), backgroundColor: colors.unread },
});
