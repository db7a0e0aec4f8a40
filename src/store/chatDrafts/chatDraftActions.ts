import { CHAT_DRAFT_KEEP } from '@/core/store/actionTypes';
import { getChatDraft } from '@/store/chatDrafts/selectors';
import type { ChatID } from '@/store/chats/chatRecords';
import type { AppThunk } from '@/store/types';

/** Keeps what is being typed in a chat until it has been sent; an empty text ends that. */
export const keepDraft = (chatID: ChatID, text: string) => ({
  type: CHAT_DRAFT_KEEP,
  payload: { chatID: String(chatID), text },
});

/** Puts a text in front of what has been typed before, unless it stands there already. */
export const suggestDraft =
  (chatID: ChatID, text: string): AppThunk =>
  (dispatch, getState) => {
    const draft = getChatDraft(getState(), chatID);
    if (!draft.includes(text.trim())) dispatch(keepDraft(chatID, text + draft));
  };

/** Takes away what has been sent, and leaves what was typed after it. */
export const dropSent =
  (chatID: ChatID, sent: string): AppThunk =>
  (dispatch, getState) => {
    const draft = getChatDraft(getState(), chatID);
    if (draft.startsWith(sent)) dispatch(keepDraft(chatID, draft.slice(sent.length).trimStart()));
  };

/** A question that was begun for the user and never gone on with isn't theirs. */
export const dropUntouched =
  (chatID: ChatID, beginning: string): AppThunk =>
  (dispatch, getState) => {
    if (getChatDraft(getState(), chatID) === beginning) dispatch(keepDraft(chatID, ''));
  };
