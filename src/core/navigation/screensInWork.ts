import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

const begun = new Map<string, number>();

/** The screens on which the user has begun something that would be lost with them, by the keys of their routes. */
export const screensInWork = { has: (key = '') => begun.has(key) };

/** Marks the screen around the caller. */
export function useInWork(isInWork: boolean) {
  const key = use(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!isInWork || !key) return undefined;
    begun.set(key, (begun.get(key) ?? 0) + 1);
    return () => {
      const left = begun.get(key)! - 1;
      if (left) begun.set(key, left);
      else begun.delete(key);
    };
  }, [isInWork, key]);
}
