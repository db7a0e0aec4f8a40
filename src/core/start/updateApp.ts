import { openStorePage } from '@/core/start/openStorePage';

/** Leads to the newer version of the app. */
export const updateApp = () => void openStorePage();
