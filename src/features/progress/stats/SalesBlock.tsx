import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import type { PeriodStats, StatsSeries } from '@/store/progress/types';
import { getUserCurrency } from '@/store/userNew/selectors';
import { LineChart } from '@/ui/charts/LineChart';
import { Segments } from '@/ui/fields/Segments';
import { Card } from '@/ui/sections/Card';
import { formatPrice } from '@/ui/texts/formatPrice';
import { Price } from '@/ui/texts/Price';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

/** Which series is drawn: what came in, or what an order was worth. */
const MODES = { revenue: 'revenue', cheque: 'average_check' } as const;
type Mode = keyof typeof MODES;

const titleOf = (mode: Mode) =>
  t(mode === 'revenue' ? 'progress.statsTab.sales.revenue' : 'progress.statsTab.sales.averageCheck');

/** Money over the period: its sum, its change, and a line whose points tell their day. */
export function SalesBlock({ stats }: { stats: PeriodStats }) {
  const currency = useAppSelector(getUserCurrency);
  const [mode, setMode] = useState<Mode>('revenue');
  // A point belongs to its series: another period or mode has none chosen.
  const [chosen, choose] = useState<{ series?: StatsSeries; index: number }>({ index: -1 });
  const series = stats[MODES[mode]];
  const selected = chosen.series === series ? chosen.index : -1;
  const point = series.data[selected];
  const priceOf = (value: number) => formatPrice(value, currency) ?? '';
  return (
    <Card isFlush>
      <View style={styles.head}>
        <Text bold>{titleOf(mode)}</Text>
        <Price bold value={series.value} currency={currency} layout={styles.sum} />
        <Comparison {...series.comparison} currency={currency} />
        <View style={styles.modes}>
          <Segments
            items={(Object.keys(MODES) as Mode[]).map((value) => ({ value, title: titleOf(value) }))}
            value={mode}
            onChange={setMode}
            label={t('progress.common_tabs.stats')}
            testID="stats_mode"
          />
        </View>
      </View>
      <View style={styles.point} testID="stats_point">
        {point && (
          <>
            <Text kind="d3" color={colors.quietText}>
              {point.full_date}
            </Text>
            <Price bold value={point.value} currency={currency} />
          </>
        )}
      </View>
      {series.data.length > 0 && (
        <View style={styles.chart}>
          <LineChart
            points={series.data.map(({ value, short_date: label, full_date: day }) => ({
              value,
              label,
              name: `${day}: ${priceOf(value)}`,
            }))}
            selected={selected}
            onPress={(index) => choose({ series, index: index === selected ? -1 : index })}
            formatValue={priceOf}
            label={titleOf(mode)}
            testID="stats_chart"
          />
        </View>
      )}
    </Card>
  );
}

/** How much more or less it was than in the time before. */
function Comparison(props: StatsSeries['comparison'] & { currency: string }) {
  const { is_available: isAvailable, is_positive: isUp, value, percentage, period, currency } = props;
  if (!isAvailable || !value || !percentage) {
    return (
      <Text kind="d2" color={colors.quietText}>
        {t('progress.statsTab.sales.emptyData')}
      </Text>
    );
  }
  const isSame = Number(percentage) === 0;
  const color = isSame ? colors.quietText : isUp ? colors.greenText : colors.error;
  return (
    <Text kind="d2" color={color}>
      {!isSame && (
        <MaterialIcons name={isUp ? 'arrow-upward' : 'arrow-downward'} size={rem(0.87)} color={color} />
      )}
      {`${isSame ? '' : ' '}${formatPrice(value, currency) ?? ''} (${percentage} %) ${period}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  head: { padding: spaces.l, borderBottomWidth: 1, borderColor: colors.line },
  sum: { fontSize: rem(1.7), lineHeight: rem(2.2) },
  modes: { marginTop: spaces.m },
  point: { height: rem(3), alignItems: 'center', justifyContent: 'center', marginTop: spaces.s },
  chart: { paddingLeft: spaces.m },
});
