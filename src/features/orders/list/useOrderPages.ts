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
  /** The last page that was asked for, of which list, whether it is on its way, and the page that didn't come, if any. */
  const [asked, setAsked] = useState({ query, page: 1, isComing: true, failedPage: 0 });
  const { page, isComing, failedPage } = asked;
  /** What the shown orders answer. */
  const [answered, setAnswered] = useState(query);
  /** The list that is being read anew by itself. */
  const [renewed, setRenewed] = useState<typeof query>();
  // Also one that was shown before begins with its first page.
  if (asked.query !== query) {
    setAsked({ query, page: 1, isComing: true, failedPage: 0 });
    setRenewed(undefined);
  }
  /** Orders came or moved on that may belong on another list. */
  const [isBehind, setBehind] = useState(false);
  const lastRequest = useRef(0);

  const load = useCallback(
    async (next: number) => {
      const request = (lastRequest.current += 1);
      const outcome = await dispatch(fetchPage(next, query)).catch(() => undefined);
      appStart.end();
      const isNewest = request === lastRequest.current;
      if (isNewest && didSucceed(outcome)) {
        setAnswered(query);
        setAsked({ query, page: next, isComing: false, failedPage: 0 });
      } else if (isNewest) {
        // A further page that didn't come is still missing: it can be asked for again.
        setAsked({ query, page: Math.max(1, next - 1), isComing: false, failedPage: next });
      }
    },
    [dispatch, query],
  );
  useEffect(() => {
    load(1);
  }, [load]);

  const ask = useCallback(
    (next: number) => {
      setAsked({ query, page: next, isComing: true, failedPage: 0 });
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
    const outcome = await dispatch(renewPages(upTo, query, answered === query)).catch(() => undefined);
    if (request !== lastRequest.current) return;
    setRenewed(undefined);
    if (didSucceed(outcome)) setAnswered(query);
    setAsked(
      didSucceed(outcome)
        ? { query, page: upTo, isComing: false, failedPage: 0 }
        : { query, page, isComing: false, failedPage: failedPage || 1 },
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
  const isReadable = !isListing && !isComing && !(isShown && isAwaited);
  useRenewal(renew, failedPage > 0, { isBehind: isBehind && isReadable });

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
