import { useEffect, useEffectEvent } from 'react';

import { onBackButton } from '@/platform/backButton';

/**
 * What the back button does to an open window. A phone tells its modals by itself; a browser only tells its own
 * listeners.
 */
export function useBackButton(leave: () => void, isOpen = true) {
  const onBack = useEffectEvent(leave);
  useEffect(() => {
    if (!isOpen) return undefined;
    return onBackButton(() => {
      onBack();
      return true;
    });
  }, [isOpen]);
}
