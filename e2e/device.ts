import type { Page } from '@playwright/test';

import { findUserByPhone, tokenOf } from '../marketplace/state/users';

/** Puts what the app keeps on the device in place, as an earlier run would have left it. */
export async function keepOnDevice(page: Page, slices: Record<string, unknown>) {
  const texts = Object.entries(slices).map(([name, slice]) => [name, JSON.stringify(slice)]);
  const item = JSON.stringify({
    ...Object.fromEntries(texts),
    _persist: JSON.stringify({ version: -1, rehydrated: true }),
  });
  await page.addInitScript((text) => {
    if (!localStorage.getItem('root')) localStorage.setItem('root', text);
  }, item);
}

export type Permission = 'notifications' | 'locationAlways';
export type Permissions = Partial<Record<Permission, 'granted' | 'denied' | 'blocked'>>;

/** Nothing left to ask for, so no sheet lies over the orders. */
const ALL_GRANTED: Permissions = { notifications: 'granted', locationAlways: 'granted' };

/** Leaves the session of the user with that number on the device. */
export async function keepSession(page: Page, phone: string, held = ALL_GRANTED) {
  const user = findUserByPhone(phone);
  if (!user) throw new Error(`Nobody has the number ${phone}`);
  const isReachable = held.notifications === 'granted';
  await keepOnDevice(page, {
    auth: { id: user.id, token: tokenOf(user), isInitialBannerViewed: true },
    // The marketplace has heard of it at an earlier start.
    ...(isReachable && {
      permissions: { notif: { lastCheck: null, reportedStatus: 2, bannerShowed: true } },
    }),
  });
  await keepPermissions(page, held);
}

export async function keepPermissions(page: Page, held = ALL_GRANTED) {
  await page.addInitScript((text) => {
    if (!localStorage.getItem('device.permissions')) localStorage.setItem('device.permissions', text);
  }, JSON.stringify(held));
}
