import { CHATS_APIS_MESSAGE_TAKEN } from '@/core/store/actionTypes';
import { tellFailure } from '@/core/request/tellFailure';
import { NavigationService } from '@/core/navigation/NavigationService';
import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import type { Photo } from '@/platform/photos';
import { getAuthID } from '@/store/auth/selectors';
import { send } from '@/store/changes/changeActions';
import { defineChange, reasonOf, type Ending, type Request } from '@/store/changes/defineChange';
import { getOpenChange } from '@/store/changes/selectors';
import { isOfChat } from '@/store/chats/arrivingReducer';
import { awaitNews, CHATS_APIS_sendImage, CHATS_APIS_sendMessage, readChat } from '@/store/chats/chatActions';
import { dropUntouched, returnDraft } from '@/store/chats/chatDraft';
import type { ChatID, ServerChat } from '@/store/chats/chatRecords';
import {
  getChatItem_APIS,
  getChatItemLastMessage_APIS,
  getChatItemMessages_APIS,
} from '@/store/chats/selectors';
import { isAmong, isShown, listNews, type SentMessage } from '@/store/chats/sentMessages';
import { createTicket } from '@/store/chats/ticketActions';
import { tellSeen } from '@/store/net/tellSeen';
import type { AppThunk } from '@/store/types';

interface WrittenText extends SentMessage {
  text: string;
}
interface SentPhoto extends SentMessage {
  photo: Photo;
}

/** By the newest message: whatever is sent comes after it. */
type Place = Pick<SentMessage, 'after'>;

const note = ({ messages, last_message: last }: ServerChat): Place => ({
  after: (messages?.[0] ?? last)?.message_id,
});

/** Whether the chat has what was sent after another message. A look at the last message alone may not tell. */
function find(
  { messages, last_message: last }: ServerChat,
  sent: SentMessage,
  { after }: Place,
): boolean | null {
  const news = listNews(messages ?? (last ? [last] : []), after);
  if (isAmong(sent, news)) return true;
  return !messages && news.length > 0 ? null : false;
}

/** The conversation goes on showing it until the live channel brings it. */
const awaitArrival =
  (mark: SentMessage): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const sent = Object.values(state.changes).find((open) => open.mark === mark);
    if (!sent || isShown(sent, getChatItemMessages_APIS(state, mark.chatID))) return;
    dispatch({ type: CHATS_APIS_MESSAGE_TAKEN, payload: sent });
  };

/** What was sent comes back over the live channel, or with the chat when that is silent. */
const withNews =
  (chatID: ChatID, request: Request<unknown>): Request<unknown> =>
  async (dispatch) => {
    const expectNews = dispatch(awaitNews(chatID));
    const outcome = await dispatch(request as ReturnType<typeof CHATS_APIS_sendMessage>);
    expectNews();
    return outcome;
  };

/** Names the chat: the user is elsewhere by now. */
const explainAfar =
  (ending: Ending, { chatID }: SentMessage): AppThunk<string> =>
  (_dispatch, getState) => {
    const title = getChatItem_APIS(getState(), chatID)?.title;
    return [title, reasonOf(ending) || t('common.was_error_chat_support')].filter(Boolean).join(': ');
  };

/** A text in a chat, or a question to the support. */
export const writing = defineChange({
  name: 'chatText',
  send: ({ chatID, text, questionType }: WrittenText & { questionType?: number }) =>
    withNews(
      chatID,
      questionType === undefined ? CHATS_APIS_sendMessage(chatID, text) : createTicket(questionType, text),
    ),
  mark: ({ chatID, author, text, after, equals }): WrittenText => ({ chatID, author, text, after, equals }),
  about: ({ chatID }) => chatID,
  read: readChat,
  note,
  held: (_state, { after }): Place => ({ after }),
  find,
  isKept: true,
  begin: ({ chatID, text }) => dropUntouched(chatID, text),
  after: (ending, mark) =>
    ending.status === 'done' ? awaitArrival(mark) : returnDraft(mark.chatID, mark.text),
  tell: (ending, mark) => (dispatch) => {
    if (ending.status === 'done') return;
    const reason = dispatch(explainAfar(ending, mark));
    dispatch(tellSeen(() => tellFailure(reason)));
  },
});

/** Sends what was typed. The field is free for the next text at once, and gets this one back if it can't be sent. */
export const write =
  (chatID: ChatID, typed: string, questionType?: number): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    if (getOpenChange(state, writing, chatID)) return;
    const after = getChatItemLastMessage_APIS(state, chatID)?.message_id;
    const text = typed.trim();
    const shown = getChatItemMessages_APIS(state, chatID);
    const equals = state.chats.apisClient.arriving
      .filter(isOfChat(chatID))
      .filter((sent) => sent.mark.text === text && !isShown(sent, shown)).length;
    void dispatch(send(writing, { chatID, author: getAuthID(state), text, after, equals, questionType }));
  };

const offerAgain = (reason: string, { chatID, photo }: SentPhoto) =>
  dialogs.alert(
    t('common.was_error'),
    reason,
    [
      { text: t('common.cancel'), style: 'cancel' },
      { text: t('net.retry'), onPress: () => NavigationService.navigate('PhotoForm', { chatID, photo }) },
    ],
    { isLasting: true },
  );

/** A photo in a chat. One photo looks like another here, so it is one that wasn't there right before. */
export const photographing = defineChange({
  name: 'chatPhoto',
  send: ({ chatID, photo, onProgress }: SentPhoto & { onProgress?: (share: number) => void }) =>
    withNews(chatID, CHATS_APIS_sendImage(chatID, photo, onProgress)),
  mark: ({ chatID, author, photo }): SentPhoto => ({ chatID, author, photo }),
  about: ({ chatID }) => chatID,
  read: readChat,
  note,
  find,
  after: (ending, mark) => (dispatch) => {
    if (ending.status === 'done') dispatch(awaitArrival(mark));
  },
  tell: (ending, mark) => (dispatch) => {
    if (ending.status === 'done') return;
    const reason = dispatch(explainAfar(ending, mark));
    dispatch(tellSeen(() => offerAgain(reason, mark)));
  },
});
