import { setTimeout as sleep } from 'node:timers/promises';

import type { Run } from './createRun';
import { givenTo, within, type NativeView } from './drawing/createRenderer';

/** A screen that lies under another one, or a part that isn't drawn. */
function isCovered({ kind, props, parent, tag }: NativeView) {
  if (props.display === 'none' || (kind === 'RNSScreen' && props.activityState === 0)) return true;
  if (kind !== 'RNSScreen' || parent?.kind !== 'RNSScreenStack') return false;
  return parent.children.findLast((view) => view.kind === 'RNSScreen')?.tag !== tag;
}

/** What lies over everything before it. */
const isWindow = ({ kind }: NativeView) => /ModalHostView|FullWindowOverlay/.test(kind);

function takesPresses(view: NativeView) {
  const { onResponderGrant, onClick, accessibilityState } = givenTo(view);
  const { disabled } = (accessibilityState ?? {}) as { disabled?: boolean };
  return Boolean(onResponderGrant && onClick && !disabled);
}

/** The view and those around it, from the inside out. */
const around = (view: NativeView): NativeView[] => [view, ...(view.parent ? around(view.parent) : [])];

/** What the user sees of the running app, and what their fingers do. */
export function createScreen(findRun: () => Run | undefined) {
  let presses = 0;
  const screen = {
    /** What the user can see, from the back to the front. */
    views() {
      const covered = new Set<NativeView>();
      return (findRun()?.renderer.all() ?? []).filter((view) => {
        const isHidden = isCovered(view) || (view.parent && covered.has(view.parent));
        if (isHidden) covered.add(view);
        return !isHidden;
      });
    },
    text: () =>
      screen
        .views()
        .flatMap(({ kind, props }) => (kind === 'RCTRawText' ? String(props.text) : []))
        .join(' | '),
    /** The first view of a kind that a package brings. */
    view(kind: string) {
      const found = screen.views().find((view) => view.kind.endsWith(kind));
      if (!found) throw new Error(`There is no ${kind}`);
      return found;
    },
    send: (view: NativeView, name: string, event?: object) => findRun()?.renderer.send(view, name, event),
    /** What a finger on a view touches: that view, one inside it, or the nearest around it that takes presses. */
    findPressable(view: NativeView) {
      const outer = around(view);
      const window = screen.views().findLast(isWindow);
      const isOutOfReach = window && !outer.includes(window);
      if (isOutOfReach || outer.some(({ props }) => props.pointerEvents === 'none')) return undefined;
      return [...within(view), ...outer].find(takesPresses);
    },
    /** Tells whether anything took the press. */
    async press(view?: NativeView) {
      const target = view && screen.findPressable(view);
      if (!target) return false;
      // Each on a place of its own: two at one place are a double tap.
      const place = (presses++ % 7) * 50;
      const touch = {
        identifier: 1,
        target: target.tag,
        pageX: place,
        pageY: 5,
        locationX: place,
        locationY: 5,
      };
      const at = () => ({ ...touch, timestamp: performance.now() });
      screen.send(target, 'topTouchStart', { ...at(), touches: [at()], changedTouches: [at()] });
      await sleep(5);
      screen.send(target, 'topTouchEnd', { ...at(), touches: [], changedTouches: [at()] });
      return true;
    },
    type(field: NativeView, text: string) {
      screen.send(field, 'topFocus');
      screen.send(field, 'topChange', { text, eventCount: ++presses });
    },
  };
  return screen;
}
