import { useCallback, useEffect, useState } from 'react';

import { timers } from '@/core/time/timers';

const TIMER = 'resend';
const WAIT = 59;

/** Counts down to the moment when another code may be asked for. */
export function useResendTimer() {
  const [{ secLeft, showResend }, setState] = useState({ secLeft: WAIT, showResend: false });

  // A new start doesn't reset the seconds: its first tick turns the spent 0 into a full minute.
  const restart = useCallback(() => {
    timers.startInterval(TIMER, 1000, () =>
      setState((state) => ({
        secLeft: state.secLeft > 0 ? state.secLeft - 1 : WAIT,
        showResend: state.secLeft === 1,
      })),
    );
  }, []);

  useEffect(() => {
    restart();
    return () => timers.clear(TIMER);
  }, [restart]);

  useEffect(() => {
    if (showResend) timers.clear(TIMER);
  }, [showResend]);

  return { secLeft, showResend, restart };
}
