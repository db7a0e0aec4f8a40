/** A browser knows no limit. */
export const MAX_TEXT_SCALE = undefined;

const ASKED = 12;

/**
 * A browser tells nobody by how much its settings enlarge texts: one is measured. In the app's own font, since a start
 * would wait for another one.
 */
export function readTextScale(fontFamily: string) {
  const probe = document.createElement('span');
  probe.textContent = 'x';
  probe.style.cssText = `position:absolute;font:${ASKED}px/1 ${fontFamily}`;
  document.body.append(probe);
  const { height } = probe.getBoundingClientRect();
  probe.remove();
  return Math.max(1, height / ASKED);
}
