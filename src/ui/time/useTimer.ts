import { useEffect, useId, useMemo } from 'react';

import { timers } from '@/core/time/timers';

interface OwnTimer {
  /** Starts over when it runs already. */
  startTimeout(delay: number, work: () => void): void;
  startInterval(period: number, work: () => void): void;
  clear(): void;
  exists(): boolean;
}

/**
 * A named timer that belongs to the component: two components that use one name don't stop each other, and the timer
 * ends with its owner.
 */
export function useTimer(name: string): OwnTimer {
  const id = useId();
  const timer = useMemo(() => {
    const own = `${name}${id}`;
    return {
      startTimeout: (delay: number, work: () => void) => timers.startTimeout(own, delay, work),
      startInterval: (period: number, work: () => void) => timers.startInterval(own, period, work),
      clear: () => timers.clear(own),
      exists: () => timers.exists(own),
    };
  }, [name, id]);
  useEffect(() => timer.clear, [timer]);
  return timer;
}
