import { useCallback, useMemo, useRef, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { announce } from '@/platform/announce';
import { getAuthID } from '@/store/auth/selectors';
import type { ChatItem, ChatMessage } from '@/store/chats/chatRecords';
import { isWrittenBy } from '@/store/chats/renewChat';
import { getMessagesUnderWay, isUnderWay } from '@/store/chats/messagesUnderWay';
import { TYPES } from '@/store/chats/chatTypes';
import { getChatWholeMessages_APIS, isChatFetching_APIS } from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { Conversation, type ConversationHandle } from '@/ui/lists/Conversation';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { colors, spaces } from '@/ui/theme/theme';
import { useChange } from '@/ui/time/useChange';

import { describeMessage, describeSender } from '../list/describeLastMessage';
import { ChatLoadEarlier } from './ChatLoadEarlier';
import { ChatMessageRow } from './ChatMessageRow';
import { describePlace } from './describePlace';
import { findFirstUnread } from './findFirstUnread';
import { useLinkRules } from './useLinkRules';

interface Props {
  chat: ChatItem;
  isDispute?: boolean;
  renderPrefix?: () => ReactNode;
  footer: ReactNode;
}

const keyOf = ({ message_id: id }: ChatMessage) => String(id);

export function ChatMessageList({ chat, isDispute, renderPrefix, footer }: Props) {
  const whole = useAppSelector((state) => getChatWholeMessages_APIS(state, chat.id, chat.isArchive));
  // What opened a dispute is no part of the talk.
  const underWay = useAppSelector((state) => getMessagesUnderWay(state, chat.id));
  const messages = useMemo(
    () => [...underWay, ...whole.filter(({ type }) => type !== 'dispute')],
    [underWay, whole],
  );
  const viewer = useAppSelector(getAuthID);
  const rules = useLinkRules();
  const { list, firstUnread, opensAt } = useReadingPlace(chat, messages, viewer);
  const isFilling = useAppSelector(isChatFetching_APIS) && !chat.isOnline;
  const isClientChat = chat.type === TYPES.CLIENT;

  const renderRow = useCallback(
    ({ item, index }: { item: ChatMessage; index: number }) => (
      <ChatMessageRow
        message={item}
        {...describePlace(item, messages[index + 1], messages[index - 1])}
        isFirstUnread={item.message_id === firstUnread}
        isOwn={isWrittenBy(viewer, item.user)}
        isUnderWay={isUnderWay(item.message_id)}
        isTeamNamed={isClientChat || !!isDispute}
        rules={rules}
      />
    ),
    [firstUnread, isClientChat, isDispute, messages, rules, viewer],
  );
  return (
    <Conversation
      ref={list}
      opensAt={opensAt}
      messages={messages}
      keyExtractor={keyOf}
      renderItem={renderRow}
      composer={footer}
      contentContainerStyle={styles.content}
      beginning={
        <>
          {renderPrefix?.()}
          {isFilling && <DotsLoader layout={styles.filling} itemLayout={styles.dot} />}
          {!isDispute && !chat.isArchive && <ChatLoadEarlier chatID={chat.id} />}
        </>
      }
      testID="chat_messages"
    />
  );
}

/** Where the reader is: at first by the oldest unread message, and after writing at the newest. */
function useReadingPlace(chat: ChatItem, messages: ChatMessage[], viewer: number) {
  const list = useRef<ConversationHandle>(null);
  const { new_messages_count: unread = 0 } = chat;
  const [firstUnread, setFirstUnread] = useState(() => findFirstUnread(messages, unread));
  // What was held may have been older than what the server had.
  useChange(chat.isOnline, () => {
    if (chat.isOnline && unread) setFirstUnread(findFirstUnread(messages, unread));
  });

  // The last one that was read, above the first unread one.
  const [opensAt] = useState(() => Math.min(unread, messages.length - 1));
  // Below it may stand what the user has just sent.
  const arrived = messages.find(({ message_id: id }) => !isUnderWay(id));
  useChange(arrived?.message_id, () => {
    if (!arrived || isWrittenBy(viewer, arrived.user)) return;
    announce([describeSender(arrived), describeMessage(arrived)].filter(Boolean).join(': '));
  });
  const [newest] = messages;
  useChange(newest?.message_id, (previous = '') => {
    if (!newest || !isWrittenBy(viewer, newest.user)) return;
    // Once it has arrived, whoever has gone on to read older ones stays there.
    if (isUnderWay(newest.message_id) || !isUnderWay(previous)) list.current?.toNewest();
  });

  return { list, firstUnread, opensAt };
}

const styles = StyleSheet.create({
  filling: { alignSelf: 'center', marginBottom: spaces.xl },
  dot: { backgroundColor: colors.gray },
  content: { paddingHorizontal: spaces.m, paddingVertical: spaces.m },
});
