import { useEffect, useState } from 'react';

import { appStart } from '@/core/start/appStart';

type Parts = typeof import('@/app/laterParts');

const PAUSE = 2000;

let parts: Parts | undefined;
let arrival: Promise<void> | undefined;

/** Brings the parts, however often the connection fails. */
const bring = (): Promise<void> =>
  (arrival ??= import('@/app/laterParts').then(
    (loaded) => {
      parts = loaded;
    },
    async () => {
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
      arrival = undefined;
      return bring();
    },
  ));

const whenDue = new Promise<void>((resolve) => appStart.after(() => resolve(bring())));

/** The parts of the app that come after the start, once they are there. A user who waits for one has them at once. */
export function useLaterParts({ isWaitedFor = false } = {}): Parts | undefined {
  const [isHere, setHere] = useState(Boolean(parts));
  useEffect(() => {
    if (isHere) return;
    let isGone = false;
    (isWaitedFor ? bring() : whenDue).then(() => {
      if (!isGone) setHere(true);
    });
    return () => {
      isGone = true;
    };
  }, [isHere, isWaitedFor]);
  return isHere ? parts : undefined;
}
