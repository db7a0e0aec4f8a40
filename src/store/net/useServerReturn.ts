import { useEffect, useEffectEvent, useRef } from 'react';

import { STATUS } from '@/core/request/netStatus';
import { useAppSelector } from '@/store/hooks';
import { getNetStatus } from '@/store/net/selectors';

/** Calls back when the server can be reached again: what failed meanwhile can be made up for. */
export function useServerReturn(goOn: () => void) {
  const isOffline = useAppSelector((state) => getNetStatus(state) === STATUS.OFFLINE);
  const wasOffline = useRef(isOffline);
  const call = useEffectEvent(goOn);
  useEffect(() => {
    if (wasOffline.current && !isOffline) call();
    wasOffline.current = isOffline;
  }, [isOffline]);
}
