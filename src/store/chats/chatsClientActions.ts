import {
  CENTRIFUGE_STATUS_UPDATE,
  CHATS_APIS_CENT_EVENT_ARCHIVED_CHAT_REMOVED,
  CHATS_APIS_CENT_EVENT_CHAT_DISPUTE_UPDATE,
  CHATS_APIS_CENT_EVENT_CHAT_REMOVED,
  CHATS_APIS_CENT_EVENT_NEW_MESSAGE,
  CHATS_RESET,
} from '@/core/store/actionTypes';
import { readNews } from '@/core/answers/readAnswer';
import { id, integer, into, needed, part, record, type Content, type Reader } from '@/core/answers/readers';
import { insist } from '@/core/request/insist';
import { STATUS } from '@/core/request/netStatus';
import { realtimeClient, type ConnectionStatus } from '@/core/request/realtimeClient';
import type { AppAction, News } from '@/core/store/types';
import { timers } from '@/core/time/timers';
import { isAuthLoggedIn } from '@/store/auth/selectors';
import { getCentrifugeWsURL } from '@/store/centrifuge/selectors';
import { catchUpWith, CHATS_APIS_fetchChat } from '@/store/chats/chatActions';
import { disputeRecord, serverMessage, supportTicket, type ChatID } from '@/store/chats/chatRecords';
import { channelInvitation, chatKey } from '@/store/chats/chatRequests';
import { CHATS_APIS_fetchUnreadCounts, renewChatsList, UNREAD_TIMER } from '@/store/chats/chatsListActions';
import { isOwnSender } from '@/store/chats/renewChat';
import { getChatItem_APIS, isChatsListBehind, getOpenChats } from '@/store/chats/selectors';
import { resetTicketCent, updateTicketCent } from '@/store/chats/ticketActions';
import { getNetStatus } from '@/store/net/selectors';
import { isUserCourier } from '@/store/role/selectors';
import type { AppThunk } from '@/store/types';

const UNREAD_PERIOD = 60_000;
const CONNECT_TIMER = 'chatsConnect';
const CONNECT_AGAIN = 10_000;
const COUNT_TIMER = 'chatsCount';
/** Messages often come several at once: they are counted together. */
const COUNT_AFTER = 400;

/** Whoever asks in the background leaves a failure to the next occasion. */
const quietly = (asked: Promise<unknown>) => void asked.catch(() => undefined);

const countSoon = (): AppThunk => (dispatch) => {
  if (timers.exists(COUNT_TIMER)) return;
  timers.startTimeout(COUNT_TIMER, COUNT_AFTER, () => quietly(dispatch(CHATS_APIS_fetchUnreadCounts())));
};

const aboutChat = record({ chat_id: needed(id) });
const newMessage = record({ chat_id: needed(id), message: needed(serverMessage) });

/** A chat beyond the loaded pages comes into the list with its first new message. */
const takeMessage =
  (payload: Content<typeof newMessage>): AppThunk =>
  (dispatch, getState) => {
    const { chat_id: chatID, message } = payload;
    const chat = getChatItem_APIS(getState(), chatID);
    const news: News = { of: 'chat', ids: () => [chatKey(chatID, false)] };
    dispatch({ type: CHATS_APIS_CENT_EVENT_NEW_MESSAGE, payload, news });
    if (!chat) void dispatch(catchUpWith(chatID));
    if (!chat?.isOnline && !isOwnSender(message.sender_type)) dispatch(countSoon());
  };

/** Whatever was asked for before doesn't bring the chat back. */
const goneFrom = (place: 'list' | 'archive', chatID: ChatID): News => ({
  of: 'chat',
  ids: () => [chatKey(chatID, place === 'archive')],
  isGone: true,
});

/** The server needs a moment until it has a chat that came out of the archive; whoever is in it asks first. */
const RESTORING = 1000;

/** The archive loses the chat, and the others get it back. */
const takeRestored =
  ({ chat_id: chatID }: Content<typeof aboutChat>): AppThunk =>
  (dispatch) => {
    dispatch({
      type: CHATS_APIS_CENT_EVENT_ARCHIVED_CHAT_REMOVED,
      payload: { chatID },
      news: goneFrom('archive', chatID),
    });
    timers.startTimeout(`chatRestored ${chatID}`, RESTORING, () =>
      quietly(dispatch(CHATS_APIS_fetchChat(chatID, { checkExist: true }))),
    );
  };

/** What follows from the events of the live channel, by what they carry. */
const REACTIONS: Record<string, Reader<AppAction | AppThunk>> = {
  'message-create': into(newMessage, takeMessage),
  'chat-create': into(aboutChat, ({ chat_id: chatID }): AppThunk => (dispatch) => {
    quietly(dispatch(CHATS_APIS_fetchChat(chatID)));
  }),
  'chat-archive': into(aboutChat, ({ chat_id: chatID }) => ({
    type: CHATS_APIS_CENT_EVENT_CHAT_REMOVED,
    payload: { chatID },
    news: goneFrom('list', chatID),
  })),
  'chat-unzip': into(aboutChat, takeRestored),
  'ticket-update': into(record({ ticket: needed(part(supportTicket)) }), ({ ticket }) =>
    updateTicketCent(ticket),
  ),
  'ticket-delete': resetTicketCent,
  'dispute-update': into(
    record({ chat_id: needed(id), dispute: needed(part(disputeRecord)) }),
    ({ chat_id: chatID, dispute }) => ({
      type: CHATS_APIS_CENT_EVENT_CHAT_DISPUTE_UPDATE,
      payload: { chatID, dispute },
    }),
  ),
};

