import { shownScreen } from '../shownScreen';

/** Where a key was pressed last on each screen: whoever comes back to it goes on from there, not from its beginning. */
const places = new Map<string, HTMLElement>();

function keep({ target }: KeyboardEvent) {
  const screen = shownScreen.get();
  const place = target as HTMLElement;
  // A field would bring up a phone's keyboard.
  if (screen && !place.matches('body, input, textarea')) places.set(screen, place);
}
// Before the key opens another screen.
window.addEventListener('keydown', keep, { capture: true });

shownScreen.subscribe(() =>
  // The screen below takes the focus only once it is uncovered.
  requestAnimationFrame(() => {
    for (const [screen, place] of places) if (!place.isConnected) places.delete(screen);
    if (document.activeElement !== document.body) return;
    places.get(shownScreen.get() ?? '')?.focus({ preventScroll: true });
  }),
);
