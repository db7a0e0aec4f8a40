import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { TabIcon, type TabIconName } from '@/app/navigation/TabIcon';
import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { ChatsUnreadDot } from '@/features/chats/ChatsUnreadDot';
import { useAppSelector } from '@/store/hooks';
import { updater } from '@/store/updater/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { UnreadDot } from '@/ui/states/UnreadDot';
import { Text } from '@/ui/texts/Text';
import { asAsked, colors, hairline } from '@/ui/theme/theme';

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

const HEIGHT = 60 - hairline;

interface Props extends BottomTabBarProps {
  /** Of the tab that is shown. */
  tint?: string;
}

/** The toolkit's own bar draws each icon twice and itself a second time, which a start would wait for. */
export function TabBar({ state, navigation, insets, tint = '#111111' }: Props) {
  const press = ({ key, name, params }: (typeof state.routes)[number], isShown: boolean) => {
    // A tab that is pressed again goes back to its first screen.
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: key,
      canPreventDefault: true,
      data: { behavior: { scrollToTop: isShown, popToTop: isShown } },
    });
    if (!isShown && !defaultPrevented)
      navigation.dispatch({ ...CommonActions.navigate(name, params), target: state.key });
  };
  return (
    <View role="tablist" style={[styles.bar, { paddingBottom: insets.bottom }]}>
      {state.routes.map((route, index) => {
        const { label, icon, Badge } = TABS[route.name];
        const isShown = index === state.index;
        const color = isShown ? tint : colors.quietText;
        return (
          <Touchable
            key={route.key}
            role="tab"
            height={HEIGHT}
            aria-selected={isShown}
            testID={`tab_${route.name}`}
            style={styles.tab}
            onPress={() => press(route, isShown)}
          >
            <View>
              <TabIcon name={icon} color={color} isFocused={isShown} />
              {Badge && <Badge />}
            </View>
            <Text numberOfLines={1} allowFontScaling={false} color={color} style={styles.label}>
              {t(label)}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: hairline,
    borderTopColor: 'rgb(216, 216, 216)',
    backgroundColor: colors.white,
  },
  tab: { flex: 1, height: HEIGHT, alignItems: 'center', paddingTop: 7 },
  // Five names of this size share the width of a small phone, also the long ones: one may reach into the room that a
  // shorter neighbour leaves.
  label: { maxWidth: '122%', fontSize: 11 * asAsked, lineHeight: 15 * asAsked },
});
