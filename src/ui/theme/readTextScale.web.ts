/** A browser knows no limit. */
export const MAX_TEXT_SCALE = undefined;

const ASKED = 12;

/** A browser tells nobody by how much its settings enlarge texts: one is measured. */
export function readTextScale() {
  const probe = document.createElement('span');
  probe.textContent = 'x';
  probe.style.cssText = `position:absolute;font-size:${ASKED}px;line-height:1`;
  document.body.append(probe);
  const { height } = probe.getBoundingClientRect();
  probe.remove();
  return Math.max(1, height / ASKED);
}
