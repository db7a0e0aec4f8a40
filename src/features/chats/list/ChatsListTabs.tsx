import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { CHATS_APIS_changeTab } from '@/store/chats/chatsListActions';
import {
  getChatsActiveTab,
  getChatsUnreadCount_APIS,
  isChatsListFetching_APIS,
} from '@/store/chats/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';

import { UnreadBadge } from './UnreadBadge';

const TABS = [
  { title: 'chats.tab_all', count: 'all' },
  { title: 'chats.tab_client', count: 'client' },
  { title: 'chats.tab_dispute', count: 'dispute' },
  { title: 'chats.tab_archive', count: undefined },
] as const;

/** What the list shows, with how much of it is unread. */
export function ChatsListTabs() {
  const dispatch = useAppDispatch();
  const activeTab = useAppSelector(getChatsActiveTab);
  const counts = useAppSelector(getChatsUnreadCount_APIS);
  const isFetching = useAppSelector(isChatsListFetching_APIS);
  return (
    <View style={styles.frame}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {TABS.map(({ title, count }, index) => {
          const isActive = index === activeTab;
          return (
            <Touchable
              key={title}
              role="tab"
              aria-selected={isActive}
              disabled={isFetching}
              feedback="fade"
              onPress={() => dispatch(CHATS_APIS_changeTab(index))}
              style={[styles.tab, isActive && styles.active]}
              testID={`tab_chats_${index}`}
            >
              <Text bold={isActive} color={isActive ? colors.black : colors.label}>
                {t(title)}
              </Text>
              <UnreadBadge count={count && counts[count]} limit={999} />
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderBottomWidth: 1, borderColor: colors.line },
  row: { paddingHorizontal: spaces.l, gap: spaces.l },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    minHeight: Math.max(sizes.touch, rem(2.6)),
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  active: { borderColor: colors.black },
});
