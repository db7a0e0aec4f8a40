import { StatusBar } from 'react-native';

import { device } from '@/platform/device';
import type { DeviceInfo } from '@/platform/device/types';

/** Since this API level some makers' Android reports a closed keyboard as a low one that is shown. */
export const ANDROID_BROKEN_KEYBOARD_EVENTS_VERSION = 35;

const MAKERS = ['google', 'honor'];
const USUAL_STATUS_BAR = 24;
const LOWEST_KEYBOARD = 300;

type Phone = Pick<DeviceInfo, 'platform' | 'apiLevel' | 'brand' | 'manufacturer'>;

export const hasKeyboardQuirk = (phone: Phone, statusBarHeight: number) =>
  phone.platform === 'android' &&
  phone.apiLevel >= ANDROID_BROKEN_KEYBOARD_EVENTS_VERSION &&
  [phone.brand, phone.manufacturer].some((maker) => MAKERS.includes(maker.toLowerCase())) &&
  statusBarHeight > USUAL_STATUS_BAR;

export const SHOULD_USE_ANDROID_BROKEN_KEYBOARD_CRUTCH = hasKeyboardQuirk(
  device,
  StatusBar.currentHeight ?? 0,
);

/** Whether a keyboard that was reported as shown, with this height, really is. */
export const isKeyboardReallyShown = (height: number) =>
  !(SHOULD_USE_ANDROID_BROKEN_KEYBOARD_CRUTCH && height < LOWEST_KEYBOARD);