export const dispatchChatEvent =
  (event: string, payload: unknown): AppThunk =>
  (dispatch) => {
    console.log('[CENTRIFUGE][event] ', event, payload);
    if (!Object.hasOwn(REACTIONS, event)) {
      console.log('[CENTRIFUGE][unhandled event]', event, payload);
      return;
    }
    const reaction = readNews(event, payload, REACTIONS[event]);
    if (reaction) dispatch(reaction as AppAction);
  };

export const centrifugeStatusHandler = (status: ConnectionStatus, data: unknown) => {
  console.log('[CENTRIFUGE][status log] ', status, data);
  return { type: CENTRIFUGE_STATUS_UPDATE, payload: { status, data } };
};

export const fetchCentrifugeToken = () =>
  channelInvitation({
    endpoint: 'chat/token/',
    method: 'get',
    useAPIS: true,
    allowMultiple: true,
    isBackground: true,
  });

/**
 * Brings what was said while nobody listened. At a start the list has only just come: it is asked for once more only
 * when the counts tell that it is behind.
 */
const catchUp = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  getOpenChats(getState()).forEach(({ id: chatID }) => void dispatch(catchUpWith(chatID)));
  const isStart = realtimeClient.connections === 1;
  if (!isStart) quietly(dispatch(renewChatsList()));
  await dispatch(insist(CHATS_APIS_fetchUnreadCounts()));
  if (isStart && isChatsListBehind(getState())) await dispatch(renewChatsList());
};

/** The server has ended the connection for good. One that is closed here, or that comes back by itself, has no such code. */
const isRefused = (status: ConnectionStatus, context: unknown) =>
  status === 'disconnected' && Boolean(record({ code: integer })(context)?.code);

const connect = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { logouts } = realtimeClient;
  const [outcome, { Centrifuge }] = await Promise.all([
    dispatch(fetchCentrifugeToken()),
    import('centrifuge'),
  ]);
  const invitation = outcome?.value?.data.result;
  // A logout may have come before the answer.
  if (logouts !== realtimeClient.logouts || outcome?.isOutdated) return;
  if (!invitation) throw new Error('No token');
  let wasUp = false;
  const handlers = {
    event: (event: string, payload: unknown) => dispatch(dispatchChatEvent(event, payload)),
    status(status: ConnectionStatus, context: unknown) {
      dispatch(centrifugeStatusHandler(status, context));
      if (status === 'connected') {
        wasUp = true;
        quietly(dispatch(catchUp()));
      }
      // A token that has been good until now has run out; one that never was won't be better at once.
      if (isRefused(status, context)) void dispatch(wasUp ? connectPatiently() : connectLater());
    },
  };
  realtimeClient.init(getCentrifugeWsURL(getState()), invitation, handlers, Centrifuge);
};

/** Asks again and again, but only while the server can be reached. */
const connectLater = (): AppThunk => (dispatch, getState) =>
  timers.startTimeout(CONNECT_TIMER, CONNECT_AGAIN, () =>
    getNetStatus(getState()) === STATUS.OFFLINE
      ? dispatch(connectLater())
      : void dispatch(connectPatiently()),
  );

const connectPatiently = (): AppThunk<Promise<void>> => async (dispatch) => {
  const { logouts } = realtimeClient;
  try {
    await dispatch(connect());
  } catch (error) {
    console.log('centrifuge gone away: ', error);
    if (logouts === realtimeClient.logouts) dispatch(connectLater());
  }
};

/** Starts listening to the shop's chats, and keeps the unread counts fresh until the first list brings them. */
export const initChatsClient = (): AppThunk => (dispatch) => {
  console.log('[INIT CENT]');
  void dispatch(connectPatiently());
  const refreshCounts = () => quietly(dispatch(CHATS_APIS_fetchUnreadCounts()));
  refreshCounts();
  timers.startInterval(UNREAD_TIMER, UNREAD_PERIOD, refreshCounts);
};

/** Listens again where that has stopped: a screen of chats has opened, or the app has come back to the front. */
export const checkChatsClient = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  if (!isAuthLoggedIn(state) || isUserCourier(state)) return;
  if (realtimeClient.ws) realtimeClient.checkAndConnect();
  else void dispatch(connectPatiently());
};

/** Stops listening at once. */
export function stopChatsClient() {
  realtimeClient.logout();
  [UNREAD_TIMER, CONNECT_TIMER, COUNT_TIMER].forEach(timers.clear);
}

export const resetChats = (): AppThunk => (dispatch) => {
  stopChatsClient();
  dispatch({ type: CHATS_RESET });
};
