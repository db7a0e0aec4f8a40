import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { TextNameIn } from '@/core/texts/TextKey';
import { useAppSelector } from '@/store/hooks';
import type { PeriodStats } from '@/store/progress/types';
import { getUserCurrency } from '@/store/userNew/selectors';
import { formatPrice } from '@/ui/texts/formatPrice';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { showFigure } from '../showFigure';

/** What customers have brought who came again. */
export function RepeatedPurchasesBlock({ stats }: { stats: PeriodStats }) {
  const currency = useAppSelector(getUserCurrency);
  const { count, revenue, conversion } = stats.repeated_purchases;
  const rows: [TextNameIn<'progress.statsTab.repeated_purchases'>, string | undefined][] = [
    ['count', count],
    ['revenue', formatPrice(revenue, currency)],
    ['conversion', conversion && `${conversion}%`],
  ];
  return (
    <View>
      {rows.map(([name, value]) => (
        <View key={name} style={styles.row}>
          <Text color={colors.quietText} style={styles.title}>
            {t(`progress.statsTab.repeated_purchases.${name}`)}
          </Text>
          <Text bold>{showFigure(value)}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: rem(2.4),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    paddingVertical: spaces.xs,
  },
  title: { flex: 1 },
});
