export type ErrorHandler = (error: unknown, isFatal?: boolean) => void;

interface ErrorUtilsLike {
  getGlobalHandler(): ErrorHandler | undefined;
  setGlobalHandler(handler: ErrorHandler): void;
}

/** Puts a handler before the one that the system holds, which still gets every error. */
export function wrapGlobalErrorHandler(handler: ErrorHandler) {
  const utils = (globalThis as { ErrorUtils?: ErrorUtilsLike }).ErrorUtils;
  if (!utils) return;
  const previous = utils.getGlobalHandler();
  utils.setGlobalHandler((...args: Parameters<ErrorHandler>) => {
    handler(...args);
    previous?.(...args);
  });
}
