import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { didSucceed } from '@/core/request/envelope';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import * as productActions from '@/store/products/productActions';
import {
  getAvailableProductsFilters,
  getProductsListPages,
  getProductsNeedSorting,
  isProductsShouldForceRefresh,
} from '@/store/products/selectors';
import { getShopAddressCity } from '@/store/shop/selectors';
import { useRenewal } from '@/store/useRenewal';

import { EVERYTHING, keyOf, type Selection } from './selection';

/** While somebody types or ticks, nothing is asked for. */
const PAUSE = 300;

interface Asked {
  key: string;
  /** The last page that was asked for and didn't fail. */
  page: number;
  /** The page that didn't come, if any. */
  failedPage: number;
  isLoading: boolean;
}

/**
 * Brings the products that are asked for: anew whenever the selection changes, page by page, and again when something
 * was made or deleted elsewhere.
 */
export function useProductPages() {
  const dispatch = useAppDispatch();
  const hasCity = useAppSelector((state) => Boolean(getShopAddressCity(state)));
  const pages = useAppSelector(getProductsListPages);
  const needsSorting = useAppSelector((state) => getProductsNeedSorting(state).active);
  const shouldForceRefresh = useAppSelector(isProductsShouldForceRefresh);

  const [selection, setSelection] = useState(EVERYTHING);
  const key = keyOf(selection);
  const [asked, setAsked] = useState<Asked>({ key, page: 1, failedPage: 0, isLoading: hasCity });
  /** What the shown products answer; nothing before the first answer. */
  const [answered, setAnswered] = useState<string>();
  const lastRequest = useRef(0);

  const load = useCallback(
    async (page: number, { sorting, filters, search }: Selection) => {
      const request = (lastRequest.current += 1);
      const question = keyOf({ sorting, filters, search });
      setAsked({ key: question, page, failedPage: 0, isLoading: true });
      const outcome = await dispatch(productActions.fetchAll(page, sorting, filters, search)).catch(
        () => null,
      );
      if (request !== lastRequest.current) return;
      // Without an outcome there was nothing to ask for: the shop has no address yet.
      const hasFailed = outcome !== undefined && !didSucceed(outcome);
      // A further page that didn't come is still missing: it can be asked for again.
      setAsked({
        key: question,
        page: hasFailed ? Math.max(1, page - 1) : page,
        failedPage: hasFailed ? page : 0,
        isLoading: false,
      });
      if (didSucceed(outcome)) setAnswered(question);
    },
    [dispatch],
  );

  // After a product was made or deleted the newest ones come first, whatever was chosen.
  const [round, setRound] = useState({ number: 0, needsSorting });
  if (round.needsSorting !== needsSorting) {
    setRound({ number: round.number + (needsSorting ? 1 : 0), needsSorting });
    if (needsSorting) setSelection({ ...EVERYTHING, search: selection.search });
  }

  // What was ticked was chosen among others.
  const filterCount = useAppSelector(getAvailableProductsFilters).length;
  const [knownCount, setKnownCount] = useState(filterCount);
  if (knownCount !== filterCount) {
    setKnownCount(filterCount);
    setSelection({ ...selection, filters: undefined });
  }

  const loadFirst = useEffectEvent(() => void load(1, selection));
  const isFirst = useRef(true);
  useEffect(() => {
    if (!hasCity) return undefined;
    const timer = setTimeout(loadFirst, isFirst.current ? 0 : PAUSE);
    isFirst.current = false;
    return () => clearTimeout(timer);
  }, [key, hasCity, round.number]);

  const isFocused = useIsFocused();
  const renew = useEffectEvent(() => {
    const unfiltered = { ...selection, filters: undefined };
    setSelection(unfiltered);
    // Another question is asked by itself.
    if (keyOf(unfiltered) === key) void load(asked.page, unfiltered);
  });
  const isDue = isFocused && shouldForceRefresh;
  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(renew);
    return () => clearTimeout(timer);
  }, [isDue]);

  const refresh = () => void load(1, selection);
  const retry = () => void load(asked.failedPage || 1, selection);

  useRenewal(async () => {
    if (!hasCity || asked.isLoading || asked.key !== key) return;
    const request = (lastRequest.current += 1);
    const { sorting, filters, search } = selection;
    const upTo = Math.max(asked.page, asked.failedPage);
    const outcome = await dispatch(productActions.renewAll(upTo, sorting, filters, search)).catch(() => null);
    // Some of them have changed meanwhile: that is known already.
    if (request !== lastRequest.current || outcome?.isOutdated) return;
    const hasCome = didSucceed(outcome);
    setAsked({
      ...asked,
      ...(hasCome ? { page: upTo, failedPage: 0 } : { failedPage: asked.failedPage || 1 }),
    });
    if (hasCome) setAnswered(key);
  }, asked.failedPage > 0);

  return {
    selection,
    select: setSelection,
    hasAnswer: answered !== undefined,
    isOutdated: answered !== undefined && answered !== key,
    isLoading: asked.isLoading,
    isFirstPage: asked.page === 1,
    failedPage: asked.key === key ? asked.failedPage : 0,
    refresh,
    retry,
    fetchMore() {
      if (!asked.isLoading && !asked.failedPage && asked.key === key && asked.page < pages) {
        void load(asked.page + 1, selection);
      }
    },
  };
}
