const listeners: (() => boolean)[] = [];

/**
 * A browser's back button moves in its history, so one entry is kept ahead of the page: a press lands on the page
 * itself, and is handed to the newest listener that wants it.
 */
const GUARD = { isBackGuard: true };

function guard() {
  if (!window.history.state?.isBackGuard) window.history.pushState(GUARD, '');
}

function onPop() {
  const isHandled = [...listeners].reverse().some((listener) => listener());
  if (isHandled) guard();
  else window.history.back();
}

export function onBackButton(listener: () => boolean): () => void {
  if (listeners.length === 0) {
    guard();
    window.addEventListener('popstate', onPop);
  }
  listeners.push(listener);
  return () => {
    const index = listeners.indexOf(listener);
    if (index >= 0) listeners.splice(index, 1);
    if (listeners.length === 0) window.removeEventListener('popstate', onPop);
  };
}

export const isBackButtonLeftToApp = true;
