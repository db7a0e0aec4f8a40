import type { Page } from '@playwright/test';
import { join } from 'node:path';

import { keepSession } from '../../e2e/device';
import { listen } from '../../e2e/listen';
import { serveFolder } from '../../e2e/serveFolder';
import { phoneOf } from '../../marketplace/phoneOf';
import { createMarketplace } from '../../marketplace/server';
import { comparePages, type Conditions } from './lib/comparePages';
import { recordRequests } from './lib/recordRequests';

const dist = join(__dirname, '../../dist');

/** What the app asks for on its way to the orders. */
const ENDPOINTS = ['setting/init/', 'manager/checkAccess/', 'api2/order/?'];

const SLOW = { slowdown: 4 };
const CONDITIONS: [string, Conditions][] = [
  ['on this machine', {}],
  ['with a processor four times slower', SLOW],
  ['the same, with 150 ms a round trip and 8 Mbit/s', { ...SLOW, network: { roundTrip: 150, megabits: 8 } }],
];

const report = (name: string, time: number, yardstick: number, what: string) =>
  console.log(
    `${name}: ${(time / yardstick).toFixed(2)} times ${what} (${time.toFixed(0)} ms, ${yardstick.toFixed(0)} ms)`,
  );

async function measure() {
  const app = await listen(serveFolder(process.env.APP_BUILD ?? join(dist, 'web')));
  const plain = await listen(serveFolder(join(dist, 'bench/plain/web')));
  const empty = await listen(serveFolder(join(dist, 'bench/empty/web')));
  const marketplace = await listen(createMarketplace());
  const prepare = (page: Page) =>
    page.addInitScript((origin) => {
      (window as { __API_ORIGIN__?: string }).__API_ORIGIN__ = origin;
    }, marketplace.origin);

  const orders = {
    url: app.origin,
    testID: 'order_row_0',
    prepare: (page: Page) => Promise.all([prepare(page), keepSession(page, phoneOf('director'))]),
  };
  const requests = await recordRequests(orders, ENDPOINTS);
  const plainOrders = {
    url: plain.origin,
    testID: 'order_row_0',
    prepare: (page: Page) =>
      page.addInitScript((recorded) => {
        (window as { __REQUESTS__?: unknown }).__REQUESTS__ = recorded;
      }, requests),
  };

  for (const [where, conditions] of CONDITIONS) {
    const [ours, yardstick] = await comparePages([orders, plainOrders], conditions);
    report(`A director's orders list, ${where}`, ours, yardstick, 'a plain list');
  }

  const [ours, newcomer, yardstick] = await comparePages([
    orders,
    { url: app.origin, testID: 'btn_banner_next', prepare },
    { url: empty.origin, testID: 'ready' },
  ]);
  report("A director's orders list", ours, yardstick, 'an empty app');
  report("A newcomer's first screen", newcomer, yardstick, 'an empty app');
  [app, plain, empty, marketplace].forEach(({ stop }) => stop());
}

measure();
