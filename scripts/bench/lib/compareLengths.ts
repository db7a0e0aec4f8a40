import { chromium, type Page } from '@playwright/test';
import { join } from 'node:path';

import { prepareBrowser } from '../../../e2e/browser';
import { keepSession } from '../../../e2e/device';
import { listen } from '../../../e2e/listen';
import { serveFolder } from '../../../e2e/serveFolder';
import { control } from '../../../marketplace/control';
import { phoneOf } from '../../../marketplace/phoneOf';
import { createMarketplace } from '../../../marketplace/server';
import { takePhotos } from './takePhotos';

const FRAMES = 200;
const ROUNDS = 3;

interface Measured {
  /** "chat", "catalogue": what is long. */
  name: string;
  /** "messages", "items": what it is long of. */
  parts: string;
  long: number;
  short: number;
  /** The test id of what scrolls. */
  list: string;
  /** Leads from the opened app to a list of so many parts. */
  open: (page: Page, count: number) => Promise<unknown>;
}

/** Scrolls up and down with each frame, and counts the frames that came too late to be seen. */
const countDropped = async ([frames, id]: [number, string]) => {
  const list = document.querySelector(`[data-testid=${id}]`)!;
  let [dropped, step, place, last] = [0, 60, NaN, performance.now()];
  for (let frame = 0; frame < frames; frame++) {
    // At either end it goes no further. A chat begins at its lower one.
    if (list.scrollTop === place) step = -step;
    place = list.scrollTop;
    list.scrollTop += step;
    const now = await new Promise<number>(requestAnimationFrame);
    dropped += Math.max(0, Math.round((now - last) / (1000 / 60)) - 1);
    last = now;
  }
  return dropped;
};

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Scrolls a long list of the app and a short one by turns, and tells how many frames each one dropped. */
export async function compareLengths({ name, parts, long, short, list, open }: Measured) {
  const app = await listen(serveFolder(process.env.APP_BUILD ?? join(__dirname, '../../../dist/web')));
  const marketplace = await listen(createMarketplace());
  const browser = await chromium.launch(prepareBrowser());

  const photos = await takePhotos(browser);

  const scroll = async (count: number) => {
    control({ reset: true });
    const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
    await page.addInitScript((origin) => {
      (window as { __API_ORIGIN__?: string }).__API_ORIGIN__ = origin;
    }, marketplace.origin);
    await page.route('**/pictures/**', (route) =>
      route.fulfill({
        contentType: 'image/jpeg',
        body: photos[route.request().url().length % photos.length],
      }),
    );
    await keepSession(page, phoneOf('director'));
    await page.goto(app.origin);
    await open(page, count);
    await page.waitForTimeout(1000);
    const dropped = await page.evaluate(countDropped, [FRAMES, list] as [number, string]);
    await page.close();
    return dropped;
  };

  const [ofLong, ofShort]: number[][] = [[], []];
  for (let round = 0; round < ROUNDS; round++) {
    ofLong.push(await scroll(long));
    ofShort.push(await scroll(short));
  }
  console.log(
    `Scrolling a ${name} of ${long} ${parts}: ${median(ofLong)} of ${FRAMES} frames dropped, ${median(ofShort)} with ${short} ${parts}`,
  );
  await browser.close();
  app.stop();
  marketplace.stop();
}
