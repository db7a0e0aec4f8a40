import { useCallback, useEffect, useRef, useState } from 'react';

import { appStart } from '@/core/appStart';
import { didSucceed } from '@/core/request/envelope';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchPage, getListQuery } from '@/store/ordersNew/listPages';

/** Brings the orders that are asked for, anew whenever the filters or the search change, and page by page. */
export function useOrderPages() {
  const dispatch = useAppDispatch();
  const query = useAppSelector(getListQuery);
  /** The last page that was asked for, of which list, and the page that didn't come, if any. */
  const [asked, setAsked] = useState({ query, page: 1, failedPage: 0 });
  const { page, failedPage } = asked.query === query ? asked : { page: 1, failedPage: 0 };
  const lastRequest = useRef(0);

  const load = useCallback(
    async (next: number) => {
      const request = (lastRequest.current += 1);
      const outcome = await dispatch(fetchPage(next, query)).catch(() => undefined);
      appStart.end();
      if (didSucceed(outcome) || request !== lastRequest.current) return;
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
      load(next);
    },
    [query, load],
  );
  const refresh = useCallback(() => ask(1), [ask]);
  return { page, failedPage, refresh, fetchMore: () => ask(page + 1) };
}
