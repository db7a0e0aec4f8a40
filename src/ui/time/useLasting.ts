import { useEffect, useState } from 'react';

/** Whether something has been so for a while. What passes sooner is never told. */
export function useLasting(isSo: boolean, time: number) {
  const [hasLasted, setLasted] = useState(false);
  useEffect(() => {
    if (!isSo) return;
    const timer = setTimeout(() => setLasted(true), time);
    return () => {
      clearTimeout(timer);
      setLasted(false);
    };
  }, [isSo, time]);
  return isSo && hasLasted;
}
