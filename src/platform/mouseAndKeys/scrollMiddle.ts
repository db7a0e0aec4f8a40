/**
 * On a wide window the app is a column in the middle. The wheel beside it, and the keys before anything in it was pressed,
 * move what the column shows.
 */
function findScroller(from: Element | null): Element | undefined {
  for (let one = from; one; one = one.parentElement) {
    const { overflowY } = getComputedStyle(one);
    if (/auto|scroll/.test(overflowY) && one.scrollHeight > one.clientHeight) return one;
  }
  return undefined;
}

/** Nothing where the browser itself finds what to scroll. */
const findMiddle = ({ target }: Event) =>
  findScroller(target as Element)
    ? undefined
    : findScroller(document.elementFromPoint(window.innerWidth / 2, window.innerHeight / 2));

/** Of a wheel that counts lines. */
const LINE = 16;

window.addEventListener(
  'wheel',
  (event) => {
    const { deltaY, deltaMode, ctrlKey } = event;
    // With this key it enlarges the page.
    if (!ctrlKey) findMiddle(event)?.scrollBy({ top: deltaY * (deltaMode === 1 ? LINE : 1) });
  },
  { passive: true },
);

/** How far each key goes, in heights of what is seen. */
const WAYS: Record<string, number | undefined> = {
  PageDown: 0.9,
  PageUp: -0.9,
  End: Infinity,
  Home: -Infinity,
  ArrowDown: 0.1,
  ArrowUp: -0.1,
};

window.addEventListener('keydown', (event) => {
  const way = WAYS[event.key];
  if (!way || event.defaultPrevented || (event.target as Element).matches('input, textarea')) return;
  const middle = findMiddle(event);
  if (!middle) return;
  const most = middle.scrollHeight;
  middle.scrollBy({ top: Math.max(-most, Math.min(most, way * middle.clientHeight)) });
});
