import { createReducer } from '@/core/reducerToolkit';

export type ChatsState = Record<string, unknown>;

export const chats = createReducer<ChatsState>({}, {});
