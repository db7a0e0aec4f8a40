import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import type { RouteName } from '@/core/navigation/routes';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { getMainData } from '@/store/progress/progressActions';
import { getProgressMainInfo, isProgressSceneKnown } from '@/store/progress/selectors';
import { isRussiaCountry } from '@/store/shop/countrySelectors';
import { useLoading } from '@/store/useLoading';
import { Loaded } from '@/ui/states/Loaded';
import { spaces } from '@/ui/theme/theme';

import { NewsFeed } from './NewsFeed';
import { ProgressNavTile } from './ProgressNavTile';

const TILES = [
  [
    'ProgressRulesAndStandards',
    'progress.common_nav.rules_standards_title',
    'progress.common_nav.rules_standards_desc',
  ],
  ['ProgressSalesSettings', 'progress.common_nav.ovanti_title', 'progress.common_nav.ovanti_desc'],
  ['ProgressVantorel', 'progress.main_nav_superstore', 'progress.common_nav.superstore_desc'],
  ['OpalProgram', 'progress.common_nav.opal_title', 'progress.common_nav.opal_desc'],
  ['FaqChats', 'settings_united.support', 'progress.common_nav.support_desc'],
] as const satisfies [RouteName, TextKey, TextKey][];

/** Yesterday and the news at a glance, and below them the ways to everything else. */
export function ProgressCommonTab() {
  const { navigate } = useAppNavigation();
  const { rating, news_feed: news } = useAppSelector(getProgressMainInfo);
  const isKnown = useAppSelector((state) => isProgressSceneKnown(state, 'main'));
  const hasPartnerProgramme = useAppSelector(isRussiaCountry);
  return (
    <Loaded isFlush isKnown={isKnown} {...useLoading(getMainData())}>
      <NewsFeed news={news} />
      <View style={styles.tiles}>
        <ProgressNavTile
          title={t('progress.common_nav.rating')}
          rating={rating}
          onPress={() => navigate('ProgressRating')}
          testID="progress_ProgressRating"
        />
        {TILES.map(
          ([route, title, text]) =>
            (route !== 'OpalProgram' || hasPartnerProgramme) && (
              <ProgressNavTile
                key={route}
                title={t(title)}
                text={t(text)}
                onPress={() => navigate(route)}
                testID={`progress_${route}`}
              />
            ),
        )}
      </View>
    </Loaded>
  );
}

const styles = StyleSheet.create({ tiles: { gap: spaces.m, paddingHorizontal: spaces.l } });
