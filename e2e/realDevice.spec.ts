/*
 * Checks that a courier's place comes from the browser's own geolocation, and that losing and
 * regaining the permission stops and resumes it. The flag for the real device, and a position
 * where one is given, have to be set before the login.
 */
import type { Page } from '@playwright/test';

import { control, expect, login, lookAway, test } from './journey';

/** Has the page use what its browser really has, as a build for the real marketplace does. */
async function useRealDevice(page: Page) {
  // Runs before the page's own scripts, so the app finds the flag when it starts.
  await page.addInitScript(() => {
    (window as { __REAL_DEVICE__?: boolean }).__REAL_DEVICE__ = true;
  });
}

const placesTold = () =>
  control({})
    .requests.filter(({ endpoint }) => endpoint === 'manager/saveLocation/')
    .map(({ body }) => body);

test('a courier’s place is the browser’s own', async ({ page, context }) => {
  await useRealDevice(page);
  await context.setGeolocation({ latitude: 52.52, longitude: 13.405 });
  await context.grantPermissions(['geolocation']);
  await login(page, 'courier');
  await expect.poll(placesTold).toContainEqual({ lat: '52.52', lng: '13.405' });
  // The reports keep two seconds between them.
  await page.waitForTimeout(2100);
  await context.setGeolocation({ latitude: 52.54, longitude: 13.405 });
  await expect.poll(placesTold).toContainEqual({ lat: '52.54', lng: '13.405' });
});

test('a courier is followed again once the browser may tell the place again', async ({ page, context }) => {
  await useRealDevice(page);
  await context.setGeolocation({ latitude: 52.52, longitude: 13.405 });
  await context.grantPermissions(['geolocation']);
  await login(page, 'courier');
  await expect.poll(placesTold).toHaveLength(1);
  // Reads the permission from the app's stored state. `[^}]*` keeps the match within one object,
  // so a "granted" elsewhere doesn't count.
  const isGranted = () => page.evaluate(() => /geo[^}]*granted/.test(localStorage.getItem('root') ?? ''));
  await context.clearPermissions();
  await lookAway(page);
  await expect.poll(isGranted).toBe(false);
  await context.grantPermissions(['geolocation']);
  await lookAway(page);
  await expect.poll(isGranted).toBe(true);
  await page.waitForTimeout(2100);
  await context.setGeolocation({ latitude: 52.54, longitude: 13.405 });
  await expect.poll(placesTold).toContainEqual({ lat: '52.54', lng: '13.405' });
});

test('without a permission nothing is made up', async ({ page }) => {
  await useRealDevice(page);
  await login(page, 'courier');
  await expect(page.getByText('Access to location services')).toBeVisible();
  // Checked once the app has asked for access, so the start is over.
  expect(placesTold()).toEqual([]);
});
