/**
 * The wheel of a mouse turns only up and down: tabs, filters and cards that go on beyond the edge are dragged there, as by
 * a finger. Pages of pictures have their dots.
 */
const findStrip = (from: Element | null): Element | undefined => {
  for (let one = from; one; one = one.parentElement) {
    const { overflowX, scrollSnapType } = getComputedStyle(one);
    const canMove = overflowX === 'auto' && one.scrollWidth > one.clientWidth;
    if (canMove) return scrollSnapType === 'none' ? one : undefined;
  }
  return undefined;
};

/** A hand that trembles during a click moves less. */
const TREMBLE = 5;

let drag: { strip: Element; x: number; left: number; isMoved: boolean } | undefined;

window.addEventListener('pointerdown', ({ target, pointerType, button, clientX: x }) => {
  const strip = pointerType === 'mouse' && button === 0 ? findStrip(target as Element) : undefined;
  drag = strip && { strip, x, left: strip.scrollLeft, isMoved: false };
});
window.addEventListener('pointermove', ({ buttons, clientX }) => {
  if (!drag || buttons === 0) return;
  const way = clientX - drag.x;
  drag.isMoved ||= Math.abs(way) > TREMBLE;
  if (drag.isMoved) drag.strip.scrollLeft = drag.left - way;
});
// The browser itself would drag a picture away, or mark the text.
for (const event of ['dragstart', 'selectstart']) {
  window.addEventListener(event, (start) => drag && start.preventDefault());
}
window.addEventListener(
  'click',
  (click) => {
    // A key presses without a place, and long after the mouse was let go elsewhere.
    if (drag?.isMoved && click.detail > 0) {
      click.stopPropagation();
      click.preventDefault();
    }
    drag = undefined;
  },
  { capture: true },
);
