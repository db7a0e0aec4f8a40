import { setTimeout as sleep } from 'node:timers/promises';

import type { OpenWith, RouteName } from '@/core/navigation/routes';
import type { NavigationService } from '@/core/navigation/NavigationService';

import { createRun, type Run } from './createRun';
import { createDevice, type Platform } from './Device';
import { createScreen } from './createScreen';
import type { Call } from './native/createModules';

/** Notices of the toolkit about what the app means to do. */
const KNOWN = /Non-serializable values were found in the navigation state/;

const NAVIGATION = 'src/core/navigation/NavigationService.ts';

/** A phone with the app, on which everything has been allowed. */
export function createPhone(platform: Platform, origin: string) {
  const device = createDevice(platform);
  const calls: Call[] = [];
  const complaints: string[] = [];
  let run: Run | undefined;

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
    ...createScreen(() => run),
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
