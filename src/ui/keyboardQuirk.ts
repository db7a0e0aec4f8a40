import { StatusBar } from 'react-native';

import { device } from '@/platform/device';

/** Since this API level some makers' Android reports a closed keyboard as a low one that is shown. */
export const ANDROID_BROKEN_KEYBOARD_EVENTS_VERSION = 35;

const MAKERS = ['google', 'honor'];
const USUAL_STATUS_BAR = 24;
const LOWEST_KEYBOARD = 300;

export const SHOULD_USE_ANDROID_BROKEN_KEYBOARD_CRUTCH =
  device.platform === 'android' &&
  device.apiLevel >= ANDROID_BROKEN_KEYBOARD_EVENTS_VERSION &&
  [device.brand, device.manufacturer].some((maker) => MAKERS.includes(maker.toLowerCase())) &&
  (StatusBar.currentHeight ?? 0) > USUAL_STATUS_BAR;

/** Whether a keyboard that was reported as shown, with this height, really is. */
export const isKeyboardReallyShown = (height: number) =>
  !(SHOULD_USE_ANDROID_BROKEN_KEYBOARD_CRUTCH && height < LOWEST_KEYBOARD);
