import { chromium, type Page } from '@playwright/test';

import { prepareBrowser } from '../../../e2e/browser';

/** One machine differs from itself by a tenth from one round to the next. */
const ROUNDS = 25;

export interface OpenedPage {
  url: string;
  /** The page counts as usable once the element of this test id is seen and would take a tap. */
  testID: string;
  prepare?: (page: Page) => Promise<unknown>;
}

export interface Conditions {
  /** How many times slower the processor is. */
  slowdown?: number;
  network?: {
    /** In milliseconds. */
    roundTrip: number;
    megabits: number;
  };
}

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

const USABLE = 'usable after ';

/** Runs in the page, with each of its frames. The tools' own way to wait would hold up a start by a script of theirs. */
function watch([testID, message]: [string, string]) {
  // A release silences the console before anything is drawn.
  const page = window as { say?: typeof console.log };
  page.say ??= console.log.bind(console);
  requestAnimationFrame(() => {
    const element = document.querySelector(`[data-testid=${testID}]`);
    if (element?.checkVisibility({ opacityProperty: true, visibilityProperty: true })) {
      const { x, y, width, height } = element.getBoundingClientRect();
      const top = document.elementFromPoint(x + width / 2, y + height / 2);
      if (element.contains(top)) return page.say?.(message + performance.now());
    }
    watch([testID, message]);
  });
}

async function impose(page: Page, { slowdown, network }: Conditions) {
  const devTools = await page.context().newCDPSession(page);
  if (slowdown) await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  if (!network) return;
  const bytesPerSecond = (network.megabits * 1e6) / 8;
  await devTools.send('Network.enable');
  await devTools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: network.roundTrip,
    downloadThroughput: bytesPerSecond,
    uploadThroughput: bytesPerSecond,
  });
}

/** Opens the pages in turns, each time as a first visit, and returns how long each takes, in milliseconds. */
export async function comparePages(pages: OpenedPage[], conditions: Conditions = {}): Promise<number[]> {
  const browser = await chromium.launch(prepareBrowser());

  const time = async ({ url, testID, prepare }: OpenedPage) => {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    await prepare?.(page);
    await page.addInitScript(watch, [testID, USABLE] as [string, string]);
    await impose(page, conditions);
    const usable = page.waitForEvent('console', (message) => message.text().startsWith(USABLE));
    await page.goto(url, { waitUntil: 'commit' });
    const milliseconds = (await usable).text().slice(USABLE.length);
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
