import {
  CHATS_APIS_CHAT_ARCHIVE,
  CHATS_APIS_CHAT_UNZIP,
  CHATS_APIS_CLIENT_SEND_IMAGE,
  CHATS_APIS_CLIENT_SEND_MESSAGE,
  CHATS_APIS_FETCH_CHAT,
  CHATS_APIS_FETCH_CHAT_ARCHIVED_MESSAGES,
  CHATS_APIS_SEND_TYPING_STATUS,
  CHATS_APIS_SET_CHAT_ONLINE_STATUS,
  CHATS_REPORT,
} from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import type { Outcome, RequestAction } from '@/core/store/types';
import { multipart } from '@/platform/http/multipart';
import { nextPageOf } from '@/store/chats/archivedMessagesReducer';
import type { ChatID, ServerChat, ServerMessage } from '@/store/chats/chatRecords';
import { TYPES } from '@/store/chats/chatTypes';
import { getChatArchiveInfo_APIS, getChatItem_APIS } from '@/store/chats/selectors';
import { updateTicket } from '@/store/chats/ticketActions';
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
}

export const CHATS_APIS_fetchChat =
  (
    chatId: ChatID | undefined,
    {
      isArchive = false,
      watchChatDetails = false,
      checkExist = false,
      isPreview = true,
    }: FetchChatOptions = {},
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!chatId || isUserCourier(getState())) return;
    if (checkExist && getChatItem_APIS(getState(), chatId, isArchive)) return;
    const request: RequestAction<ServerChat> = {
      type: CHATS_APIS_FETCH_CHAT,
      payload: {
        endpoint: `chat/info/?${encodeForm({ chat_id: chatId, is_preview: isPreview, sort: 'desc' })}`,
        method: 'get',
        useAPIS: true,
        allowMultiple: true,
      },
      meta: { isArchive, isOnline: !isPreview },
    };
    try {
      const chat = (await dispatch(request))?.value?.data.result;
      if (chat?.type === TYPES.SUPPORT && watchChatDetails && !isArchive) dispatch(updateTicket(chat.ticket));
    } catch (error) {
      console.log('Ошибка при получении чата', error);
    }
  };

/** Asks for the next page of the messages before those that came with the chat. */
export const CHATS_APIS_fetchChatArchivedMessages =
  (chatId: ChatID): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const archive = getChatArchiveInfo_APIS(getState(), chatId);
    const page = nextPageOf(archive);
    const query = encodeForm({ chat_id: chatId, page, limit: archive.perPage, sort: 'desc' });
    const request: RequestAction<{ messages?: ServerMessage[] }> = {
      type: CHATS_APIS_FETCH_CHAT_ARCHIVED_MESSAGES,
      payload: { endpoint: `chat/archiveMessages/?${query}`, method: 'get', useAPIS: true },
      meta: { chatId: String(chatId), page },
    };
    return dispatch(request).catch(() => undefined);
  };

/** The message appears when the server publishes it. */
export const CHATS_APIS_sendMessage = (chatId: ChatID, text: string): RequestAction => ({
  type: CHATS_APIS_CLIENT_SEND_MESSAGE,
  payload: { endpoint: 'chat/createMessage/', data: encodeForm({ chatId, text }), useAPIS: true },
});

/** Fails when no answer came, so that the photo can be sent again. */
export const CHATS_APIS_sendImage =
  (
    chatId: ChatID | undefined,
    image: { path: string; mime?: string },
  ): AppThunk<Promise<Outcome | undefined>> =>
  async (dispatch) => {
    if (!chatId || !image?.mime) return undefined;
    const request: RequestAction = {
      type: CHATS_APIS_CLIENT_SEND_IMAGE,
      payload: {
        endpoint: 'chat/uploadImage/',
        data: multipart([
          { name: 'file', file: { uri: image.path, type: image.mime, name: 'photo' } },
          { name: 'chatId', value: String(chatId) },
        ]),
        useAPIS: true,
      },
    };
    return dispatch(request);
  };

/** Tells the server that the user has left a chat; opening one tells it by itself. */
export const CHATS_APIS_setChatOnlineStatus =
  (chatId: ChatID | undefined, online: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!chatId || online) return;
    const request: RequestAction = {
      type: CHATS_APIS_SET_CHAT_ONLINE_STATUS,
      payload: { endpoint: `chat/setManagerOffline/?${encodeForm({ chat_id: chatId })}`, useAPIS: true },
      meta: { status: false, chatId },
    };
    try {
      await dispatch(request);
    } catch (error) {
      console.log('Ошибка при отписке', error);
    }
  };

export const sendTypingStatus = (chatId: ChatID, value: unknown): RequestAction => ({
  type: CHATS_APIS_SEND_TYPING_STATUS,
  payload: { endpoint: 'chat/typing/', data: encodeForm({ chat_id: chatId, value }), useAPIS: true },
});

export const CHATS_APIS_chatArchive = (chatId: ChatID): RequestAction => ({
  type: CHATS_APIS_CHAT_ARCHIVE,
  payload: { endpoint: `chat/archive/?${encodeForm({ chat_id: chatId })}`, useAPIS: true },
});

/** Takes a chat out of the archive. */
export const CHATS_APIS_chatExtract = (chatId: ChatID): RequestAction => ({
  type: CHATS_APIS_CHAT_UNZIP,
  payload: { endpoint: `chat/unzip/?${encodeForm({ chat_id: chatId })}`, useAPIS: true },
});

export const fetchChatReport = (chatId: ChatID, reasonId: number): RequestAction => ({
  type: CHATS_REPORT,
  payload: {
    endpoint: 'shopChat/reportMessage/',
    data: encodeForm({ chat_id: chatId, reason_id: reasonId }),
  },
});
