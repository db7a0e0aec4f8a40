import { createContext } from 'react';

/** Told of each letter that the user types below it. */
export const TypingContext = createContext(() => undefined as void);
