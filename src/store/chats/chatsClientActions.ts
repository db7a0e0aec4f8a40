import {
  CENTRIFUGE_STATUS_UPDATE,
  CENTRIFUGE_TOKEN_FETCH,
  CHATS_APIS_CENT_EVENT_ARCHIVED_CHAT_REMOVED,
  CHATS_APIS_CENT_EVENT_CHAT_DISPUTE_UPDATE,
  CHATS_APIS_CENT_EVENT_CHAT_REMOVED,
  CHATS_APIS_CENT_EVENT_NEW_MESSAGE,
  CHATS_RESET,
} from '@/core/store/actionTypes';
import { realtimeClient, type ConnectionStatus } from '@/core/request/realtimeClient';
import type { AppAction, RequestAction } from '@/core/store/types';
import { timers } from '@/core/time/timers';
import { getCentrifugeWsURL } from '@/store/centrifuge/selectors';
import { CHATS_APIS_fetchChat } from '@/store/chats/chatActions';
import type { ChatID, DisputeRecord, ServerMessage, SupportTicket } from '@/store/chats/chatRecords';
import { CHATS_APIS_fetchUnreadCounts, UNREAD_TIMER } from '@/store/chats/chatsListActions';
import { resetTicketCent, updateTicketCent } from '@/store/chats/ticketActions';
import type { AppThunk } from '@/store/types';

const UNREAD_PERIOD = 60_000;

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

type Reaction<Payload> = (payload: Payload) => AppAction | AppThunk<unknown>;

const REACTIONS: { [Event in keyof ChatEvents]: Reaction<ChatEvents[Event]> } = {
  'message-create': (payload) => ({ type: CHATS_APIS_CENT_EVENT_NEW_MESSAGE, payload: { ...payload } }),
  'chat-create': ({ chat_id: chatID }) => CHATS_APIS_fetchChat(chatID),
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

export const fetchCentrifugeToken = (): RequestAction<{ token: string; channelName: string }> => ({
  type: CENTRIFUGE_TOKEN_FETCH,
  payload: { endpoint: 'chat/token/', method: 'get', useAPIS: true },
});

const connect = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { logouts } = realtimeClient;
  const invitation = (await dispatch(fetchCentrifugeToken()))?.value?.data.result;
  // A logout may have come before the answer.
  if (!invitation || logouts !== realtimeClient.logouts) return;
  realtimeClient.init(getCentrifugeWsURL(getState()), invitation, {
    event: (event, payload) => dispatch(dispatchChatEvent(event, payload)),
    status: (status, context) => dispatch(centrifugeStatusHandler(status, context)),
  });
};

/** Starts listening to the shop's chats, and keeps the unread counts fresh until the first list brings them. */
export const initChatsClient = (): AppThunk => (dispatch) => {
  console.log('[INIT CENT]');
  dispatch(connect()).catch((error) => console.log('centrifuge gone away: ', error));
  const refreshCounts = () => dispatch(CHATS_APIS_fetchUnreadCounts());
  refreshCounts();
  timers.startInterval(UNREAD_TIMER, UNREAD_PERIOD, refreshCounts);
};

/** Stops listening at once. */
export function stopChatsClient() {
  realtimeClient.logout();
  timers.clear(UNREAD_TIMER);
}

export const resetChats = (): AppThunk => (dispatch) => {
  stopChatsClient();
  dispatch({ type: CHATS_RESET });
};
