import { useCallback, useEffect, useRef } from 'react';

/** Tells, at any later time, whether the component that calls this is still there. */
export function useIsOpen(): () => boolean {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useCallback(() => isMounted.current, []);
}
