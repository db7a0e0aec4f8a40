import FontAwesome from '@expo/vector-icons/FontAwesome';

import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { useAppSelector } from '@/store/hooks';
import { areOrdersCounted, getOrdersListCounters } from '@/store/ordersNew/selectors';
import { Chips } from '@/ui/fields/Chips';
import type { FontAwesomeName } from '@/ui/theme/iconNames';
import { colors, rem } from '@/ui/theme/theme';

interface Props<Value> {
  filters: { value: Value; label: TextKey; counter: string; isOptional?: boolean; icon?: FontAwesomeName }[];
  active: Value;
  onPress: (value: Value) => void;
}

/** A row of filters with how many orders each one shows. */
export function FilterChips<Value extends string | number>({ filters, active, onPress }: Props<Value>) {
  const counters = useAppSelector(getOrdersListCounters);
  const isCounted = useAppSelector(areOrdersCounted);
  const countOf = (counter: string) => counters[counter] ?? 0;
  const items = filters
    // The chosen one stays, also when its last order has gone.
    .filter(({ value, counter, isOptional }) => !isOptional || value === active || countOf(counter) > 0)
    .map(({ value, label, counter, icon }) => ({
      value,
      title: isCounted ? `${t(label)} ${countOf(counter)}` : t(label),
      renderIcon: (isActive: boolean) =>
        icon && <FontAwesome name={icon} size={rem(0.8)} color={isActive ? colors.gray : colors.orange} />,
    }));
  return <Chips items={items} value={active} onPress={onPress} testID="btn_orders_filter" />;
}
