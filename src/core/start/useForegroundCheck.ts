import { useEffect } from 'react';
import { AppState } from 'react-native';

/** Runs a check at once and whenever the app comes back to the front. The check has to stay the same function. */
export function useForegroundCheck(check: () => void) {
  useEffect(() => {
    let last = AppState.currentState;
    const subscription = AppState.addEventListener('change', (next) => {
      if (/inactive|background/.test(last) && next === 'active') check();
      last = next;
    });
    check();
    return () => subscription.remove();
  }, [check]);
}
