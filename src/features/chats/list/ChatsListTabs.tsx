import { t } from '@/core/texts/i18n';
import { CHATS_APIS_changeTab } from '@/store/chats/chatsListActions';
import {
  getChatsActiveTab,
  getChatsUnreadCount_APIS,
  isChatsListFetching_APIS,
} from '@/store/chats/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Tabs } from '@/ui/fields/Tabs';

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
    <Tabs
      items={TABS.map(({ title, count }, value) => ({
        value,
        title: t(title),
        aside: <UnreadBadge count={count && counts[count]} limit={999} />,
      }))}
      value={activeTab}
      disabled={isFetching}
      onPress={(index) => dispatch(CHATS_APIS_changeTab(index))}
      testID="tab_chats"
    />
  );
}
