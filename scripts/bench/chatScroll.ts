import { chromium, type Browser } from '@playwright/test';
import { join } from 'node:path';

import { prepareBrowser } from '../../e2e/browser';
import { keepSession } from '../../e2e/device';
import { listen } from '../../e2e/listen';
import { serveFolder } from '../../e2e/serveFolder';
import { control } from '../../marketplace/control';
import { phoneOf } from '../../marketplace/phoneOf';
import { createMarketplace } from '../../marketplace/server';

const LONG = 2000;
const SHORT = 20;
const FRAMES = 200;
const ROUNDS = 3;
const EMMA = { id: 5011, type: 'client', name: 'Emma Larsen' };
const OLIVIA = { id: 101, type: 'manager', name: 'Olivia Marsh' };

/** A chat as it comes when it is opened, with so many messages of different lengths. */
const talk = (count: number) => ({
  id: 11,
  type: 'shop_client',
  client: EMMA,
  new_messages_count: 0,
  messages: Array.from({ length: count }, (_, index) => ({
    message_id: 1e7 - index,
    type: 'text',
    text: `${count - index}. ${'Tulips, ranunculus and a little eucalyptus. '.repeat(1 + (index % 4))}`,
    date: index * 200 - 1.76e9,
    user: index % 3 ? EMMA : OLIVIA,
  })),
});

/** Scrolls up and down with each frame, and counts the frames that came too late to be seen. */
const countDropped = async (frames: number) => {
  const list = document.querySelector('[data-testid=chat_messages]')!;
  let [dropped, step, last] = [0, 60, performance.now()];
  for (let frame = 0; frame < frames; frame++) {
    const isAtEnd = list.scrollTop + list.clientHeight >= list.scrollHeight - 1;
    if (isAtEnd || list.scrollTop <= 0) step = isAtEnd ? -60 : 60;
    list.scrollTop += step;
    const now = await new Promise<number>(requestAnimationFrame);
    dropped += Math.max(0, Math.round((now - last) / (1000 / 60)) - 1);
    last = now;
  }
  return dropped;
};

async function scrollTalk(browser: Browser, origins: { app: string; api: string }, count: number) {
  control({ reset: true });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
  await page.addInitScript((origin) => {
    (window as { __API_ORIGIN__?: string }).__API_ORIGIN__ = origin;
  }, origins.api);
  await keepSession(page, phoneOf('director'));
  await page.goto(origins.app);
  await page.getByTestId('tab_Chats').click();
  control({ next: { endpoint: 'chat/info/', result: talk(count) } });
  await page.getByTestId('chat_row_1').click();
  await page.getByText(`${count}. Tulips`).waitFor();
  await page.waitForTimeout(1000);
  const dropped = await page.evaluate(countDropped, FRAMES);
  await page.close();
  return dropped;
}

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

async function measure() {
  const app = await listen(serveFolder(process.env.APP_BUILD ?? join(__dirname, '../../dist/web')));
  const marketplace = await listen(createMarketplace());
  const browser = await chromium.launch(prepareBrowser());
  const origins = { app: app.origin, api: marketplace.origin };
  const [long, short]: number[][] = [[], []];
  for (let round = 0; round < ROUNDS; round++) {
    long.push(await scrollTalk(browser, origins, LONG));
    short.push(await scrollTalk(browser, origins, SHORT));
  }
  console.log(
    `Scrolling a chat of ${LONG} messages: ${median(long)} of ${FRAMES} frames dropped, ${median(short)} with ${SHORT} messages`,
  );
  await browser.close();
  app.stop();
  marketplace.stop();
}

measure();
