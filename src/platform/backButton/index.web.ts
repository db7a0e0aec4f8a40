const listeners: (() => boolean)[] = [];

/**
 * A browser's back button moves in its history, so entries are kept ahead of the page: a press lands on the page itself,
 * and is handed to the newest listener that wants it. There are several, for presses that follow quickly.
 */
const AHEAD = 3;

const findPlace = () => Number(window.history.state?.backGuard) || 0;

function guard() {
  for (let place = findPlace() + 1; place <= AHEAD; place++) {
    window.history.pushState({ backGuard: place }, '');
  }
}

function onPop() {
  const isHandled = [...listeners].reverse().some((listener) => listener());
  if (isHandled) guard();
  else window.history.go(-findPlace() - 1);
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
