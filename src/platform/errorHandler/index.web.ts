import type { ErrorHandler } from './index';

/** A browser reports uncaught errors as events and goes on by itself. */
export function wrapGlobalErrorHandler(handler: ErrorHandler) {
  window.addEventListener('error', (event) => handler(event.error ?? event.message, true));
  window.addEventListener('unhandledrejection', (event) => handler(event.reason, false));
}
