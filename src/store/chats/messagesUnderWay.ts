import { createSelector } from 'reselect';

import { getAuthID } from '@/store/auth/selectors';
import type { OpenChange } from '@/store/changes/reducer';
import { getOpenChange } from '@/store/changes/selectors';
import { isOfChat } from '@/store/chats/arrivingReducer';
import { photographing, writing } from '@/store/chats/chatChanges';
import { extractMessage_APIS, type ChatID, type ChatMessage } from '@/store/chats/chatRecords';
import { isWrittenBy } from '@/store/chats/renewChat';
import { getChatItemMessages_APIS } from '@/store/chats/selectors';
import { isShown, type SentMessage } from '@/store/chats/sentMessages';
import type { RootState } from '@/store/types';
import { getUserName } from '@/store/userNew/selectors';

const UNDER_WAY = 'under way ';

export const isUnderWay = (id: ChatID) => String(id).startsWith(UNDER_WAY);

/** What the user has sent to a chat and its messages don't show yet, as the messages that it will be. Newest first. */
export const getMessagesUnderWay = createSelector(
  [
    getChatItemMessages_APIS,
    (state: RootState) => state.chats.apisClient.arriving,
    (state: RootState, chatID: ChatID) => getOpenChange(state, writing, chatID),
    (state: RootState, chatID: ChatID) => getOpenChange(state, photographing, chatID),
    getAuthID,
    getUserName,
    (_state: RootState, chatID: ChatID) => chatID,
  ],
  (messages, arriving, text, photo, viewer, name, chatID): ChatMessage[] => {
    const sent: OpenChange[] = [...arriving.filter(isOfChat(chatID)), text, photo].filter((one) => !!one);
    const own = messages.find((message) => isWrittenBy(viewer, message.user));
    const user = own?.user ?? { id: viewer, type: 'manager', name };
    return sent
      .filter((one) => !isShown(one, messages))
      .sort((a, b) => b.begunAt - a.begunAt)
      .map(({ begunAt, mark }) => {
        const { text: written, photo: picked } = mark as SentMessage;
        return extractMessage_APIS({
          message_id: `${UNDER_WAY}${begunAt}`,
          type: picked ? 'image' : 'text',
          text: picked?.path ?? written,
          user,
          sender_type: user.type,
          date: begunAt / 1000,
        });
      });
  },
);
