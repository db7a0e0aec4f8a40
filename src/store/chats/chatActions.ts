import { encodeForm } from '@/core/request/encodeForm';
import { realtimeClient } from '@/core/request/realtimeClient';
import type { Outcome } from '@/core/store/types';
import { timers } from '@/core/time/timers';
import { multipart } from '@/platform/http/multipart';
import { askUntilAnswered } from '@/store/askUntilAnswered';
import { isAuthLoggedIn } from '@/store/auth/selectors';
import { isOfChat } from '@/store/chats/arrivingReducer';
import type { ChatID, ServerChat, ServerMessage } from '@/store/chats/chatRecords';
import {
  archiving,
  chatRecord,
  complaint,
  earlierMessages,
  leaving,
  messageSending,
  pictureSending,
  restoring,
  typing,
} from '@/store/chats/chatRequests';
import { TYPES } from '@/store/chats/chatTypes';
import { getChatArchiveInfo_APIS, getChatItem_APIS, getTicketData } from '@/store/chats/selectors';
import { resetTicketCent, updateTicket } from '@/store/chats/ticketActions';
import { isUserCourier } from '@/store/role/selectors';
import type { AppThunk } from '@/store/types';

interface FetchChatOptions {
  isArchive?: boolean;
  /** Take over the support's ticket that comes with the chat. */
  watchChatDetails?: boolean;
  /** Ask only for a chat that isn't held. */
  checkExist?: boolean;
  /** Look without reading: the messages stay unread. */
  isPreview?: boolean;
  /** The user hasn't asked for it. */
  isBackground?: boolean;
}

/** Nothing is asked without a chat, and nothing for a courier. */
export const CHATS_APIS_fetchChat =
  (
    chatId: ChatID | undefined,
    {
      isArchive = false,
      watchChatDetails = false,
      checkExist = false,
      isPreview = true,
      isBackground = false,
    }: FetchChatOptions = {},
  ): AppThunk<Promise<Outcome<ServerChat> | undefined>> =>
  async (dispatch, getState) => {
    if (!chatId || isUserCourier(getState())) return undefined;
    const held = getChatItem_APIS(getState(), chatId, isArchive);
    if (checkExist && held) return undefined;
    const query = encodeForm({ chat_id: chatId, is_preview: isPreview, sort: 'desc' });
    const ticket = getTicketData(getState());
    const { connections } = realtimeClient;
    const outcome = await dispatch(
      chatRecord(
        { endpoint: `chat/info/?${query}`, method: 'get', useAPIS: true, allowMultiple: true, isBackground },
        { chatId, isArchive, isOnline: !isPreview, newest: held?.messages[0]?.message_id },
      ),
    );
    const chat = outcome?.value?.data.result;
    // What the live channel has told of the question since is newer.
    const isNews = !outcome?.isOutdated && getTicketData(getState()) === ticket;
    if (chat?.type === TYPES.SUPPORT && watchChatDetails && !isArchive && isNews) {
      dispatch(chat.ticket ? updateTicket(chat.ticket) : resetTicketCent());
    }
    // The live channel has begun meanwhile: what was said before that may have missed both.
    if (chat && !isPreview && connections !== realtimeClient.connections) void dispatch(catchUpWith(chatId));
    return outcome;
  };

/** Asks for the next page of the messages before those that came with the chat. */
export const CHATS_APIS_fetchChatArchivedMessages =
  (chatId: ChatID): AppThunk<Promise<Outcome<{ messages?: ServerMessage[] }> | undefined>> =>
  (dispatch, getState) => {
    const { pages, perPage } = getChatArchiveInfo_APIS(getState(), chatId);
    const page = pages + 1;
    const query = encodeForm({ chat_id: chatId, page, limit: perPage, sort: 'desc' });
    return dispatch(
      earlierMessages(
        { endpoint: `chat/archiveMessages/?${query}`, method: 'get', useAPIS: true },
        { chatId: String(chatId), page },
      ),
    );
  };

