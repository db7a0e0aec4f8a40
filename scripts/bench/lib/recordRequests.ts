import { chromium, type Request } from '@playwright/test';

import { prepareBrowser } from '../../../e2e/browser';
import type { OpenedPage } from './comparePages';

/** By the browser's own rules only these make it ask first whether it may ask. */
const COUNTED_HEADERS = ['content-type', 'qv-user-system'];

const repeatable = (request: Request) => ({
  url: request.url(),
  method: request.method(),
  headers: Object.fromEntries(
    Object.entries(request.headers()).filter(([name]) => COUNTED_HEADERS.includes(name)),
  ),
  body: request.postData() ?? undefined,
});

/** Opens a page and takes down its requests to these endpoints, in this order, for another page to send. */
export async function recordRequests({ url, testID, prepare }: OpenedPage, endpoints: string[]) {
  const browser = await chromium.launch(prepareBrowser());
  const page = await browser.newPage();
  await prepare?.(page);
  const requests = endpoints.map((endpoint) =>
    page.waitForRequest((request) => request.method() !== 'OPTIONS' && request.url().includes(endpoint)),
  );
  await page.goto(url);
  const recorded = (await Promise.all(requests)).map(repeatable);
  await page.getByTestId(testID).waitFor();
  await browser.close();
  return recorded;
}
