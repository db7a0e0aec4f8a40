import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRouteParams } from '@/core/navigation/useAppNavigation';
import { dialogs } from '@/platform/dialogs';
import type { ChatItem } from '@/store/chats/chatRecords';
import { TYPES } from '@/store/chats/chatTypes';
import { getArchiveChatExtractingErrorMsg } from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { useChange } from '@/ui/time/useChange';

import { ArchivedChatBanner } from './ArchivedChatBanner';
import { ChatFooter } from './ChatFooter';
import { ChatMessageList } from './ChatMessageList';
import { ChatOrderCard } from './ChatOrderCard';

interface Props {
  chat: ChatItem;
  /** Nobody would read what is written here. */
  hideInput?: boolean;
  isDispute?: boolean;
  /** Above the oldest message. */
  renderPrefix?: () => ReactNode;
  /** Over all messages, in place of the card of the chat's order. */
  renderHeaderControl?: () => ReactNode;
}

/** The messages of a chat, with what stands over them and the field below. */
export function ChatConversation({ chat, isDispute, renderPrefix, renderHeaderControl, ...rest }: Props) {
  const params = useRouteParams<'Chat'>();
  const isWithCustomer = chat.type === TYPES.CLIENT || chat.type === TYPES.ORDER;
  const order = isWithCustomer ? chat.orders?.[0] : undefined;

  const archiveError = useAppSelector(getArchiveChatExtractingErrorMsg);
  // Another chat may lie over this one.
  const isFocused = useIsFocused();
  useChange(archiveError, () => {
    if (archiveError && isFocused) dialogs.alert(archiveError);
  });

  const hideInput = chat.type === TYPES.BOT || params.hideInput || rest.hideInput;
  // A link or a notice may lead to a chat that has been put away since.
  const footer =
    chat.isArchive || chat.type === TYPES.ARCHIVED ? (
      <ArchivedChatBanner chatID={chat.id} />
    ) : hideInput ? null : (
      <ChatFooter chat={chat} />
    );
  return (
    <View style={styles.page}>
      {renderHeaderControl ? renderHeaderControl() : order && <ChatOrderCard orderID={order} />}
      <ChatMessageList chat={chat} isDispute={isDispute} renderPrefix={renderPrefix} footer={footer} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
