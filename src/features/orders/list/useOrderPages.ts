import { useCallback, useEffect, useRef, useState } from 'react';

import { useIsScreenShown } from '@/core/navigation/useIsScreenShown';
import { appStart } from '@/core/start/appStart';
import { didSucceed } from '@/core/request/envelope';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchPage, getListQuery, renewPages } from '@/store/ordersNew/listPages';
import { areOrdersUnderWay, getOrdersStand } from '@/store/ordersNew/selectors';
import { useRenewal } from '@/store/useRenewal';
import { useChange } from '@/ui/time/useChange';

/** Brings the orders that are asked for, anew whenever the filters or the search change, and page by page. */
export function useOrderPages() {
  const dispatch = useAppDispatch();
  const query = useAppSelector(getListQuery);
  /** The last page that was asked for, of which list, and the page that didn't come, if any. */
  const [asked, setAsked] = useState({ query, page: 1, failedPage: 0 });
  const { page, failedPage } = asked.query === query ? asked : { page: 1, failedPage: 0 };
  /** What the shown orders answer. */
  const [answered, setAnswered] = useState(query);
  /** The list that is being read anew by itself. */
  const [renewed, setRenewed] = useState<typeof query>();
  const lastRequest = useRef(0);

  const load = useCallback(
    async (next: number) => {
      const request = (lastRequest.current += 1);
      const outcome = await dispatch(fetchPage(next, query)).catch(() => undefined);
      appStart.end();
      const isNewest = request === lastRequest.current;
      if (isNewest && didSucceed(outcome)) setAnswered(query);
      if (!isNewest || didSucceed(outcome)) return;
      // A further page that didn't come is still missing: it can be asked for again.
      setAsked({ query, page: Math.max(1, next - 1), failedPage: next });
    },
    [dispatch, query],
  );
  useEffect(() => {
    load(1);
  }, [load]);

  const ask = useCallback(
    (next: number) => {
      setAsked({ query, page: next, failedPage: 0 });
      setRenewed(undefined);
      load(next);
    },
    [query, load],
  );
  const refresh = useCallback(() => ask(1), [ask]);

  const renew = async () => {
    const request = (lastRequest.current += 1);
    const upTo = Math.max(page, failedPage);
    setRenewed(query);
    const outcome = await dispatch(renewPages(upTo, query, answered === query)).catch(() => undefined);
    if (request !== lastRequest.current) return;
    setRenewed(undefined);
    if (didSucceed(outcome)) setAnswered(query);
    setAsked(
      didSucceed(outcome)
        ? { query, page: upTo, failedPage: 0 }
        : { query, page, failedPage: failedPage || 1 },
    );
  };
  // What came or moved on behind another screen may belong on another list.
  const isShown = useIsScreenShown();
  const stand = useAppSelector(getOrdersStand);
  const [seenStand, setSeenStand] = useState(stand);
  // What was begun there and is still under way at the return is seen once it has ended.
  const isUnderWay = useAppSelector(areOrdersUnderWay);
  const [isAwaited, setAwaited] = useState(false);
  const [lateChanges, setLateChanges] = useState(0);
  if (isAwaited !== (isUnderWay && (isAwaited || !isShown))) {
    setAwaited(!isAwaited);
    if (isShown && seenStand !== stand) setLateChanges(lateChanges + 1);
  } else if (isShown && !isAwaited && seenStand !== stand) setSeenStand(stand);
  useChange(lateChanges, () => void renew());
  useRenewal(renew, failedPage > 0, { isFollowed: seenStand === stand });

  return {
    page,
    failedPage,
    isOutdated: answered !== query,
    /** What is shown stays as it is until the answer is there. */
    isRenewing: renewed === query,
    refresh,
    fetchMore: () => ask(page + 1),
  };
}
