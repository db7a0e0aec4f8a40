import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls back when the value has changed, never for the first one. */
export function useChange<T>(value: T, onChange: (previous: T) => void) {
  const last = useRef(value);
  const call = useEffectEvent(onChange);
  useEffect(() => {
    const previous = last.current;
    last.current = value;
    if (previous !== value) call(previous);
  }, [value]);
}
