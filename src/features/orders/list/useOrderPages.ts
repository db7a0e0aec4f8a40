import { useCallback, useEffect, useRef, useState } from 'react';

import { useIsScreenShown } from '@/core/navigation/useIsScreenShown';
import { appStart } from '@/core/start/appStart';
import { didSucceed } from '@/core/request/envelope';
import { isDeepEqual } from '@/core/store/isDeepEqual';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchPage, getListQuery, renewPages } from '@/store/ordersNew/listPages';
import { areOrdersUnderWay, getOrdersStand, isOrdersFetching } from '@/store/ordersNew/selectors';
import { useRenewal } from '@/store/useRenewal';

/** Brings the orders that are asked for, anew whenever the filters or the search change, and page by page. */
export function useOrderPages() {
  const dispatch = useAppDispatch();
  const query = useAppSelector(getListQuery);
  /** The last page that was asked for, of which list, and the page that didn't come, if any. */
  const [asked, setAsked] = useState({ query, page: 1, failedPage: 0 });
  const { page, failedPage } = asked.query === query ? asked : { page: 1, failedPage: 0 };
  /** What the shown orders answer: so many pages of a list. */
  const [answered, setAnswered] = useState({ query, page: 0 });
  /** The list that is being read anew by itself. */
  const [renewed, setRenewed] = useState<typeof query>();
  /** Orders came or moved on that may belong on another list. */
  const [isBehind, setBehind] = useState(false);
  const lastRequest = useRef(0);

  const load = useCallback(
    async (next: number) => {
      const request = (lastRequest.current += 1);
      const outcome = await dispatch(fetchPage(next, query)).catch(() => undefined);
      appStart.end();
      const isNewest = request === lastRequest.current;
      if (isNewest && didSucceed(outcome)) setAnswered({ query, page: next });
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
    setBehind(false);
    const outcome = await dispatch(renewPages(upTo, query, answered.query === query)).catch(() => undefined);
    if (request !== lastRequest.current) return;
    setRenewed(undefined);
    if (didSucceed(outcome)) setAnswered({ query, page: upTo });
    setAsked(
      didSucceed(outcome)
        ? { query, page: upTo, failedPage: 0 }
        : { query, page, failedPage: failedPage || 1 },
    );
  };
  // Messages keep the shown orders up to date. Only what happens behind another screen, or was begun there and ends after the
  // return, leaves the list behind.
  const isShown = useIsScreenShown();
  const isListing = useAppSelector(isOrdersFetching);
  const isUnderWay = useAppSelector(areOrdersUnderWay);
  const stand = useAppSelector(getOrdersStand);
  const [last, setLast] = useState({ stand, isListing, isAwaited: false });
  // Nor may an order that is just being read come after the list that no longer names it.
  const isAwaited = isUnderWay && (!isShown || last.isAwaited || isBehind);
  const latest = { stand, isListing, isAwaited };
  if (!isDeepEqual(last, latest)) {
    setLast(latest);
    // A list changes them, too.
    const isListed = last.isListing && !isListing;
    if (last.stand !== stand && (!isShown || (last.isAwaited && !isListed))) setBehind(true);
  }
  // A list that is on its way comes first. What ends late has it read once, after the last of it.
  const hasCome = !isListing && (failedPage > 0 || (answered.query === query && answered.page >= page));
  useRenewal(renew, failedPage > 0, { isBehind: isBehind && hasCome && !(isShown && isAwaited) });

  return {
    page,
    failedPage,
    isOutdated: answered.query !== query,
    /** What is shown stays as it is until the answer is there. */
    isRenewing: renewed === query,
    refresh,
    fetchMore: () => ask(page + 1),
  };
}
