import { useCallback, useEffect, useState } from 'react';

import { inBackground } from '@/core/request/inBackground';
import { insist } from '@/core/request/insist';
import { checkChatsClient } from '@/store/chats/chatsClientActions';
import {
  CHATS_APIS_fetchChatsList,
  CHATS_APIS_fetchUnreadCounts,
  renewChatsList,
} from '@/store/chats/chatsListActions';
import { hasChatsListFailed } from '@/store/chats/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useRenewal } from '@/store/useRenewal';

/** Loads the list when it opens and on demand, and renews it with its counts. */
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

  const [isRepairing, setRepairing] = useState(false);
  const isFailed = hasFailed || isRepairing;
  useRenewal(async () => {
    dispatch(checkChatsClient());
    dispatch(CHATS_APIS_fetchUnreadCounts()).catch(() => undefined);
    setRepairing(hasFailed);
    const renewal = hasFailed ? CHATS_APIS_fetchChatsList(true) : renewChatsList();
    await dispatch(insist(inBackground<typeof renewal>(renewal))).catch(() => undefined);
    setRepairing(false);
  }, isFailed);
  return { load, refresh, isPulled, hasFailed: isFailed };
}
