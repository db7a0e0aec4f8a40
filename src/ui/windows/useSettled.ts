import { useEffect, useState } from 'react';

/** Longer than the pause between two quick taps. */
const PAUSE = 300;

/** False while the second tap of a hurried finger may still come: it was meant for what a new window now covers. */
export function useSettled(): boolean {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), PAUSE);
    return () => clearTimeout(timer);
  }, []);
  return isSettled;
}
