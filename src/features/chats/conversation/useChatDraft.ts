import { useCallback, useEffect, useEffectEvent, useRef } from 'react';

import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { dropUntouched, getChatDraft, keepDraft, suggestDraft } from '@/store/chats/chatDraft';
import type { ChatID } from '@/store/chats/chatRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/**
 * What stands in the field of a chat. It outlives the screen and the app, until it has been sent. Whoever comes from
 * elsewhere with a question may bring its beginning.
 */
export function useChatDraft(chatID: ChatID) {
  const dispatch = useAppDispatch();
  const { setParams } = useAppNavigation<'Chat'>();
  const { insertInitialHelpMessage: beginning } = useRouteParams<'Chat'>();
  const text = useAppSelector((state) => getChatDraft(state, chatID));

  const begun = useRef('');
  const begin = useEffectEvent(() => {
    if (!beginning) return;
    begun.current = beginning;
    dispatch(suggestDraft(chatID, beginning));
    // Offered once.
    setParams({ insertInitialHelpMessage: '' });
  });
  useEffect(() => begin(), [beginning]);
  // A question that was begun for the user and never gone on with isn't theirs.
  useEffect(() => () => dispatch(dropUntouched(chatID, begun.current)), [chatID, dispatch]);

  const setText = useCallback((typed: string) => void dispatch(keepDraft(chatID, typed)), [chatID, dispatch]);
  return { text, setText };
}
