import { useCallback, useEffect, useRef, useState } from 'react';

import { getResult } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import type { Outcome, RequestAction } from '@/core/store/types';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';

type Request<T> = RequestAction<T> | AppThunk<Promise<Outcome<T> | undefined>>;

interface Options {
  /** How long a pause in typing starts the search, in milliseconds. */
  pause?: number;
  /** From how many letters on there is a search. */
  shortest?: number;
}

const NOTHING: never[] = [];

/**
 * Suggestions for what is being typed into a field. Only the answer to the text of the moment counts: one to an older
 * text, or one that comes when the field is empty again, changes nothing. Typing the same text again asks again.
 *
 *     const { suggestions, suggest } = useSuggestions((text) => fetchBanks(text), { shortest: 3 });
 */
export function useSuggestions<T>(
  ask: (text: string) => Request<T[]>,
  { pause = 300, shortest = 1 }: Options = {},
) {
  const dispatch = useAppDispatch();
  const [found, setFound] = useState<{ suggestions: T[]; isLoading: boolean }>({
    suggestions: NOTHING,
    isLoading: false,
  });
  const typed = useRef('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(ask);
  useEffect(() => {
    latest.current = ask;
  });

  const suggest = useCallback(
    (text: string) => {
      clearTimeout(timer.current);
      typed.current = text;
      if (text.trim().length < shortest) {
        setFound({ suggestions: NOTHING, isLoading: false });
        return;
      }
      setFound((before) => ({ ...before, isLoading: true }));
      timer.current = setTimeout(async () => {
        const outcome = await dispatch(insist(latest.current(text)) as RequestAction<T[]>).catch(
          () => undefined,
        );
        if (typed.current !== text) return;
        const result = getResult<T[]>({ payload: outcome?.value });
        setFound({ suggestions: Array.isArray(result) ? result : NOTHING, isLoading: false });
      }, pause);
    },
    [dispatch, pause, shortest],
  );
  /** After a choice, or when the field is left. */
  const clear = useCallback(() => suggest(''), [suggest]);
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      typed.current = '\0';
    },
    [],
  );
  return { ...found, suggest, clear };
}
