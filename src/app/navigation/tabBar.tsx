import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { View } from 'react-native';

import { TabIcon, type TabIconName } from '@/app/navigation/TabIcon';
import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { ChatsUnreadDot } from '@/features/chats/ChatsUnreadDot';
import { useAppSelector } from '@/store/hooks';
import { updater } from '@/store/updater/selectors';
import { asAsked, colors } from '@/ui/theme/theme';
import { UnreadDot } from '@/ui/states/UnreadDot';

/** A newer version of the app exists. */
function NewVersionDot() {
  const { hasNew } = useAppSelector(updater);
  return <UnreadDot hasUnread={!!hasNew} layout={{ position: 'absolute', top: -5, right: -11 }} />;
}

interface Tab {
  label: TextKey;
  icon: TabIconName;
  Badge?: React.ComponentType;
}

const TABS: Record<string, Tab> = {
  ProductsCommon: { label: 'navigation.products', icon: 'storefront' },
  Orders: { label: 'navigation.orders', icon: 'cart' },
  Chats: { label: 'navigation.chat', icon: 'comment', Badge: ChatsUnreadDot },
  Progress: { label: 'navigation.progress', icon: 'insights' },
  More: { label: 'navigation.profile', icon: 'person', Badge: NewVersionDot },
  CourierOrders: { label: 'navigation.orders', icon: 'cart' },
  SettingsProfile: { label: 'navigation.profile', icon: 'person', Badge: NewVersionDot },
};

const TINTS: Record<string, string> = { CourierMain: '#f60' };

/** Five names of this size share the width of a small phone, also the long ones. */
const LABEL_SIZE = 11;
/** Of the toolkit's tabs. A name may reach over it, and into the room that a shorter neighbour leaves. */
const TAB_PADDING = 5;

const BAR_HEIGHT = 60;

export const tabBarOptions = (name: string, bottomInset: number): BottomTabNavigationOptions => ({
  headerShown: false,
  tabBarActiveTintColor: TINTS[name] ?? '#111111',
  tabBarInactiveTintColor: colors.quietText,
  tabBarAllowFontScaling: false,
  // On a page that is wider than high the toolkit would squeeze it in beside the icon.
  tabBarLabelPosition: 'below-icon',
  tabBarLabelStyle: {
    marginTop: -5,
    marginBottom: 5,
    marginHorizontal: -TAB_PADDING,
    maxWidth: '140%',
    fontSize: LABEL_SIZE * asAsked,
    lineHeight: 15 * asAsked,
  },
  // The toolkit keeps the inset free within the height.
  tabBarStyle: { height: BAR_HEIGHT + bottomInset },
});

export function getTabOptions(name: string): BottomTabNavigationOptions {
  const { label, icon, Badge } = TABS[name];
  return {
    tabBarLabel: t(label),
    tabBarButtonTestID: `tab_${name}`,
    tabBarIcon: ({ focused, color }) => (
      <View>
        <TabIcon name={icon} color={color} isFocused={focused} />
        {Badge && <Badge />}
      </View>
    ),
  };
}
