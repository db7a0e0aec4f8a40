import { useEffect, useEffectEvent, useState } from 'react';

import { shownScreen } from '@/platform/shownScreen';

/** For a window that lies over all screens: tells when the one on which it was opened is no longer shown. */
export function useLeftScreen(onLeft: () => void) {
  const [own] = useState(shownScreen.get);
  const leave = useEffectEvent(() => {
    if (shownScreen.get() !== own) onLeft();
  });
  useEffect(() => shownScreen.subscribe(() => leave()), []);
}
