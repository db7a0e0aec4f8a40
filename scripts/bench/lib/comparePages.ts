import { chromium, type Page } from '@playwright/test';

import { prepareBrowser } from '../../../e2e/browser';

const ROUNDS = 15;

type OpenedPage = {
  url: string;
  /** The page counts as usable once this text shows. */
  text: string;
  prepare?: (page: Page) => Promise<unknown>;
};

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Opens both pages in turns, each time as a first visit, and returns their median times in milliseconds. */
export async function comparePages(ours: OpenedPage, yardstick: OpenedPage) {
  const browser = await chromium.launch(prepareBrowser());

  const time = async ({ url, text, prepare }: OpenedPage) => {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    await prepare?.(page);
    await page.goto(url, { waitUntil: 'commit' });
    const shown = await page.waitForFunction(
      (wanted) => document.body?.innerText.includes(wanted) && performance.now(),
      text,
      { polling: 'raf' },
    );
    const milliseconds = await shown.jsonValue();
    await context.close();
    return Number(milliseconds);
  };

  const times: [number, number][] = [];
  for (let round = 0; round < ROUNDS; round++) times.push([await time(ours), await time(yardstick)]);
  await browser.close();
  return { ours: median(times.map(([own]) => own)), yardstick: median(times.map(([, other]) => other)) };
}
