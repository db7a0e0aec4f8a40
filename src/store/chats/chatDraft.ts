import type { ChatID } from '@/store/chats/chatRecords';
import type { AppThunk, RootState } from '@/store/types';
import { getTouched, keep, putTogether } from '@/store/unfinished/unfinishedWork';

/** A chat's field before anything was typed. */
const EMPTY = { text: '' };

const subjectOf = (chatID: ChatID) => `chat/${chatID}`;

export const getChatDraft = (state: RootState, chatID: ChatID): string =>
  putTogether(EMPTY, getTouched(state, subjectOf(chatID))).text;

/** Keeps what is being typed in a chat; an empty text ends that. */
export const keepDraft = (chatID: ChatID, text: string) => keep(subjectOf(chatID), { text }, EMPTY);

/** Puts a text in front of what has been typed before, unless it stands there already. */
export const suggestDraft =
  (chatID: ChatID, text: string): AppThunk =>
  (dispatch, getState) => {
    const draft = getChatDraft(getState(), chatID);
    if (!draft.includes(text.trim())) dispatch(keepDraft(chatID, text + draft));
  };

/** Gives back what couldn't be sent, in front of what was typed since. */
export const returnDraft =
  (chatID: ChatID, text: string): AppThunk =>
  (dispatch, getState) => {
    const draft = getChatDraft(getState(), chatID);
    dispatch(keepDraft(chatID, draft ? `${text}\n${draft}` : text));
  };

/** Empties the field, unless somebody has gone on typing. */
export const dropUntouched =
  (chatID: ChatID, text: string): AppThunk =>
  (dispatch, getState) => {
    if (getChatDraft(getState(), chatID).trim() === text.trim()) dispatch(keepDraft(chatID, ''));
  };
