import { CHAT_DRAFT_KEEP } from '@/core/store/actionTypes';
import { createReducer } from '@/core/store/reducerToolkit';

/** What has been typed and not sent, by chat. */
export type ChatDrafts = Readonly<Record<string, string>>;

export const chatDrafts = createReducer<ChatDrafts>(
  {},
  {
    [CHAT_DRAFT_KEEP]: (state, { payload }) => {
      const { chatID, text } = payload as { chatID: string; text: string };
      if ((state[chatID] ?? '') === text) return state;
      const { [chatID]: _former, ...others } = state;
      return text ? { ...others, [chatID]: text } : others;
    },
  },
);
