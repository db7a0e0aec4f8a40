import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { useForegroundCheck } from '@/core/start/useForegroundCheck';
import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import { lookAgain } from '@/store/changes/lookAgain';
import { CHATS_APIS_fetchChat, CHATS_APIS_setChatOnlineStatus } from '@/store/chats/chatActions';
import { checkChatsClient } from '@/store/chats/chatsClientActions';
import { TYPES } from '@/store/chats/chatTypes';
import { getChatHelpID, getChatItem_APIS, isChatsListFetching_APIS } from '@/store/chats/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoading } from '@/store/useLoading';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { FailedScreen } from '@/ui/states/FailedScreen';
import { useChange } from '@/ui/time/useChange';
import { useTimer } from '@/ui/time/useTimer';

import { DisputeChat } from '../disputes/DisputeChat';
import { canBegin } from './chatRules';
import { ChatSkeleton } from './ChatSkeleton';
import { ChatConversation } from './conversation/ChatConversation';
import { useChatHeader } from './useChatHeader';

/** The server needs a moment until a chat that came out of the archive can be opened. */
const RESTORING = 700;

/**
 * One chat, of whatever kind.
 *
 *     Hub                the route: which chat, its header, opening and leaving it
 *     conversation/      the messages and the field below them
 *     ../disputes/       the same, with what the shop decides about a contested order
 *     ticket/            questions to the support
 *     list/              the list of chats
 */
export function Hub() {
  const { id: given, isArchive = false, skipListFetch } = useRouteParams<'Chat'>();
  const { goBack, setParams } = useAppNavigation<'Chat'>();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const helpChat = useAppSelector(getChatHelpID);
  const id = given ?? helpChat;
  const chat = useAppSelector((state) => (id ? getChatItem_APIS(state, id, isArchive) : undefined));
  const isListFetching = useAppSelector(isChatsListFetching_APIS);
  const [isGone, setGone] = useState(false);
  const [isRestoring, setRestoring] = useState(false);
  const timer = useTimer('chatRestoring');

  const { hasFailed, retry } = useLoading(
    CHATS_APIS_fetchChat(id, { isArchive, watchChatDetails: true, isPreview: false }),
    { when: !!id && !isRestoring, about: `${id} ${isArchive}` },
  );
  // The same chat may have been opened over this one as well, and been left there.
  const isLeft = isFocused && chat?.isOnline === false;
  useChange(isLeft, () => {
    if (isLeft) void retry();
  });
  useForegroundCheck(useMemo(() => () => dispatch(checkChatsClient()), [dispatch]));
  useEffect(() => {
    if (!id || isArchive) return undefined;
    return () => {
      dispatch(CHATS_APIS_setChatOnlineStatus(id, false)).catch(() => undefined);
    };
  }, [dispatch, id, isArchive]);

  // Of what was sent and left on its way only the open chat may tell.
  const isOnline = !!chat?.isOnline;
  useEffect(() => {
    if (isOnline) lookAgain();
  }, [isOnline]);

  const place = `${id}`;
  useChange(
    useMemo(() => ({ place, chat, isListFetching }), [place, chat, isListFetching]),
    (was) => {
      if (chat) setGone(false);
      if (!was.chat || chat || was.place !== place) return;
      // A first page of the list has come without it.
      if (was.isListFetching && !isListFetching) void retry();
      else if (was.chat.isArchive) {
        setRestoring(true);
        setParams({ isArchive: false });
        timer.startTimeout(RESTORING, () => setRestoring(false));
      } else if (skipListFetch) void retry();
      else setGone(true);
    },
  );

  // Another screen may lie over this one: whoever comes back from it learns why the chat isn't there.
  useEffect(() => {
    if (!isGone || !isFocused) return;
    // Without a support there is no shop any more that the chat could belong to.
    if (helpChat) dialogs.alert(undefined, t('chats.alert_chat_in_archive'));
    goBack();
    // Told once.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isGone, isFocused]);

  useChatHeader(chat);

  if (!chat || !canBegin(chat)) {
    return hasFailed ? <FailedScreen onRetry={() => void retry()} /> : <ChatSkeleton />;
  }
  return (
    <View style={{ flex: 1 }}>
      {hasFailed && <FailedLoad onRetry={() => void retry()} />}
      {chat.type === TYPES.DISPUTE ? (
        <DisputeChat key={place} chat={chat} />
      ) : (
        <ChatConversation key={place} chat={chat} />
      )}
    </View>
  );
}
