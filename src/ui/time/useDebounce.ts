import { useEffect, useRef, useState } from 'react';

interface Debounced<Args extends unknown[]> {
  (...args: Args): void;
  /** Forgets the call that waits. */
  cancel(): void;
}

/**
 * The same work, done once things have been quiet for so long, with the arguments of the last call. What is due when
 * the component leaves is still done, unless the component cancels it.
 */
export function useDebounce<Args extends unknown[]>(
  work: (...args: Args) => void,
  delay: number,
): Debounced<Args> {
  const latest = useRef({ work, delay });
  useEffect(() => {
    latest.current = { work, delay };
  });
  // The latest work is looked up when the time has come, never while drawing.
  // eslint-disable-next-line react-hooks/refs
  const [debounced] = useState(() => {
    let timer: ReturnType<typeof setTimeout>;
    const call = (...args: Args) => {
      clearTimeout(timer);
      timer = setTimeout(() => latest.current.work(...args), latest.current.delay);
    };
    return Object.assign(call, { cancel: () => clearTimeout(timer) });
  });
  return debounced;
}
