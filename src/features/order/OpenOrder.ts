import { createContext } from 'react';

/** Asks whether the order that a part belongs to is still the one on screen. */
export const OpenOrder = createContext<() => boolean>(() => true);
