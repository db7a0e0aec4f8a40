import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { fetchPrevDayStatsData } from '@/store/progress/progressActions';
import { getProgressPrevDayStatsData, isProgressSceneKnown } from '@/store/progress/selectors';
import type { PrevDayStats } from '@/store/progress/types';
import { useLoading } from '@/store/useLoading';
import { HeaderBackButton } from '@/ui/buttons/HeaderBackButton';
import { Screen } from '@/ui/screens/Screen';
import { Loaded } from '@/ui/states/Loaded';
import { Price } from '@/ui/texts/Price';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

import { showFigure } from '../showFigure';
import { RocketPicture } from './RocketPicture';
import { showChange } from './showChange';

/** What yesterday brought, compared with the day before. */
export function ProgressPrevDayStatsScreen() {
  const { main, categories } = useAppSelector(getProgressPrevDayStatsData);
  const isKnown = useAppSelector((state) => isProgressSceneKnown(state, 'prevDayStats'));
  const loading = useLoading(fetchPrevDayStatsData());
  useDarkHeader();
  return (
    <Screen edges={['bottom']} style={styles.page}>
      <StatusBar barStyle="light-content" />
      <ScrollView contentContainerStyle={styles.content}>
        <Loaded isKnown={isKnown} {...loading}>
          {main.sum && <Revenue {...main} />}
          {categories.map(({ name, items }, place) => (
            <View key={place} style={styles.category}>
              <Text kind="h3" role="heading" color={colors.white}>
                {name}
              </Text>
              <View style={styles.cells}>
                {items.map((item, index) => (
                  <View key={index} style={styles.cell}>
                    <Text kind="d2" color={GREY}>
                      {item.name}
                    </Text>
                    <Text kind="h3" color={colors.white}>
                      {showFigure(item.value)}
                    </Text>
                  </View>
                ))}
              </View>
            </View>
          ))}
        </Loaded>
      </ScrollView>
    </Screen>
  );
}

function Revenue({ day, sum, currency, diff }: PrevDayStats['main']) {
  const change = showChange(diff);
  return (
    <View>
      {!!day && (
        <Text kind="d3" color={GREY} style={styles.day}>
          {t('progress.prevDayStats.day_before') + day}
        </Text>
      )}
      <View style={styles.row}>
        <Text kind="h1" color={colors.white} style={styles.fill}>
          {t('progress.prevDayStats.money_for')}
        </Text>
        <RocketPicture width={rem(3)} />
      </View>
      <Price bold value={sum} currency={currency} layout={styles.sum} />
      {!!change && (
        <Text bold color={diff.isPositive ? LIT_GREEN : colors.negative}>
          {change + t('progress.prevDayStats.different')}
        </Text>
      )}
    </View>
  );
}

function useDarkHeader() {
  const navigation = useNavigation();
  const { goBack } = useAppNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerStyle: { backgroundColor: DARK },
      contentStyle: { backgroundColor: DARK },
      headerLeft: () => <HeaderBackButton mode="light" onPress={goBack} />,
    });
  }, [goBack, navigation]);
}

const DARK = '#212121';
const GREY = '#c4c8c8';
const LIT_GREEN = '#2ed3c2';

const styles = StyleSheet.create({
  page: { backgroundColor: DARK },
  content: { flexGrow: 1, gap: spaces.l, paddingHorizontal: spaces.l, paddingBottom: spaces.xl },
  day: { textTransform: 'uppercase' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.m },
  fill: { flex: 1 },
  sum: { color: colors.white, fontSize: rem(2.2), lineHeight: rem(2.8) },
  category: { gap: spaces.s },
  cells: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.s },
  cell: {
    flexGrow: 1,
    flexBasis: '45%',
    gap: spaces.xs,
    padding: spaces.m,
    borderRadius: radii.card,
    backgroundColor: '#2f3232',
  },
});
