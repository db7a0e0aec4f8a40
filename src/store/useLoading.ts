import { useCallback, useEffect, useRef, useState } from 'react';

import { didSucceed, getFirstError, getResult } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import type { Outcome, RequestAction } from '@/core/store/types';
import { useAppDispatch } from '@/store/hooks';
import { useServerReturn } from '@/store/net/useServerReturn';
import type { AppThunk } from '@/store/types';

interface Options {
  /** Loads as soon as this is true, and again whenever it becomes true anew. */
  when?: boolean;
  /** Loads anew when this changes: what the request is about. */
  about?: string | number;
  /** Later moments of `when` show what is known. */
  isOnce?: boolean;
}

const LOST: Outcome<never> = { action: { type: '' } };

interface Loading<T> {
  isLoading: boolean;
  /** Known until the next try, which comes by itself when the server can be reached again. */
  hasFailed: boolean;
  /** Why, when the server has said so. */
  refusal?: string;
  /** What the last success brought, for screens that keep it to themselves. */
  answer?: T;
}

/**
 * Loads something for a screen, however soon after the last time: when the screen opens, or at the moments that `when`
 * names. What arrives after the screen was left, or after a newer question, changes nothing here. An action that finds
 * nothing to ask for has not failed.
 *
 *     const { isLoading, hasFailed, retry } = useLoading(fetchOne(orderUID), { when: isFocused });
 */
export function useLoading<T>(
  request: RequestAction<T> | AppThunk<Promise<Outcome<T> | undefined>>,
  { when = true, about, isOnce }: Options = {},
) {
  const dispatch = useAppDispatch();
  const [state, setState] = useState<Loading<T>>({ isLoading: when, hasFailed: false });
  const question = useRef(0);
  const isLoaded = useRef(false);

  const load = async () => {
    const number = (question.current += 1);
    setState((before) => ({ ...before, isLoading: true, hasFailed: false, refusal: undefined }));
    const outcome = await dispatch(insist(request) as RequestAction<T>).catch(() => LOST);
    if (number !== question.current) return;
    if (outcome?.isOutdated) {
      // Somebody else has asked the same later: that answer is for everybody.
      setState((before) => ({ ...before, isLoading: false }));
      return;
    }
    isLoaded.current = !outcome || didSucceed(outcome);
    const answer = isLoaded.current ? getResult<T>({ payload: outcome?.value }) : null;
    setState((before) => ({
      isLoading: false,
      hasFailed: !isLoaded.current,
      refusal: isLoaded.current ? undefined : getFirstError({ payload: outcome?.value })?.msg,
      answer: answer ?? before.answer,
    }));
  };
  const latest = useRef(load);
  useEffect(() => {
    latest.current = load;
  });
  useEffect(() => {
    if (when && !(isOnce && isLoaded.current)) void latest.current();
  }, [when, about, isOnce]);
  useEffect(
    () => () => {
      question.current = -1;
    },
    [],
  );

  const retry = useCallback(() => latest.current(), []);
  useServerReturn(() => {
    if (state.hasFailed) void retry();
  });
  return { ...state, retry };
}
