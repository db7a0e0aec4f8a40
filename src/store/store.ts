import { createAppStore } from '@/store/createAppStore';
import { sliceReducers } from '@/store/sliceReducers';

/** The single store of the app. */
export const store = createAppStore(sliceReducers);
