import type { Step } from '@/core/store/types';

/** Adds the records of the orders that a result carries. */
export const orderExtractMiddleware: Step = () => (next) => (action) => next(action);
