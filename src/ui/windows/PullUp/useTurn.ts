import { useLayoutEffect, useSyncExternalStore } from 'react';

import { createListeners } from '@/platform/createListeners';

/** The ids of the sheets that want to be drawn, the earliest first; copies of one sheet share its turn. */
const waiting: string[] = [];
const { tell, subscribe } = createListeners();

/** One sheet at a time: iOS never shows a second modal that opens while another one is up. */
export function useTurn(id: string, isWanted: boolean) {
  useLayoutEffect(() => {
    if (!isWanted) return undefined;
    waiting.push(id);
    tell();
    return () => {
      waiting.splice(waiting.indexOf(id), 1);
      tell();
    };
  }, [id, isWanted]);
  const isFirst = () => waiting[0] === id;
  return useSyncExternalStore(subscribe, isFirst, isFirst) && isWanted;
}
