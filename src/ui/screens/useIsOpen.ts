import { useCallback, useEffect, useRef } from 'react';

/** Whether the screen is still in its stack, asked when an answer arrives: what the user has left gets no dialogs. */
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
