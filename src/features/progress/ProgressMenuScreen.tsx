import { useState, type ComponentType } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { TabBanners } from '@/features/banners/TabBanners';
import { ProgressFinance } from '@/features/finance/ProgressFinance';
import { useAppSelector } from '@/store/hooks';
import { isUserShopDirector, isUserShopOfficer } from '@/store/role/selectors';
import { isDataLiteMode } from '@/store/shop/selectors';
import { Screen } from '@/ui/screens/Screen';
import { spaces } from '@/ui/theme/theme';

import { ProgressCommonTab } from './common/ProgressCommonTab';
import { ProgressTabHeader, type ProgressTab } from './ProgressTabHeader';
import { StatsTab } from './stats/StatsTab';

/**
 * How the shop does.
 *
 *     common/         yesterday, the news, and the ways to the other pages
 *     stats/          sales by week, month, three months or year
 *     yesterday/      the figures of one day
 *     rating/         what customers say, down to the single review
 *     rules/          what the marketplace expects
 *     salesSettings/  the fee and the customers' bonuses
 *     programmes/     the status programme and the partner programme
 */
export function ProgressMenuScreen() {
  const isOfficer = useAppSelector(isUserShopOfficer);
  const isDirector = useAppSelector(isUserShopDirector);

  const liteMode = useAppSelector(isDataLiteMode);
  const [chosenTab, changeActiveTab] = useState(0);

  const tabs: (ProgressTab & { Content: ComponentType })[] = [
    { title: t('progress.common_tabs.common'), Content: ProgressCommonTab, isAvailable: true },
    { title: t('progress.common_tabs.stats'), Content: StatsTab, isAvailable: isOfficer },
    { title: t('progress.common_tabs.finances'), Content: ProgressFinance, isAvailable: isDirector },
  ];
  // A colleague may take a role away while its tab is open.
  const activeTab = tabs[chosenTab].isAvailable ? chosenTab : 0;
  const { Content } = tabs[activeTab];
  return (
    <Screen edges={['top']}>
      <TabBanners />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <ProgressTabHeader
          title={t('progress.main_title')}
          navItems={tabs}
          activeTab={activeTab}
          changeActiveTab={changeActiveTab}
          liteMode={!!liteMode}
        />
        <Content />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingBottom: spaces.xl } });
