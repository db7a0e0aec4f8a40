import { setTimeout as sleep } from 'node:timers/promises';

import type { OpenWith, RouteName } from '@/core/navigation/routes';
import type { NavigationService } from '@/core/navigation/NavigationService';

import { createRun, type Run } from './createRun';
import { createDevice, type Platform } from './Device';
import { givenTo, within, type NativeView } from './drawing/createRenderer';
import type { Call } from './native/createModules';

/** Notices of the toolkit about what the app means to do. */
const KNOWN = /Non-serializable values were found in the navigation state/;

const NAVIGATION = 'src/core/navigation/NavigationService.ts';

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

/** A phone with the app, on which everything has been allowed. */
export function createPhone(platform: Platform, origin: string) {
  const device = createDevice(platform);
  const calls: Call[] = [];
  const complaints: string[] = [];
  let run: Run | undefined;
  let presses = 0;

  function complain(text: string) {
    if (!KNOWN.test(text)) complaints.push(text.slice(0, 1500));
  }
  function current() {
    if (!run) throw new Error('The app is not running');
    return run;
  }
  const navigation = () =>
    phone.need<{ NavigationService: typeof NavigationService }>(NAVIGATION).NavigationService;

  const phone = {
    device,
    calls,
    /** What went wrong without stopping anything, and what a phone would make nothing of. */
    complaints,
    complain,
    /** The system ends the app. */
    end() {
      run?.stop();
      run = undefined;
    },
    /** Starts the app without a screen, as the system does to hand it something. */
    wake() {
      phone.end();
      run = createRun({ device, origin, calls, complain });
    },
    /** Starts the app as a press on its icon does. */
    start() {
      phone.wake();
      current().show();
    },
    /** A module of the running app or of a package, by its path from the root of the repository. */
    need: <T>(path: string) => current().need<T>(path),
    /** Puts another app before this one, or takes it away. */
    setInFront(isInFront: boolean) {
      current().emit('appStateDidChange', { app_state: isInFront ? 'active' : 'background' });
    },
    pressBack: () => current().emit('hardwareBackPress'),
    /** The user taps a notice from the server, wherever the app is. */
    tapNotice(data: object) {
      const isIos = platform === 'ios';
      const trigger = isIos ? { type: 'push', payload: data } : { type: 'push', channelId: null };
      const content = { title: '', body: '', data: isIos ? {} : data };
      device.tapped = {
        actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
        notification: { date: Date.now(), request: { identifier: `notice-${Date.now()}`, content, trigger } },
      };
      run?.emitFrom('ExpoNotificationsEmitter', 'onDidReceiveNotificationResponse', device.tapped);
    },
    /** The system hands over a position. */
    tellPosition(latitude: number, longitude: number) {
      current().emitFrom('ExpoTaskManager', 'TaskManager.executeTask', {
        data: { locations: [{ coords: { latitude, longitude }, timestamp: Date.now() }] },
        error: null,
        executionInfo: { eventId: 'x', taskName: 'position' },
      });
    },

    /** What the user can see, from the back to the front. */
    views() {
      const covered = new Set<NativeView>();
      return (run?.renderer.all() ?? []).filter((view) => {
        const isHidden = isCovered(view) || (view.parent && covered.has(view.parent));
        if (isHidden) covered.add(view);
        return !isHidden;
      });
    },
    text: () =>
      phone
        .views()
        .flatMap(({ kind, props }) => (kind === 'RCTRawText' ? String(props.text) : []))
        .join(' | '),
    /** The first view of a kind that a package brings. */
    view(kind: string) {
      const found = phone.views().find((view) => view.kind.endsWith(kind));
      if (!found) throw new Error(`There is no ${kind}`);
      return found;
    },
    send: (view: NativeView, name: string, event?: object) => current().renderer.send(view, name, event),
    /** What a finger on a view touches: that view, one inside it, or the nearest around it that takes presses. */
    findPressable(view: NativeView) {
      const outer = around(view);
      const window = phone.views().findLast(isWindow);
      const isOutOfReach = window && !outer.includes(window);
      if (isOutOfReach || outer.some(({ props }) => props.pointerEvents === 'none')) return undefined;
      return [...within(view), ...outer].find(takesPresses);
    },
    /** Tells whether anything took the press. */
    async press(view?: NativeView) {
      const target = view && phone.findPressable(view);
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
      phone.send(target, 'topTouchStart', { ...at(), touches: [at()], changedTouches: [at()] });
      await sleep(5);
      phone.send(target, 'topTouchEnd', { ...at(), touches: [], changedTouches: [at()] });
      return true;
    },
    type(field: NativeView, text: string) {
      phone.send(field, 'topFocus');
      phone.send(field, 'topChange', { text, eventCount: ++presses });
    },
    /** Opens a route by name, and waits for what it loads. */
    async open<Name extends RouteName>(name: Name, ...params: OpenWith<Name>) {
      navigation().navigate(name, ...(params.map(current().hand) as OpenWith<Name>));
      await phone.rest();
    },
    route: () => navigation().getCurrentRouteNameOfHighlevelRouter(),
    /** Waits until nothing has been on its way for a moment. */
    async rest() {
      for (let quiet = 0; quiet < 4;) {
        await sleep(25);
        quiet = current().isBusy() ? 0 : quiet + 1;
      }
    },
  };
  return phone;
}

export type Phone = ReturnType<typeof createPhone>;
