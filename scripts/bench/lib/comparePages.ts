import { chromium, type Page } from '@playwright/test';

import { prepareBrowser } from '../../../e2e/browser';

const ROUNDS = 15;

type OpenedPage = {
  url: string;
  /** The page counts as usable once the element of this test id is seen and would take a tap. */
  testID: string;
  prepare?: (page: Page) => Promise<unknown>;
};

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Runs in the page, with each of its frames. */
function isUsable(testID: string) {
  const element = document.querySelector(`[data-testid=${testID}]`);
  if (!element?.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return false;
  const { x, y, width, height } = element.getBoundingClientRect();
  return element.contains(document.elementFromPoint(x + width / 2, y + height / 2)) && performance.now();
}

/** Opens the pages in turns, each time as a first visit, and returns how long each takes, in milliseconds. */
export async function comparePages(pages: OpenedPage[]): Promise<number[]> {
  const browser = await chromium.launch(prepareBrowser());

  const time = async ({ url, testID, prepare }: OpenedPage) => {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    await prepare?.(page);
    await page.goto(url, { waitUntil: 'commit' });
    const usable = await page.waitForFunction(isUsable, testID, { polling: 'raf' });
    const milliseconds = await usable.jsonValue();
    await context.close();
    return Number(milliseconds);
  };

  const times: number[][] = pages.map(() => []);
  for (let round = 0; round < ROUNDS; round++) {
    for (const [index, page] of pages.entries()) times[index].push(await time(page));
  }
  await browser.close();
  return times.map(median);
}
