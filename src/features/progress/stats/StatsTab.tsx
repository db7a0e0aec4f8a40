import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { inBackground } from '@/core/request/inBackground';
import { t } from '@/core/texts/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { changeStatsMode, getStatsData, resetStats } from '@/store/progress/progressActions';
import { getProgressStatsData, getProgressStatsFilterMode } from '@/store/progress/selectors';
import type { StatsPeriod } from '@/store/progress/types';
import { useLoading } from '@/store/useLoading';
import { useRenewal } from '@/store/useRenewal';
import { Chips } from '@/ui/fields/Chips';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { colors, rem, spaces } from '@/ui/theme/theme';
import { useLasting } from '@/ui/time/useLasting';

import { ClientsBlock, ConversionBlock } from './StatsInfoBlock';
import { RepeatedPurchasesBlock } from './RepeatedPurchasesBlock';
import { SalesBlock } from './SalesBlock';
import { StatsTotals } from './StatsTotals';

const PERIODS: StatsPeriod[] = ['week', 'month', 'threeMonths', 'year'];

/** A quick answer comes without a flicker. */
const PATIENCE = 250;

/** The shop's sales in one of four periods. */
export function StatsTab() {
  const dispatch = useAppDispatch();
  const period = useAppSelector(getProgressStatsFilterMode);
  const answer = useAppSelector(getProgressStatsData);
  const { isLoading, isLoaded, hasFailed, retry } = useLoading(getStatsData(), { about: period });
  useRenewal(() => void dispatch(inBackground(getStatsData(true))).catch(() => undefined), false);
  useEffect(() => () => void dispatch(resetStats()), [dispatch]);

  // The figures of the last period keep their places, faded, until the new ones have come.
  const [shown, setShown] = useState(answer);
  if (answer && answer !== shown) setShown(answer);
  const isOutdated = useLasting(isLoading && !answer, PATIENCE);

  return (
    <>
      <Chips
        items={PERIODS.map((value) => ({ value, title: t(`progress.statsTab.period.${value}`) }))}
        value={period}
        onPress={(value) => dispatch(changeStatsMode(value))}
        activeColor={colors.greenText}
        testID="stats_period"
      />
      {hasFailed && !isLoaded ? (
        <FailedLoad onRetry={retry} />
      ) : shown ? (
        <View style={[styles.blocks, isOutdated && styles.outdated]}>
          <StatsTotals stats={shown} />
          <SalesBlock stats={shown} />
          <ConversionBlock stats={shown} />
          <ClientsBlock stats={shown} />
          <RepeatedPurchasesBlock stats={shown} />
        </View>
      ) : (
        <DotsLoader layout={styles.loader} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  loader: { alignSelf: 'center', marginTop: rem(2) },
  blocks: { gap: spaces.l, paddingHorizontal: spaces.l },
  outdated: { opacity: 0.35 },
});
