import { chromium, type Browser } from '@playwright/test';
import { createServer } from 'node:http';

import { prepareBrowser } from '../../e2e/browser';
import { listen } from '../../e2e/listen';
import { toText } from '../../marketplace/here';
import { bundleForPage } from './lib/bundleForPage';
import { answerManyOrders } from './lib/manyOrders';
import { takePhotos } from './lib/takePhotos';
import type { ListPage, RowKind } from './lib/scrollOrders';

const ORDERS = 1000;
const FRAMES = 300;
const ROUNDS = 5;

const PAGE = `<!doctype html>
<meta name="viewport" content="width=device-width">
<style>html, body, #root { height: 100%; margin: 0 } #root { display: flex }</style>
<div id="root"></div>
<script>__API_ORIGIN__ = location.origin</script>
<script src="/list.js"></script>`;

/** Serves the page, the orders of a busy shop to whatever asks for orders, and a photo for each picture. */
async function serveOrders(script: string, photos: Buffer[]) {
  const orders = answerManyOrders(ORDERS);
  const answerTo = (path: string, host: string): [type: string, body: string | Buffer] => {
    if (path === '/') return ['text/html', PAGE];
    if (path === '/list.js') return ['text/javascript', script];
    if (path.startsWith('/pictures/')) return ['image/jpeg', photos[path.length % photos.length]];
    return ['application/json', path.endsWith('/order/') ? toText(orders, host) : '{"status":1,"result":{}}'];
  };
  const server = createServer((request, response) => {
    const { host = '' } = request.headers;
    const [type, body] = answerTo(new URL(request.url ?? '/', 'http://localhost').pathname, host);
    response.writeHead(200, { 'Content-Type': type, 'Cache-Control': 'max-age=600' }).end(body);
  });
  return listen(server);
}

async function openList(browser: Browser, origin: string, kind: RowKind) {
  const page = await browser.newPage({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
  });
  await page.goto(origin);
  await page.evaluate((rows) => (globalThis as unknown as ListPage).showOrders(rows), kind);
  await page.getByTestId('order_row_5').waitFor({ state: 'attached' });
  await page.waitForTimeout(500);
  return page;
}

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

async function measure() {
  const browser = await chromium.launch(prepareBrowser());
  const script = await bundleForPage('scrollOrders.tsx');
  const { origin, stop } = await serveOrders(script, await takePhotos(browser));

  const dropped: Record<RowKind, number[]> = { cards: [], plain: [] };
  for (let round = 0; round < ROUNDS; round++) {
    for (const kind of ['cards', 'plain'] as const) {
      const page = await openList(browser, origin, kind);
      dropped[kind].push(
        await page.evaluate((frames) => (globalThis as unknown as ListPage).scrollOrders(frames), FRAMES),
      );
      await page.close();
    }
  }
  const [cards, plain] = [median(dropped.cards), median(dropped.plain)];
  console.log(
    `Scrolling ${ORDERS} orders: ${cards} of ${FRAMES} frames dropped, ${plain} with plain text rows`,
  );

  const page = await openList(browser, origin, 'cards');
  const refresh = (changed: number) =>
    page.evaluate((index) => (globalThis as unknown as ListPage).refreshOrders(index), changed);
  const [same, one] = [await refresh(-1), await refresh(5)];
  console.log(`The same orders again: ${same.length} rows redrawn; with one changed: ${one.length}`);
  await browser.close();
  stop();
}

measure();
