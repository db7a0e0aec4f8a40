import { setStringAsync } from 'expo-clipboard';
import { useState } from 'react';

import { useTimer } from '../time/useTimer';

const SHOWN = 1500;

/** Copies a text, and says for a moment that it has. Presses within that moment copy nothing again. */
export function useCopy() {
  const timer = useTimer('clipboardTimer');
  const [isCopied, setCopied] = useState(false);
  const copy = async (text: string) => {
    if (isCopied) return;
    // Some browsers refuse: then nothing was copied, and nothing says so.
    if (!(await setStringAsync(text).catch(() => false))) return;
    setCopied(true);
    timer.startTimeout(SHOWN, () => setCopied(false));
  };
  return { isCopied, copy };
}
