import { useCallback, useEffect, useRef, useState } from 'react';

import { didSucceed, getFirstError, getResult } from '@/core/request/envelope';
import { inBackground } from '@/core/request/inBackground';
import { insist } from '@/core/request/insist';
import type { Outcome, RequestAction } from '@/core/store/types';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useRenewal } from '@/store/useRenewal';

interface Options {
  /** Loads as soon as this is true, and again whenever it becomes true anew. */
  when?: boolean;
  /** Loads anew when this changes: what the request is about. */
  about?: string | number;
  /** What has come is never loaded again. */
  isOnce?: boolean;
}

/** Why something is loaded: a renewal is one that nobody has asked for. */
type Cause = 'opening' | 'press' | 'renewal';

const LOST: Outcome<never> = { action: { type: '' } };

interface Loading<T> {
  isLoading: boolean;
  /** It has come once, and stays known whatever becomes of later looks. */
  isLoaded: boolean;
  /** Known until the next try, which comes by itself soon. */
  hasFailed: boolean;
  /** Why, when the server has said so. */
  refusal?: string;
  /** What the last success brought, for screens that keep it to themselves. */
  answer?: T;
}

/**
 * Loads something for a screen, however soon after the last time: when the screen opens, or at the moments that `when`
 * names. What is shown is renewed in its place, without a sign of it, when one comes back to it, after an outage and after
 * a failure. What arrives after the screen was left, or after a newer question, changes nothing here. An action that
 * finds nothing to ask for has not failed.
 *
 *     const { isLoading, hasFailed, retry } = useLoading(fetchOne(orderUID));
 */
export function useLoading<T>(
  request: RequestAction<T> | AppThunk<Promise<Outcome<T> | undefined>>,
  { when = true, about, isOnce }: Options = {},
) {
  const dispatch = useAppDispatch();
  const [state, setState] = useState<Loading<T>>({ isLoading: when, isLoaded: false, hasFailed: false });
  const question = useRef(0);
  /** What the last success was about. */
  const loaded = useRef<{ about?: string | number }>(undefined);

  const load = async (cause: Cause) => {
    if (loaded.current?.about !== about) loaded.current = undefined;
    const isLoaded = loaded.current !== undefined;
    const isKnown = isOnce && isLoaded;
    const isRenewal = cause === 'renewal';
    if (cause === 'opening' && isKnown) return;
    if (isRenewal && !state.hasFailed && (!when || isKnown)) return;

    const number = (question.current += 1);
    if (!isRenewal) {
      setState((before) => ({ ...before, isLoading: true, isLoaded, hasFailed: false, refusal: undefined }));
    }
    const asked = insist(isRenewal ? inBackground(request) : request);
    const outcome = await dispatch(asked as RequestAction<T>).catch(() => LOST);
    if (number !== question.current) return;
    if (outcome?.isOutdated) {
      // Somebody else has asked the same later: that answer is for everybody.
      setState((before) => ({ ...before, isLoading: false, isLoaded: before.isLoaded || !before.hasFailed }));
      return;
    }
    const hasCome = !outcome || didSucceed(outcome);
    if (hasCome) loaded.current = { about };
    const answer = hasCome ? getResult<T>({ payload: outcome?.value }) : null;
    setState((before) => ({
      isLoading: false,
      isLoaded: hasCome || before.isLoaded,
      hasFailed: !hasCome,
      refusal: hasCome ? undefined : getFirstError({ payload: outcome?.value })?.msg,
      answer: answer ?? before.answer,
    }));
  };
  const latest = useRef(load);
  useEffect(() => {
    latest.current = load;
  });
  useEffect(() => {
    if (when) void latest.current('opening');
  }, [when, about, isOnce]);
  useEffect(
    () => () => {
      question.current = -1;
    },
    [],
  );

  const retry = useCallback(() => latest.current('press'), []);
  useRenewal(() => void latest.current('renewal'), state.hasFailed && state.refusal === undefined);
  return { ...state, retry };
}
