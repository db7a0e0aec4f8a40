import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { insist } from '@/core/request/insist';
import { checkChatsClient } from '@/store/chats/chatsClientActions';
import { CHATS_APIS_fetchChatsList, CHATS_APIS_fetchUnreadCounts } from '@/store/chats/chatsListActions';
import { hasChatsListFailed } from '@/store/chats/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useServerReturn } from '@/store/net/useServerReturn';

/** Loads the list when it opens and on demand; whoever comes back to it finds its counts fresh. */
export function useChatPages() {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector(hasChatsListFailed);
  /** The user has pulled the list down and wants to see that something happens. */
  const [isPulled, setPulled] = useState(false);

  const load = useCallback(
    // The list tells of a failure by its state.
    (refresh = false) => dispatch(insist(CHATS_APIS_fetchChatsList(refresh))).catch(() => undefined),
    [dispatch],
  );
  const refresh = useCallback(async () => {
    setPulled(true);
    await load(true);
    setPulled(false);
  }, [load]);
  useEffect(() => void load(), [load]);
  useServerReturn(() => {
    if (hasFailed) void load(true);
  });

  const hasArrived = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasArrived.current) {
        dispatch(checkChatsClient());
        dispatch(CHATS_APIS_fetchUnreadCounts()).catch(() => undefined);
      }
      hasArrived.current = true;
    }, [dispatch]),
  );
  return { load, refresh, isPulled, hasFailed };
}
