import type { ChatID } from '@/store/chats/chatRecords';
import type { RootState } from '@/store/types';

export const getChatDraft = (state: RootState, chatID: ChatID): string =>
  state.chatDrafts[String(chatID)] ?? '';
