import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Tabs } from '@/ui/fields/Tabs';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

export interface ProgressTab {
  title: string;
  isAvailable: boolean;
}

interface Props {
  title: string;
  navItems: readonly ProgressTab[];
  /** Places in the whole list, also where some of it isn't available. */
  activeTab: number;
  changeActiveTab: (index: number) => void;
  smallTitle?: boolean;
  /** The marketplace is busy and has hidden some sections. */
  liteMode?: boolean;
}

/** The title and the tabs of a page of the progress section. */
export function ProgressTabHeader(props: Props) {
  const { title, navItems, activeTab, changeActiveTab, smallTitle, liteMode } = props;
  const tabs = navItems.flatMap(({ title: name, isAvailable }, value) =>
    isAvailable ? [{ value, title: name }] : [],
  );
  return (
    <View>
      {liteMode && (
        <View style={styles.banner}>
          <Text>🔥</Text>
          <Text kind="d2" style={styles.bannerText}>
            {t('progress.high_load_banner.title')}
          </Text>
        </View>
      )}
      <Text bold role="heading" level={1} style={[styles.title, smallTitle ? styles.small : styles.large]}>
        {title}
      </Text>
      {!liteMode && tabs.length > 1 && (
        <Tabs items={tabs} value={activeTab} onPress={changeActiveTab} testID="progress_tab" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    gap: spaces.s,
    paddingHorizontal: spaces.l,
    paddingVertical: spaces.m,
    backgroundColor: colors.errorGround,
  },
  bannerText: { flex: 1 },
  title: { marginHorizontal: spaces.l, marginTop: spaces.m, marginBottom: spaces.s },
  large: { fontSize: rem(1.6), lineHeight: rem(2) },
  small: { fontSize: rem(1.3), lineHeight: rem(1.7) },
});
