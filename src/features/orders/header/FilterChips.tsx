import FontAwesome from '@expo/vector-icons/FontAwesome';
import { ScrollView, StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { useAppSelector } from '@/store/hooks';
import { areOrdersCounted, getOrdersListCounters } from '@/store/ordersNew/selectors';
import type { FontAwesomeName } from '@/ui/theme/iconNames';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

interface Props<Value> {
  filters: { value: Value; label: TextKey; counter: string; isOptional?: boolean; icon?: FontAwesomeName }[];
  active: Value;
  onPress: (value: Value) => void;
}

/** A row of filters with how many orders each one shows. */
export function FilterChips<Value extends string | number>({ filters, active, onPress }: Props<Value>) {
  const counters = useAppSelector(getOrdersListCounters);
  const isCounted = useAppSelector(areOrdersCounted);
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {filters.map(({ value, label, counter, isOptional, icon }) => {
        const count = Number(counters[counter]) || 0;
        if (isOptional && !count) return null;
        const isActive = value === active;
        return (
          <Touchable
            key={value}
            testID={`btn_orders_filter_${value}`}
            aria-pressed={isActive}
            feedback="fade"
            height={HEIGHT}
            onPress={() => onPress(value)}
            style={[styles.chip, isActive && styles.activeChip]}
          >
            {icon && <FontAwesome name={icon} size={rem(0.8)} color={isActive ? '#C3C3C3' : colors.orange} />}
            <Text kind="d2" color={isActive ? colors.white : undefined}>
              {isCounted ? `${t(label)} ${count}` : t(label)}
            </Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const HEIGHT = rem(1.9);

const styles = StyleSheet.create({
  row: { gap: spaces.s, paddingHorizontal: rem(1), paddingVertical: spaces.m },
  chip: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    paddingHorizontal: spaces.m,
    borderRadius: HEIGHT / 2,
    backgroundColor: colors.ground,
  },
  activeChip: { backgroundColor: colors.black },
});
