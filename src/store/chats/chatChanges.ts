import { tellFailure } from '@/core/request/tellFailure';
import { NavigationService } from '@/core/navigation/NavigationService';
import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import type { Photo } from '@/platform/photos';
import { getAuthID } from '@/store/auth/selectors';
import { send } from '@/store/changes/changeActions';
import { defineChange, type Ending, type Request } from '@/store/changes/defineChange';
import { getOpenChange } from '@/store/changes/selectors';
import {
  awaitNews,
  CHATS_APIS_fetchChat,
  CHATS_APIS_sendImage,
  CHATS_APIS_sendMessage,
} from '@/store/chats/chatActions';
import { dropUntouched, returnDraft } from '@/store/chats/chatDraft';
import type { ChatID, ServerChat, ServerMessage } from '@/store/chats/chatRecords';
import { isWrittenBy } from '@/store/chats/renewChat';
import { getChatItem_APIS, getChatItemLastMessage_APIS } from '@/store/chats/selectors';
import { createTicket } from '@/store/chats/ticketActions';
import { tellSeen } from '@/store/net/tellSeen';
import type { AppThunk } from '@/store/types';

/** By what a message of the user is known again. */
interface Mark {
  chatID: ChatID;
  author: number;
}
interface WrittenText extends Mark {
  text: string;
  /** The newest message when it was sent. */
  after?: ChatID;
}
interface SentPhoto extends Mark {
  photo: Photo;
}

/** Whoever has left a chat only looks into it: its messages stay unread. */
const read =
  ({ chatID }: Mark): Request<ServerChat> =>
  (dispatch, getState) => {
    const isPreview = !getChatItem_APIS(getState(), chatID)?.isOnline;
    return dispatch(CHATS_APIS_fetchChat(chatID, { isPreview, watchChatDetails: true, isBackground: true }));
  };

/** Whether the user has written such a message after another one. A look at the last message alone may not tell. */
function findOwn(
  { messages, last_message: last }: ServerChat,
  { author }: Mark,
  after: ChatID | undefined,
  isIt: (message: ServerMessage) => boolean,
): boolean | null {
  const shown = messages ?? (last ? [last] : []);
  const end = shown.findIndex(({ message_id: id }) => id === after);
  const news = end < 0 ? shown : shown.slice(0, end);
  if (news.some((message) => isWrittenBy(author, message.user) && isIt(message))) return true;
  return !messages && news.length > 0 ? null : false;
}

/** What was sent comes back over the live channel, or with the chat when that is silent. */
const withNews =
  (chatID: ChatID, request: Request<unknown>): Request<unknown> =>
  async (dispatch) => {
    const expectNews = dispatch(awaitNews(chatID));
    const outcome = await dispatch(request as ReturnType<typeof CHATS_APIS_sendMessage>);
    expectNews();
    return outcome;
  };

const explain = (ending: Ending): string | undefined =>
  ending.status === 'refused' ? ending.error.msg : undefined;

/** Names the chat: the user is elsewhere by now. */
const explainAfar =
  (ending: Ending, { chatID }: Mark): AppThunk<string> =>
  (_dispatch, getState) => {
    const title = getChatItem_APIS(getState(), chatID)?.title;
    return [title, explain(ending) || t('common.was_error_chat_support')].filter(Boolean).join(': ');
  };

/** For a screen on which it was sent. */
export const tellUnsent = (ending: Ending) => {
  if (ending.status !== 'done') tellFailure(explain(ending));
};

/** A text in a chat, or a question to the support. */
export const writing = defineChange({
  name: 'chatText',
  send: ({ chatID, text, questionType }: WrittenText & { questionType?: number }) =>
    withNews(
      chatID,
      questionType === undefined ? CHATS_APIS_sendMessage(chatID, text) : createTicket(questionType, text),
    ),
  mark: ({ chatID, author, text, after }): WrittenText => ({ chatID, author, text, after }),
  about: ({ chatID }) => chatID,
  read,
  find: (chat: ServerChat, mark) => findOwn(chat, mark, mark.after, ({ text }) => text === mark.text),
  isKept: true,
  begin: ({ chatID, text }) => dropUntouched(chatID, text),
  after:
    (ending, { chatID, text }) =>
    (dispatch) => {
      if (ending.status !== 'done') dispatch(returnDraft(chatID, text));
    },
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
    void dispatch(
      send(writing, { chatID, author: getAuthID(state), text: typed.trim(), after, questionType }),
    );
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
  read,
  note: ({ messages, last_message: last }: ServerChat) => ({ after: (messages?.[0] ?? last)?.message_id }),
  find: (chat, mark, { after }) => findOwn(chat, mark, after, ({ type }) => type === 'image'),
  tell: (ending, mark) => (dispatch) => {
    if (ending.status === 'done') return;
    const reason = dispatch(explainAfar(ending, mark));
    dispatch(tellSeen(() => offerAgain(reason, mark)));
  },
});
