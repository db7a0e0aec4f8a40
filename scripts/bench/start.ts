import type { Page } from '@playwright/test';
import { join } from 'node:path';

import { keepSession } from '../../e2e/device';
import { listen } from '../../e2e/listen';
import { serveFolder } from '../../e2e/serveFolder';
import { createMarketplace } from '../../marketplace/server';
import { comparePages } from './lib/comparePages';

const dist = join(__dirname, '../../dist');
const DIRECTOR = '34600000003';

async function measure() {
  const app = await listen(serveFolder(process.env.APP_BUILD ?? join(dist, 'web')));
  const empty = await listen(serveFolder(join(dist, 'bench/empty/web')));
  const marketplace = await listen(createMarketplace());
  const prepare = (page: Page) =>
    page.addInitScript((origin) => {
      (window as { __API_ORIGIN__?: string }).__API_ORIGIN__ = origin;
    }, marketplace.origin);

  const [yardstick, ...starts] = await comparePages([
    { url: empty.origin, testID: 'ready' },
    {
      url: app.origin,
      testID: 'order_row_0',
      prepare: (page) => Promise.all([prepare(page), keepSession(page, DIRECTOR)]),
    },
    { url: app.origin, testID: 'btn_banner_next', prepare },
  ]);

  ["A director's orders list", "A newcomer's first screen"].forEach((name, index) => {
    const time = starts[index];
    const ratio = (time / yardstick).toFixed(2);
    console.log(`${name}: ${ratio} times an empty app (${time.toFixed(0)} ms, ${yardstick.toFixed(0)} ms)`);
  });
  [app, empty, marketplace].forEach(({ stop }) => stop());
}

measure();
