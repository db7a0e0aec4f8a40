import {
  CENTRIFUGE_STATUS_UPDATE,
  CHATS_APIS_CENT_EVENT_ARCHIVED_CHAT_REMOVED,
  CHATS_APIS_CENT_EVENT_CHAT_DISPUTE_UPDATE,
  CHATS_APIS_CENT_EVENT_CHAT_REMOVED,
  CHATS_APIS_CENT_EVENT_NEW_MESSAGE,
  CHATS_RESET,
} from '@/core/store/actionTypes';
import { STATUS } from '@/core/request/netStatus';
import { realtimeClient, type ConnectionStatus } from '@/core/request/realtimeClient';
import type { AppAction } from '@/core/store/types';
import { timers } from '@/core/time/timers';
import { isAuthLoggedIn } from '@/store/auth/selectors';
import { getCentrifugeWsURL } from '@/store/centrifuge/selectors';
import { CHATS_APIS_fetchChat, renewOpenChat } from '@/store/chats/chatActions';
import type { ChatID, DisputeRecord, ServerMessage, SupportTicket } from '@/store/chats/chatRecords';
import { channelInvitation } from '@/store/chats/chatRequests';
import { CHATS_APIS_fetchUnreadCounts, renewChatsList, UNREAD_TIMER } from '@/store/chats/chatsListActions';
import { isOwnSender } from '@/store/chats/renewChat';
import { getChatItem_APIS, getOpenChats } from '@/store/chats/selectors';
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

/** The events of the live channel with what they carry. */
interface ChatEvents {
  'message-create': { chat_id: ChatID; message: ServerMessage };
  'chat-create': { chat_id: ChatID };
  'chat-archive': { chat_id: ChatID };
  'chat-unzip': { chat_id: ChatID };
  'ticket-update': { ticket: Partial<SupportTicket> };
  'ticket-delete': unknown;
  'dispute-update': { chat_id: ChatID; dispute: DisputeRecord };
}

/** Whoever asks in the background leaves a failure to the next occasion. */
const quietly = (asked: Promise<unknown>) => void asked.catch(() => undefined);

const countSoon = (): AppThunk => (dispatch) => {
  if (timers.exists(COUNT_TIMER)) return;
  timers.startTimeout(COUNT_TIMER, COUNT_AFTER, () => quietly(dispatch(CHATS_APIS_fetchUnreadCounts())));
};

/** A chat beyond the loaded pages comes into the list with its first new message. */
const takeMessage =
  (payload: ChatEvents['message-create']): AppThunk =>
  (dispatch, getState) => {
    const { chat_id: chatID, message } = payload;
    const chat = chatID ? getChatItem_APIS(getState(), chatID) : undefined;
    dispatch({ type: CHATS_APIS_CENT_EVENT_NEW_MESSAGE, payload: { ...payload } });
    if (!chat) quietly(dispatch(CHATS_APIS_fetchChat(chatID)));
    if (!chat?.isOnline && !isOwnSender(message?.sender_type)) dispatch(countSoon());
  };

type Reaction<Payload> = (payload: Payload) => AppAction | AppThunk<unknown>;

const REACTIONS: { [Event in keyof ChatEvents]: Reaction<ChatEvents[Event]> } = {
  'message-create': takeMessage,
  'chat-create':
    ({ chat_id: chatID }) =>
    (dispatch) =>
      quietly(dispatch(CHATS_APIS_fetchChat(chatID))),
  'chat-archive': ({ chat_id: chatID }) => ({
    type: CHATS_APIS_CENT_EVENT_CHAT_REMOVED,
    payload: { chatID },
  }),
  'chat-unzip': ({ chat_id: chatID }) => ({
    type: CHATS_APIS_CENT_EVENT_ARCHIVED_CHAT_REMOVED,
    payload: { chatID },
  }),
  'ticket-update': ({ ticket }) => updateTicketCent(ticket),
  'ticket-delete': resetTicketCent,
  'dispute-update': ({ chat_id: chatID, dispute }) => ({
    type: CHATS_APIS_CENT_EVENT_CHAT_DISPUTE_UPDATE,
    payload: { chatID, dispute },
  }),
};

const reactionTo = (event: string) =>
  Object.hasOwn(REACTIONS, event) ? (REACTIONS[event as keyof ChatEvents] as Reaction<unknown>) : undefined;

export const dispatchChatEvent =
  (event: string, payload: unknown): AppThunk =>
  (dispatch) => {
    console.log('[CENTRIFUGE][event] ', event, payload);
    const react = reactionTo(event);
    if (react) dispatch(react(payload ?? {}) as AppAction);
    else console.log('[CENTRIFUGE][unhandled event]', event, payload);
  };

export const centrifugeStatusHandler = (status: ConnectionStatus, data: unknown) => {
  console.log('[CENTRIFUGE][status log] ', status, data);
  return { type: CENTRIFUGE_STATUS_UPDATE, payload: { status, data } };
};

export const fetchCentrifugeToken = () =>
  channelInvitation({ endpoint: 'chat/token/', method: 'get', useAPIS: true, allowMultiple: true });

/** What was said while nobody listened. */
const catchUp = (): AppThunk => (dispatch, getState) => {
  dispatch(countSoon());
  quietly(dispatch(renewChatsList()));
  getOpenChats(getState()).forEach(({ id }) => void dispatch(renewOpenChat(id)));
};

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
  const handlers = {
    event: (event: string, payload: unknown) => dispatch(dispatchChatEvent(event, payload)),
    status(status: ConnectionStatus, context: unknown) {
      dispatch(centrifugeStatusHandler(status, context));
      if (status === 'connected') dispatch(catchUp());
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
