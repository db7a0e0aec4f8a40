import type { Page } from '@playwright/test';

import { chats } from '../marketplace/state/chats';
import { control, expect, login, releaseAnswer, settle, takeAnswer, test } from './journey';
import { requestsTo } from './orderScreen';

const EMMA = 11;
const CAFE = 12;

/** Where the rows lie, from the top of the screen downwards. */
const findRows = async (page: Page, rows: RegExp) => {
  const places = await page.getByTestId(rows).evaluateAll((elements) =>
    elements.map((element) => {
      const { top, bottom } = element.getBoundingClientRect();
      return { text: element.textContent, top, bottom };
    }),
  );
  return places.sort((a, b) => a.top - b.top);
};

/** The highest part of the screen's middle in which no row is drawn. */
async function findGap(page: Page, rows: RegExp) {
  const [top, bottom] = [150, 750];
  const edges = [{ top: 0, bottom: top }, ...(await findRows(page, rows)), { top: bottom, bottom }];
  const seen = edges.filter((row) => row.bottom >= top && row.top <= bottom);
  return Math.max(...seen.slice(1).map((row, index) => row.top - seen[index].bottom));
}

/** Turns the wheel, and waits until the list rests. */
async function scroll(page: Page, distance: number) {
  const rest = await page.evaluateHandle(() => ({
    hasCome: new Promise<void>((resolve) => {
      addEventListener('scrollend', () => resolve(), { capture: true, once: true });
    }),
  }));
  await page.mouse.wheel(0, distance);
  await rest.evaluate(({ hasCome }) => hasCome);
  await settle(page);
}

async function openManyChats(page: Page) {
  const emma = chats.find(({ id }) => id === EMMA)!;
  for (let id = 9000; id < 9040; id += 1) chats.push({ ...emma, id, orders: [id] });
  await login(page);
  await page.getByTestId('tab_Chats').click();
  await expect(page.getByTestId('chat_row_0')).toBeVisible();
  await page.mouse.move(200, 500);
}

const LISTS = [
  { name: 'orders', tab: 'Orders', row: 'order_row', endpoint: 'order/' },
  { name: 'items', tab: 'ProductsCommon', row: 'product_row', endpoint: 'product/products/' },
  { name: 'chats', tab: 'Chats', row: 'chat_row', endpoint: 'chat/list/' },
];

for (const { name, tab, row, endpoint } of LISTS) {
  test(`who opens one of the ${name} while the list still moves comes back to all of them`, async ({
    page,
  }) => {
    await login(page);
    await page.getByTestId(`tab_${tab}`).click();
    await expect(page.getByTestId(`${row}_0`)).toBeVisible();
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 2500);
    // The moment is what counts: the list is in full motion.
    await page.waitForTimeout(90);
    await page.mouse.click(200, 500);
    const rows = new RegExp(`^${row}_`);
    await expect(page.getByTestId(rows).first()).toBeHidden();
    await page.goBack();
    await expect(page.getByTestId(rows).first()).toBeVisible();
    await expect.poll(() => findGap(page, rows), { timeout: 3000 }).toBeLessThan(40);
  });

  test(`the search in the ${name} keeps the focus while answers arrive`, async ({ page }) => {
    await login(page);
    await page.getByTestId(`tab_${tab}`).click();
    await expect(page.getByTestId(`${row}_0`)).toBeVisible();
    await page.getByTestId(`btn_${name === 'items' ? 'products' : name}_search`).click();
    const field = page.getByTestId(`input_${name === 'items' ? 'products' : name}_search`);
    control({ next: { endpoint, hold: true } });
    await field.pressSequentially('50');
    await expect
      .poll(() => requestsTo(endpoint).some(({ query }) => Object.values(query).includes('50')))
      .toBe(true);
    await releaseAnswer(page, endpoint);
    await page.keyboard.type('377');
    await expect(field).toHaveValue('50377');
  });
}

test('a chat that comes to the top of the list leaves the others where they are read', async ({ page }) => {
  await openManyChats(page);
  const findFirst = async () => (await findRows(page, /^chat_row_/)).find(({ top }) => top >= 0);
  await scroll(page, 600);
  const before = await findFirst();
  control({ say: { chatId: CAFE, text: 'Hello?' } });
  await expect(page.getByText('Hello?')).toBeAttached();
  expect(await findFirst()).toEqual(before);
});

test('whoever throws the list to its end gets the next chats without touching it again', async ({ page }) => {
  await openManyChats(page);
  for (const pages of [2, 3]) {
    const shown = takeAnswer(page, 'chat/list/');
    await page.mouse.wheel(0, 10_000);
    await shown;
    expect(requestsTo('chat/list/').length).toBeGreaterThanOrEqual(pages);
  }
});

test('each further page is asked for once', async ({ page }) => {
  await openManyChats(page);
  const further = () =>
    requestsTo('chat/list/')
      .map(({ query }) => query.page)
      .filter((number) => number !== '1');
  for (const pages of [['2'], ['2', '3']]) {
    const shown = takeAnswer(page, 'chat/list/');
    await page.mouse.wheel(0, 10_000);
    await shown;
    expect(further()).toEqual(pages);
    await page.mouse.wheel(0, -50);
    // Another request would follow the movement.
    await page.waitForTimeout(500);
    expect(further()).toEqual(pages);
  }
});

test('who waits at the end while the first page is renewed gets the next one', async ({ page }) => {
  await login(page);
  await expect.poll(() => requestsTo('product/products/')).toHaveLength(1);
  control({ next: { endpoint: 'product/products/', hold: true } });
  await page.getByTestId('tab_ProductsCommon').click();
  await expect(page.getByTestId('product_row_0')).toBeVisible();
  await page.mouse.move(200, 500);
  await scroll(page, 10_000);
  await expect.poll(() => requestsTo('product/products/')).toHaveLength(2);
  control({ release: 'product/products/' });
  await expect.poll(() => requestsTo('product/products/').map(({ query }) => query.page)).toContain('2');
});
