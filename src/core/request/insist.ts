import { throughRequests } from '@/core/request/throughRequests';

/**
 * The same request, sent also right after an equal one. The pipeline takes that for a second tap; here somebody asks
 * again because the first one failed.
 */
export const insist = <R>(request: R): R =>
  throughRequests(request, (action) => ({
    ...action,
    payload: { ...action.payload!, allowMultiple: true },
  }));
