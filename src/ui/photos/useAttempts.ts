import { useEffect, useState } from 'react';

/** A line that comes back within a minute brings the picture with it; one that the server lacks is left alone then. */
const PAUSES = [3_000, 10_000, 40_000];

/** Has a picture that got lost on its way asked for again, with a longer pause each time. */
export function useAttempts(uri: string) {
  const [lost, setLost] = useState<{ uri: string; times: number }>();
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    if (lost?.uri !== uri || lost.times > PAUSES.length) return;
    const timer = setTimeout(() => setAttempt((before) => before + 1), PAUSES[lost.times - 1]);
    return () => clearTimeout(timer);
  }, [lost, uri]);
  const fail = () => setLost((before) => ({ uri, times: before?.uri === uri ? before.times + 1 : 1 }));
  return { attempt, fail };
}
