import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { getTabTitle } from '@/app/navigation/tabBar';
import { t } from '@/core/texts/i18n';
import { TabBanners } from '@/features/banners/TabBanners';
import { HeaderLeft } from '@/ui/screens/HeaderLeft';
import { Screen } from '@/ui/screens/Screen';
import { useFreeEdges } from '@/ui/screens/TakenEdges';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { Text } from '@/ui/texts/Text';
import { rem } from '@/ui/theme/theme';

/** The page of a screen that isn't built yet: the name of its tab, and the way back. */
export function EmptyScreen() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isFirst = navigation.getState()?.routes[0].key === key;
  const tabs = navigation.getParent()?.getState();
  const title = getTabTitle(tabs?.routes[tabs.index].name) ?? t('reg.reg');
  const hasNoHeader = useFreeEdges(['top']).length > 0;
  useScreenHeader({ title });
  return (
    <Screen>
      {isFirst && <TabBanners />}
      {hasNoHeader && (
        <View style={styles.header}>
          <View style={styles.side}>{!isFirst && <HeaderLeft />}</View>
          <Text bold centered role="heading">
            {title}
          </Text>
          <View style={styles.side} />
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  header: { height: rem(3), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  side: { width: rem(3) },
});