/** The message appears when the server publishes it. */
export const CHATS_APIS_sendMessage = (chatId: ChatID, text: string) =>
  messageSending({ endpoint: 'chat/createMessage/', data: encodeForm({ chatId, text }), useAPIS: true });

/** Whoever isn't in a chat only looks into it: its messages stay unread. */
export const readChat =
  ({ chatID }: { chatID: ChatID }): AppThunk<Promise<Outcome<ServerChat> | undefined>> =>
  (dispatch, getState) => {
    const isPreview = !getChatItem_APIS(getState(), chatID)?.isOnline;
    return dispatch(CHATS_APIS_fetchChat(chatID, { isPreview, watchChatDetails: true, isBackground: true }));
  };

/** Brings what is known to have been said. */
export const catchUpWith = (chatID: ChatID) => askUntilAnswered(`chat ${chatID}`, readChat({ chatID }));

/** How long the live channel may take to bring what was sent. */
const DELIVERY = 2500;

/**
 * Remembers a part of an open chat before something is sent there. What it returns is called once that is over: it asks
 * for the chat when the live channel doesn't show the news in time.
 */
export const awaitNews =
  (chatId: ChatID, part: 'messages' | 'dispute' = 'messages'): AppThunk<() => void> =>
  (dispatch, getState) => {
    const before = getChatItem_APIS(getState(), chatId)?.[part];
    return () =>
      timers.startTimeout(`chatNews ${chatId} ${part}`, DELIVERY, () => {
        const chat = getChatItem_APIS(getState(), chatId);
        const isSilent = chat?.[part] === before;
        const isMissing = getState().chats.apisClient.arriving.some(isOfChat(chatId));
        if (chat?.isOnline && (isSilent || isMissing)) void dispatch(catchUpWith(chatId));
      });
  };

export const CHATS_APIS_sendImage =
  (
    chatId: ChatID | undefined,
    image: { path: string; mime?: string },
    onProgress?: (share: number) => void,
  ): AppThunk<Promise<Outcome | undefined>> =>
  async (dispatch) => {
    if (!chatId || !image?.mime) return undefined;
    return dispatch(
      pictureSending({
        endpoint: 'chat/uploadImage/',
        data: multipart([
          { name: 'file', file: { uri: image.path, type: image.mime, name: 'photo' } },
          { name: 'chatId', value: String(chatId) },
        ]),
        useAPIS: true,
        ...(onProgress && { onProgress }),
      }),
    );
  };

/** Tells the server that the user has left a chat; opening one tells it by itself. */
export const CHATS_APIS_setChatOnlineStatus =
  (chatId: ChatID | undefined, online: boolean): AppThunk<Promise<Outcome | undefined>> =>
  async (dispatch, getState) => {
    if (!chatId || online || !isAuthLoggedIn(getState())) return undefined;
    return dispatch(
      leaving(
        {
          endpoint: `chat/setManagerOffline/?${encodeForm({ chat_id: chatId })}`,
          useAPIS: true,
          allowMultiple: true,
          isBackground: true,
        },
        { status: false, chatId },
      ),
    );
  };

export const sendTypingStatus = (chatId: ChatID, value: unknown) =>
  typing({
    endpoint: 'chat/typing/',
    data: encodeForm({ chat_id: chatId, value }),
    useAPIS: true,
    isBackground: true,
  });

export const CHATS_APIS_chatArchive = (chatId: ChatID) =>
  archiving({ endpoint: `chat/archive/?${encodeForm({ chat_id: chatId })}`, useAPIS: true });

/** Takes a chat out of the archive. */
export const CHATS_APIS_chatExtract = (chatId: ChatID) =>
  restoring({ endpoint: `chat/unzip/?${encodeForm({ chat_id: chatId })}`, useAPIS: true });

export const fetchChatReport = (chatId: ChatID, reasonId: number) =>
  complaint({
    endpoint: 'shopChat/reportMessage/',
    data: encodeForm({ chat_id: chatId, reason_id: reasonId }),
  });
