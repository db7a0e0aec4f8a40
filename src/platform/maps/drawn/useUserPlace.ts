import { useEffect, useState } from 'react';

import { backgroundLocation } from '../../location';
import { permissions } from '../../permissions';
import type { MapPoint } from '../types';

/** Where the device is, as long as it is asked for and the user has allowed it. */
export function useUserPlace(isWanted: boolean): MapPoint | undefined {
  const [place, setPlace] = useState<MapPoint>();
  useEffect(() => {
    if (!isWanted) return undefined;
    let isHere = true;
    const take = (position?: MapPoint) => {
      if (isHere && position) setPlace(position);
    };
    permissions
      .check('locationInUse')
      .then((status) => (status === 'granted' ? backgroundLocation.getCurrent() : undefined))
      .then(take, () => undefined);
    const stopListening = backgroundLocation.subscribe(take);
    return () => {
      isHere = false;
      stopListening();
    };
  }, [isWanted]);
  return isWanted ? place : undefined;
}
