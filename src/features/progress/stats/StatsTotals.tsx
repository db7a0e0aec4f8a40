import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { TextNameIn } from '@/core/texts/TextKey';
import { useAppSelector } from '@/store/hooks';
import type { PeriodStats } from '@/store/progress/types';
import { getUserCurrency } from '@/store/userNew/selectors';
import { formatPrice } from '@/ui/texts/formatPrice';
import { Text } from '@/ui/texts/Text';
import { colors, radii, spaces } from '@/ui/theme/theme';

import { showFigure } from '../showFigure';

/** The period in four figures. */
export function StatsTotals({ stats }: { stats: PeriodStats }) {
  const currency = useAppSelector(getUserCurrency);
  const cells: [TextNameIn<'progress.statsTab.header'>, string | undefined][] = [
    ['revenue', formatPrice(stats.revenue.value, currency)],
    ['averageMark', stats.average_mark],
    ['completedOrders', stats.completed_orders_count],
    ['canceledOrders', stats.canceled_orders_count],
  ];
  return (
    <View style={styles.box}>
      {cells.map(([name, value], index) => (
        <View
          key={name}
          style={[styles.cell, index % 2 === 0 && styles.left, index < 2 && styles.upper]}
          testID={`stats_${name}`}
        >
          <Text kind="d3" color={colors.quietText}>
            {t(`progress.statsTab.header.${name}`)}
          </Text>
          <Text kind="h3">{showFigure(value)}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.card,
  },
  cell: {
    width: '50%',
    justifyContent: 'space-between',
    gap: spaces.xs,
    padding: spaces.m,
    borderColor: colors.line,
  },
  left: { borderRightWidth: 1 },
  upper: { borderBottomWidth: 1 },
});
