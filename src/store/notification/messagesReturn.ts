import { createListeners } from '@/platform/createListeners';

/** The server has learnt late how to reach this device: until now no message told of what has changed. */
export const messagesReturn = createListeners();
