import { useCallback, useEffect, useRef, useState } from 'react';

import { appStart } from '@/core/start/appStart';
import { didSucceed } from '@/core/request/envelope';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useServerReturn } from '@/store/net/useServerReturn';
import { fetchPage, getListQuery } from '@/store/ordersNew/listPages';

/** Brings the orders that are asked for, anew whenever the filters or the search change, and page by page. */
export function useOrderPages() {
  const dispatch = useAppDispatch();
  const query = useAppSelector(getListQuery);
  /** The last page that was asked for, of which list, and the page that didn't come, if any. */
  const [asked, setAsked] = useState({ query, page: 1, failedPage: 0 });
  const { page, failedPage } = asked.query === query ? asked : { page: 1, failedPage: 0 };
  /** What the shown orders answer. */
  const [answered, setAnswered] = useState(query);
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
      load(next);
    },
    [query, load],
  );
  const refresh = useCallback(() => ask(1), [ask]);
  useServerReturn(() => {
    if (failedPage) ask(failedPage);
  });
  return { page, failedPage, isOutdated: answered !== query, refresh, fetchMore: () => ask(page + 1) };
}
