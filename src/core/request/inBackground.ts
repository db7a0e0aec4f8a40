import { throughRequests } from '@/core/request/throughRequests';

/** The same request as one that nobody asked for: it fails by itself, without sending the whole app offline. */
export const inBackground = <R>(request: R): R =>
  throughRequests(request, (action) => ({ ...action, payload: { ...action.payload!, isBackground: true } }));
