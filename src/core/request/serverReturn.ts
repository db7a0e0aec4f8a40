import { createListeners } from '@/platform/createListeners';

/** The server can be reached again, or for the first time. */
export const serverReturn = createListeners();
