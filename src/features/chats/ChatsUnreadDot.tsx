import { hasChatsUnread_APIS } from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { UnreadDot } from '@/ui/states/UnreadDot';

/** Some chat has messages that nobody has read; it stands on the icon of the chats. */
export function ChatsUnreadDot() {
  const hasUnread = useAppSelector(hasChatsUnread_APIS);
  return <UnreadDot hasUnread={hasUnread} layout={{ position: 'absolute', top: -6, right: -10 }} />;
}
