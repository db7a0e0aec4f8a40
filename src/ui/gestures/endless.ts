import { useNativeDriver } from './useNativeDriver';

/**
 * Options of an animation that goes on until it is taken away. It isn't what the user does: in a browser lists would wait
 * for its end before they draw their next rows.
 */
export const endless = { useNativeDriver, isInteraction: false };
