import { createContext } from 'react';

/**
 * Whether the order on screen is being read, and may be about to change: its buttons wait for that. What the app reads by
 * itself is no reason to wait.
 */
export const OrderLoading = createContext(false);
