import { expect, test as base, type BrowserContext, type Page } from '@playwright/test';
import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { control } from '../marketplace/control';
import type { CountryName } from '../marketplace/countries/Country';
import { phoneOf, type Role } from '../marketplace/phoneOf';
import { createMarketplace } from '../marketplace/server';
import { keepOnDevice, keepSession, type Permissions } from './device';
import { listen } from './listen';
import { serveFolder } from './serveFolder';

export { control, expect };
export type { Role };
export type { Permission, Permissions } from './device';

/** One number for each role of the shop in Spain. */
export const PHONES: Record<Role, string> = {
  director: phoneOf('director'),
  manager: phoneOf('manager'),
  courier: phoneOf('courier'),
  florist: phoneOf('florist'),
  newDirector: phoneOf('newDirector'),
};

/** Another build than the usual one can be named. */
const build = process.env.APP_BUILD ?? join(dirname(__dirname), 'dist/web');

type Origins = { app: string; marketplace: string };

/** Has a page talk to the marketplace of the test, and keeps the exceptions that nobody caught in it. */
async function prepare(page: Page, { marketplace }: Origins, errors: Error[]) {
  page.on('pageerror', (error) => errors.push(error));
  await page.addInitScript((origin) => {
    (window as { __API_ORIGIN__?: string }).__API_ORIGIN__ = origin;
  }, marketplace);
}

interface Fixtures {
  errors: Error[];
  /** Opens the page of one more phone, for somebody else of the shop. */
  takeAnotherPhone: () => Promise<Page>;
  /** Opens the app once more in the same browser. */
  openTab: () => Promise<Page>;
}

/**
 * A test with the app's page, a marketplace of its own that starts anew for each test, and both addresses.
 * An exception that nobody caught in a page fails the test. With DIALECT=1 the marketplace is loosely typed in all of them.
 */
export const test = base.extend<Fixtures, { origins: Origins }>({
  origins: [
    // The runner wants to see which fixtures this one needs: none.
    // eslint-disable-next-line no-empty-pattern
    async ({}, run) => {
      if (!existsSync(join(build, 'index.html'))) throw new Error('Build the app first: npm run build');
      const log = console.log;
      console.log = () => undefined;
      const app = await listen(serveFolder(build));
      const marketplace = await listen(createMarketplace());
      await run({ app: app.origin, marketplace: marketplace.origin });
      console.log = log;
      app.stop();
      marketplace.stop();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ origins }, run) => run(origins.app),
  // eslint-disable-next-line no-empty-pattern
  errors: async ({}, run) => {
    const errors: Error[] = [];
    await run(errors);
    if (errors.length) throw errors[0];
  },
  page: async ({ page, origins, errors }, run) => {
    control({ reset: true, dialect: Boolean(process.env.DIALECT) });
    await prepare(page, origins, errors);
    await run(page);
  },
  openTab: async ({ context, origins, errors }, run) =>
    run(async () => {
      const tab = await context.newPage();
      await prepare(tab, origins, errors);
      await tab.goto('/');
      return tab;
    }),
  takeAnotherPhone: async ({ browser, origins, errors }, run) => {
    const phones: BrowserContext[] = [];
    await run(async () => {
      const phone = await browser.newContext();
      phones.push(phone);
      const page = await phone.newPage();
      await prepare(page, origins, errors);
      return page;
    });
    await Promise.all(phones.map((phone) => phone.close()));
  },
});

/** Opens the app for somebody who has been logged in before. The login screens have their own journeys. */
export async function login(page: Page, role?: Role, held?: Permissions, place?: CountryName) {
  await keepSession(page, phoneOf(role, place), held);
  await page.goto('/');
}

/** Opens the app where the onboarding has been seen and nobody is logged in. */
export async function openLoggedOut(page: Page) {
  await keepOnDevice(page, { auth: { isInitialBannerViewed: true } });
  await page.goto('/');
}

/** Starts the app anew after a login, once the phone has kept the session. */
export async function startAgain(page: Page) {
  await expect.poll(() => page.evaluate(() => localStorage.getItem('root'))).toContain('session-');
  await page.reload();
}

/**
 * Has the server go out of reach between a press and its answer, and come back.
 * `isDone` tells whether it still did what it was asked for.
 */
export async function loseAnswer(
  page: Page,
  endpoint: string,
  press: () => Promise<void>,
  { isDone = false } = {},
) {
  const count = () => control({}).requests.filter((request) => request.endpoint === endpoint).length;
  const before = count();
  control({ next: { endpoint, hold: true, drop: !isDone } });
  await press();
  await expect.poll(count).toBeGreaterThan(before);
  control({ gone: true, release: endpoint });
  await comeBackOnline(page);
}

/** Waits until the app has drawn what it just got. */
export const settle = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        requestAnimationFrame(() => requestIdleCallback(() => requestAnimationFrame(() => resolve())));
      }),
  );

/** Resolves once an answer that comes from now on has arrived and been drawn. */
export async function takeAnswer(page: Page, endpoint: string) {
  const answer = await page.waitForResponse((response) =>
    new URL(response.url()).pathname.endsWith(`/${endpoint}`),
  );
  await answer.finished();
  await settle(page);
}

/** Lets a held answer go, and waits until the app has dealt with it. */
export async function releaseAnswer(page: Page, endpoint: string) {
  const taken = takeAnswer(page, endpoint);
  control({ release: endpoint });
  await taken;
}

/** Has the user go to another tab or app and come back. */
export async function lookAway(page: Page) {
  for (const state of ['hidden', 'visible']) {
    await page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  }
}

/** A finger pulls the list down. */
export async function pullDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...heights: number[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: heights.map((y) => ({ x: 200, y })) });
  await touch('touchStart', 300);
  await touch('touchMove', 360);
  await touch('touchMove', 480);
  await touch('touchEnd');
}

/** The user comes back from another app, and the look that the screen then takes is refused. */
export async function failLook(page: Page, endpoint: string) {
  control({ next: { endpoint, refuse: { msg: 'Try again later' } } });
  await Promise.all([takeAnswer(page, endpoint), lookAway(page)]);
}

/** Another press within a second counts as a trembling finger. */
export const steadyFinger = (page: Page) => page.waitForTimeout(1000);

/** Has the server come back while the app shows that it is out of reach, and the user press until it notices. */
export async function comeBackOnline(page: Page) {
  await expect(page.getByText('No internet connection!')).toBeVisible();
  control({ gone: false });
  await pressUntilOnline(page);
}

export async function pressUntilOnline(page: Page) {
  const retry = page.getByTestId('btn_net_retry');
  // The same request again within two seconds is not sent, so one press may not be enough.
  await expect(async () => {
    // Any other answer takes the page with this button away.
    if (await retry.isVisible()) await retry.click({ timeout: 1000 });
    await expect(retry).toBeHidden({ timeout: 1000 });
  }).toPass();
}
