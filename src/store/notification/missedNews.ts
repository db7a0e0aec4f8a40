import { createListeners } from '@/platform/createListeners';

/** More has changed than messages have told: what is on screen has to be read again. */
export const missedNews = createListeners();
