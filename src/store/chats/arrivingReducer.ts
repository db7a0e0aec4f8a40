import {
  CHATS_APIS_CENT_EVENT_NEW_MESSAGE,
  CHATS_APIS_MESSAGE_TAKEN,
  CHATS_RESET,
} from '@/core/store/actionTypes';
import { createReducer, on, onAsked } from '@/core/store/reducerToolkit';
import type { OpenChange } from '@/store/changes/reducer';
import type { ChatID, ServerMessage } from '@/store/chats/chatRecords';
import { chatRecord } from '@/store/chats/chatRequests';
import { isIt, type SentMessage } from '@/store/chats/sentMessages';

interface Arriving extends OpenChange {
  mark: SentMessage;
  /** The chat was asked for since: the answer has it. */
  isAsked?: boolean;
}

export const isOfChat =
  (chatID: ChatID) =>
  ({ mark }: Pick<Arriving, 'mark'>) =>
    String(mark.chatID) === String(chatID);

const NONE: readonly Arriving[] = [];

/** What the marketplace has taken and the live channel hasn't brought yet. */
export const arriving = createReducer(
  NONE,
  {
    [CHATS_APIS_MESSAGE_TAKEN]: (state, { payload }) => [...state, payload as Arriving],
    [CHATS_APIS_CENT_EVENT_NEW_MESSAGE]: (state, { payload }) => {
      const { chat_id: id, message } = payload as { chat_id: ChatID; message: ServerMessage };
      const isHere = isOfChat(id);
      const come = state.find((one) => isHere(one) && isIt(one.mark, message));
      return come ? state.filter((one) => one !== come) : state;
    },
    [CHATS_RESET]: () => NONE,
  },
  onAsked(chatRecord, (state, { chatId }) => {
    const isHere = isOfChat(chatId);
    return state.some(isHere) ? state.map((one) => (isHere(one) ? { ...one, isAsked: true } : one)) : state;
  }),
  on(chatRecord, (state, _chat, { chatId }) => {
    const isHere = isOfChat(chatId);
    const rest = state.filter((one) => !(one.isAsked && isHere(one)));
    return rest.length < state.length ? rest : state;
  }),
);
