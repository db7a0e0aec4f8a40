import { startTransition, useEffect, useState, type ReactNode } from 'react';

import { appStart } from '@/core/start/appStart';

/** Draws what the first screen can do without once that one stands. */
export function AfterStart({ children }: { children: ReactNode }) {
  const [isDue, setDue] = useState(appStart.isOver);
  useEffect(() => {
    if (isDue) return;
    let isGone = false;
    appStart.after(() => !isGone && startTransition(() => setDue(true)));
    return () => {
      isGone = true;
    };
  }, [isDue]);
  return isDue && children;
}
