import { chromium } from '@playwright/test';
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { prepareBrowser } from '../../e2e/browser';
import { keepSession } from '../../e2e/device';
import { listen } from '../../e2e/listen';
import { serveFolder } from '../../e2e/serveFolder';
import { phoneOf } from '../../marketplace/phoneOf';
import { createMarketplace } from '../../marketplace/server';

const dist = join(__dirname, '../../dist');
const BUNDLE = 'android/_expo/static/js/android';

type Counted = { __API_ORIGIN__?: string; __MODULES_RUN__: number };

/** How many modules run until the orders stand. No phone is at hand: the page runs the same ones, but for the device's. */
async function countModules() {
  const app = await listen(serveFolder(process.env.APP_BUILD ?? join(dist, 'web')));
  const marketplace = await listen(createMarketplace());
  const browser = await chromium.launch(prepareBrowser());
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.addInitScript((origin) => {
    Object.assign(globalThis, { __API_ORIGIN__: origin, __MODULES_RUN__: 0 });
  }, marketplace.origin);
  await keepSession(page, phoneOf('director'));
  await page.route('**/*.js', async (route) => {
    // They would begin to run while the orders are being found.
    if (route.request().url().includes('laterParts')) return route.abort();
    const response = await route.fetch();
    const counting = (await response.text()).replace(/^__d\(function\([^)]*\)\{/gm, '$&__MODULES_RUN__++;');
    await route.fulfill({ response, body: counting });
  });
  await page.goto(app.origin);
  const row = await page.waitForFunction(
    () =>
      document.querySelector('[data-testid=order_row_0]') &&
      (globalThis as unknown as Counted).__MODULES_RUN__,
  );
  const count = await row.jsonValue();
  await page.unrouteAll({ behavior: 'ignoreErrors' });
  await browser.close();
  [app, marketplace].forEach(({ stop }) => stop());
  return count;
}

async function measure() {
  const files = readdirSync(join(dist, BUNDLE)).map((name) => statSync(join(dist, BUNDLE, name)));
  const [{ size }] = files.sort((one, other) => other.mtimeMs - one.mtimeMs);
  console.log(
    `A phone's start: a bundle of ${(size / 1e6).toFixed(1)} MB, ${await countModules()} modules run for the orders`,
  );
}

measure();
