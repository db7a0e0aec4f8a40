import { useState } from 'react';

import { copyText } from '@/platform/clipboard';

import { useTimer } from '../time/useTimer';

interface Options {
  /** How long it says so, in milliseconds. */
  shown?: number;
  /** A press within that time copies again. */
  isRepeatable?: boolean;
}

/** Copies a text, and says for a moment that it has. */
export function useCopy({ shown = 1500, isRepeatable = false }: Options = {}) {
  const timer = useTimer('clipboardTimer');
  const [isCopied, setCopied] = useState(false);
  const copy = async (text: string) => {
    if (isCopied && !isRepeatable) return;
    // Some browsers refuse: then nothing was copied, and nothing says so.
    if (!(await copyText(text).catch(() => false))) return;
    setCopied(true);
    timer.startTimeout(shown, () => setCopied(false));
  };
  return { isCopied, copy };
}
