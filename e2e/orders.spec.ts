import type { Page } from '@playwright/test';

import { shops } from '../marketplace/state/shops';
import {
  control,
  expect,
  login,
  lookAway,
  loseAnswer,
  pullDown,
  releaseAnswer,
  type Role,
  startAgain,
  steadyFinger,
  takeAnswer,
  test,
} from './journey';
import { choosePhoto, openOrder, recordOf, requestsTo } from './orderScreen';

const row = (page: Page, index = 0) => page.getByTestId(`order_row_${index}`);
const day = (page: Page, value: number) => page.getByTestId(`btn_orders_day_${value}`);
const status = (page: Page, value: number | string) => page.getByTestId(`btn_orders_filter_${value}`);

/** What the app asked of the list since it was last forgotten. */
const listRequests = () => control({}).requests.filter(({ endpoint }) => endpoint === 'order/');

async function openList(page: Page, role: Role = 'director') {
  await login(page, role);
  await expect(row(page)).toBeVisible();
}

test('a shop finds an order by its number, opens it and comes back to the same list', async ({ page }) => {
  await openList(page);
  await page.getByTestId('btn_orders_search').click();
  await page.getByTestId('input_orders_search').fill('99999');
  await expect(page.getByTestId('orders_empty')).toBeVisible();
  await page.getByTestId('input_orders_search').fill('50407');
  await expect(page.getByTestId(/^order_row_/)).toHaveCount(1);
  await expect(row(page)).toContainText('№ 50407');

  control({ forgetRequests: true });
  await row(page).click();
  await expect(row(page)).toBeHidden();
  await page.goBack();
  await expect(row(page)).toContainText('№ 50407');
  // Whatever is read anew is the same list.
  expect(listRequests().filter(({ query }) => query.search !== '50407')).toEqual([]);
});

test('a new order of another day stays on the list for as long as it is new', async ({ page }) => {
  const [NEW, OTHER] = [50413, 50404];
  const push = (event: string, id: number) =>
    expect.poll(() => control({ push: { data: { event, order_id: String(id) } } }).pushed).toBe(1);
  await openList(page);
  await push('new_order', NEW);
  await expect(row(page)).toContainText(String(NEW));

  control({ forgetRequests: true });
  await page.getByTestId('tab_Chats').click();
  await page.getByTestId('tab_Orders').click();
  await page.getByTestId('tab_Chats').click();
  await Promise.all([takeAnswer(page, 'order/details/'), push('order_update', OTHER)]);
  expect(listRequests()).toEqual([]);
  // What fell due meanwhile is done now.
  await Promise.all([takeAnswer(page, 'order/'), page.getByTestId('tab_Orders').click()]);
  await expect(row(page)).toContainText(String(NEW));

  // A colleague takes it, and no message tells of that.
  recordOf(NEW).fields.status = 2;
  await expect(async () => {
    await lookAway(page);
    await expect(page.getByText(`№ ${NEW}`)).toHaveCount(0, { timeout: 1000 });
  }).toPass({ timeout: 8000 });
});

test('a new order that comes while another list is on its way stays on it', async ({ page }) => {
  const NEW = 50413;
  await openList(page);
  control({ next: { endpoint: 'order/', hold: true } });
  await status(page, 2).click();
  await expect.poll(() => listRequests().at(-1)?.query.status).toBe('2');
  await page.getByTestId('tab_Chats').click();
  const push = { data: { event: 'new_order', order_id: String(NEW) } };
  await Promise.all([
    takeAnswer(page, 'order/details/'),
    expect.poll(() => control({ push }).pushed).toBe(1),
  ]);
  await page.getByTestId('tab_Orders').click();
  await releaseAnswer(page, 'order/');
  await expect(row(page)).toContainText(String(NEW));
  // Those of the list before are not on this one.
  await expect(page.getByTestId(/^order_row_/).filter({ hasText: 'New order' })).toHaveCount(1);
});

test('a chat keeps its order when the list of another day comes', async ({ page }) => {
  await openList(page);
  await Promise.all([takeAnswer(page, 'order/'), day(page, 2).click()]);
  control({ next: { endpoint: 'order/', hold: true } });
  await status(page, 2).click();
  await page.getByTestId('tab_Chats').click();
  await page
    .getByTestId(/^chat_row_/)
    .filter({ hasText: 'Daniel Ortega' })
    .click();
  const card = page.getByTestId('btn_chat_order').filter({ visible: true });
  await expect(card).toBeVisible();
  await releaseAnswer(page, 'order/');
  await expect(card).toBeVisible();
});

for (const line of ['a quick', 'a slow']) {
  test(`an order that was accepted leaves the new ones and their count on ${line} line`, async ({ page }) => {
    const NEW = 50415;
    await openList(page);
    await day(page, 0).click();
    await expect(status(page, 2)).toContainText(/\d/);
    const before = await status(page, 2).innerText();
    // An answer may be old by the time it arrives.
    let arrive = () => {};
    const arrival = new Promise<void>((resolve) => (arrive = resolve));
    const isFirst = (url: URL) => url.pathname.endsWith('/order/') && url.searchParams.get('status') === '1';
    await page.route(
      isFirst,
      async (route) => {
        const response = await route.fetch();
        if (line === 'a slow') await arrival;
        await route.fulfill({ response });
      },
      { times: 1 },
    );
    const answer = page.waitForResponse((response) => isFirst(new URL(response.url())));
    await status(page, 1).click();
    await expect.poll(() => listRequests().at(-1)?.query.status).toBe('1');
    await openOrder(page, NEW);
    await page.getByTestId('btn_order_accept').click();
    await expect(page.getByTestId('btn_order_accept')).toBeHidden();
    await page.goBack();
    await expect(row(page)).toBeVisible();
    arrive();
    await answer;
    await expect(page.getByText(`№ ${NEW}`)).toHaveCount(0);
    await expect(status(page, 2)).not.toHaveText(before);
  });
}

test('an order that was looked at elsewhere, or on a slow line, is on no other day’s list', async ({
  page,
}) => {
  const TODAY = 50408;
  await openList(page);
  control({ next: { endpoint: 'order/', hold: true } });
  await day(page, 2).click();
  await expect.poll(() => listRequests().at(-1)?.query.day).toBe('2');
  await openOrder(page, TODAY);
  await expect(page.getByText(`№${TODAY}`, { exact: true }).last()).toBeVisible();
  await page.goBack();
  await releaseAnswer(page, 'order/');
  const old = page.getByText(`№ ${TODAY}`);
  await expect(old).toHaveCount(0);

  await page.getByTestId('tab_Chats').click();
  const chat = page.getByTestId(/^chat_row_/).filter({ hasText: 'Daniel Ortega' });
  await Promise.all([takeAnswer(page, 'order/details/'), chat.click()]);
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByTestId('tab_Orders').click();
  await expect(row(page)).toBeVisible();
  await expect(old).toHaveCount(0);
});

test('orders that move on only after the return leave their list, and are counted where they are now', async ({
  page,
}) => {
  const [PHOTOGRAPHED, ...NEW] = [50410, 50413, 50414, 50415];
  const [photo, acceptance] = ['order/uploadPhoto/', 'order/updateStatus/'];
  await openList(page);
  await day(page, 0).click();
  await status(page, 1).click();
  await expect(page.getByText(`№ ${NEW[0]}`)).toBeVisible();
  const before = await status(page, 3).innerText();
  control({ next: { endpoint: photo, hold: true } });
  await openOrder(page, PHOTOGRAPHED);
  await page.getByTestId('btn_order_photo_start').click();
  await choosePhoto(page);
  await page.getByTestId('btn_order_photo_save').click();
  await expect.poll(() => requestsTo(photo)).toHaveLength(1);
  await page.goBack();
  control({ next: { endpoint: acceptance, hold: true, times: NEW.length } });
  for (const [index, id] of NEW.entries()) {
    await openOrder(page, id);
    await page.getByTestId('btn_order_accept').filter({ visible: true }).click();
    await expect.poll(() => requestsTo(acceptance)).toHaveLength(index + 1);
    await page.goBack();
    await expect(page.getByText(`№ ${id}`)).toBeVisible();
  }

  control({ forgetRequests: true });
  await releaseAnswer(page, acceptance);
  await releaseAnswer(page, photo);
  for (const id of NEW) await expect(page.getByText(`№ ${id}`)).toHaveCount(0);
  await expect(status(page, 3)).not.toHaveText(before);
  expect(listRequests()).toHaveLength(1);
});

test('an order that was accepted while its list came stays away from it, however late its details come', async ({
  page,
}) => {
  const [FIRST, SECOND] = [50413, 50415];
  const [list, acceptance] = ['order/', 'order/updateStatus/'];
  const accept = () => page.getByTestId('btn_order_accept').filter({ visible: true }).click();
  await openList(page);
  await day(page, 0).click();
  await Promise.all([takeAnswer(page, list), status(page, 1).click()]);
  await openOrder(page, FIRST);
  await Promise.all([takeAnswer(page, acceptance), accept()]);
  // What this list says is old by the time it arrives.
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  await page.route(
    (url) => url.pathname.endsWith('/order/'),
    async (route) => {
      const response = await route.fetch();
      await arrival;
      await route.fulfill({ response });
    },
    { times: 1 },
  );
  control({ forgetRequests: true, next: { endpoint: acceptance, hold: true } });
  await page.goBack();
  await expect.poll(listRequests).toHaveLength(1);
  await openOrder(page, SECOND);
  await accept();
  await expect.poll(() => requestsTo(acceptance)).toHaveLength(1);
  await page.goBack();
  await releaseAnswer(page, acceptance);
  control({ next: { endpoint: 'order/details/', hold: true } });
  await Promise.all([takeAnswer(page, list), arrive()]);
  await releaseAnswer(page, 'order/details/');
  for (const id of [FIRST, SECOND]) await expect(page.getByText(`№ ${id}`)).toHaveCount(0);
});

test('while an order is still being accepted no list is read in vain, and one that is chosen comes first', async ({
  page,
}) => {
  const [list, acceptance] = ['order/', 'order/updateStatus/'];
  await openList(page);
  control({ next: { endpoint: acceptance, hold: true } });
  await openOrder(page, 50415);
  await page.getByTestId('btn_order_accept').click();
  await expect.poll(() => requestsTo(acceptance)).toHaveLength(1);
  await page.goBack();
  await Promise.all([takeAnswer(page, list), status(page, 3).click()]);
  control({ forgetRequests: true });
  await page.getByTestId('tab_Chats').click();
  await page.getByTestId('tab_Orders').click();
  await expect(row(page)).toContainText('Order assembled');
  expect(listRequests()).toEqual([]);

  control({ next: { endpoint: list, hold: true, refuse: { msg: 'Busy' }, times: 2 } });
  await status(page, 2).click();
  await expect.poll(listRequests).toHaveLength(1);
  await releaseAnswer(page, acceptance);
  await page.getByTestId('tab_Chats').click();
  await page.getByTestId('tab_Orders').click();
  await expect(page.getByRole('progressbar').first()).toBeVisible();
  expect(listRequests()).toHaveLength(1);
  await releaseAnswer(page, list);
  // What became of it is told before the list is read for the accepted order.
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect.poll(listRequests).toHaveLength(2);
  await releaseAnswer(page, list);
  await page.getByTestId('btn_load_retry').click();
  await expect(row(page)).toContainText('Order accepted');
});

test('quick looks at orders leave the list as it is, and have it read only if one isn’t on it', async ({
  page,
}) => {
  const [LISTED, ...OTHERS] = [50412, 50408, 50408, 50404];
  await openList(page);
  await Promise.all([takeAnswer(page, 'order/'), day(page, 2).click()]);
  const arrivals: (() => void)[] = [];
  await page.route(
    (url) => url.pathname.endsWith('/order/details/'),
    async (route) => {
      await new Promise<void>((resolve) => arrivals.push(resolve));
      await route.continue();
    },
  );
  const look = async (id: number) => {
    const count = arrivals.length;
    await openOrder(page, id);
    await expect.poll(() => arrivals.length).toBe(count + 1);
    await page.goBack();
    await expect(row(page)).toBeVisible();
  };
  const answer = () => Promise.all([takeAnswer(page, 'order/details/'), arrivals.pop()!()]);
  control({ forgetRequests: true });
  await look(LISTED);
  await answer();
  expect(listRequests()).toEqual([]);
  for (const id of OTHERS) await look(id);
  while (arrivals.length > 0) await answer();
  for (const id of OTHERS) await expect(page.getByText(`№ ${id}`)).toHaveCount(0);
  expect(listRequests()).toHaveLength(1);
});

test('an order whose time was agreed from the same hour on has nothing left to clarify', async ({ page }) => {
  const AGREED = 50412;
  Object.assign(recordOf(AGREED).fields, { dt_type: 0 });
  await openList(page);
  await day(page, -1).click();
  await status(page, 'delivery_details').click();
  await expect(page.getByText(`№ ${AGREED}`)).toBeVisible();
  await page.getByTestId('tab_Chats').click();
  Object.assign(recordOf(AGREED).fields, { dt_type: 2 });
  const push = { data: { event: 'order_update', order_id: String(AGREED) } };
  await Promise.all([
    takeAnswer(page, 'order/details/'),
    expect.poll(() => control({ push }).pushed).toBe(1),
  ]);
  await page.getByTestId('tab_Orders').click();
  await expect(page.getByText(`№ ${AGREED}`)).toHaveCount(0);
});

test('a day or a status asks once, and says what is chosen', async ({ page }) => {
  await openList(page);
  control({ forgetRequests: true });
  await day(page, -1).click();
  await expect(status(page, 'expired')).toBeVisible();
  await expect.poll(() => listRequests().map(({ query }) => query.filter)).toEqual(['important']);

  await day(page, 0).click();
  await status(page, 5).click();
  await expect(row(page)).toContainText('Order completed');
  expect(listRequests()).toHaveLength(3);
});

test('an answer to an earlier word is not shown', async ({ page }) => {
  await openList(page);
  await page.getByTestId('btn_orders_search').click();
  control({ next: { endpoint: 'order/', hold: true } });
  await page.getByTestId('input_orders_search').fill('5040');
  // The requests may overtake each other, and this one is to be held.
  await expect.poll(() => listRequests().some(({ query }) => query.search === '5040')).toBe(true);
  await page.getByTestId('input_orders_search').fill('50407');
  await expect(page.getByTestId(/^order_row_/)).toHaveCount(1);
  await releaseAnswer(page, 'order/');
  await expect(page.getByTestId(/^order_row_/)).toHaveCount(1);
});

test('a load that fails leaves what was there, and can be tried again', async ({ page }) => {
  await openList(page);
  control({ next: { endpoint: 'order/', refuse: { msg: 'Busy' } } });
  await day(page, 0).click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(row(page)).toBeVisible();
  await page.getByTestId('btn_load_retry').click();
  await expect(page.getByText('Something went wrong')).toBeHidden();
});

test('orders that the server was out of reach for come by themselves once it is back', async ({ page }) => {
  await openList(page);
  await loseAnswer(page, 'order/', () => day(page, 2).click());
  await expect(row(page)).toContainText('Tomorrow');
  await expect(page.getByTestId('btn_load_retry')).toBeHidden();
});

test('until the orders have been counted nobody says that there are none', async ({ page }) => {
  control({ next: { endpoint: 'order/', refuse: { msg: 'Busy' } } });
  await login(page);
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(day(page, 1)).toHaveText('Today');
  await page.getByTestId('btn_load_retry').click();
  await expect(day(page, 1)).toHaveText(/^Today\s*\d+$/);
});

test('a finger that pulls the list down has it brought anew', async ({ page }) => {
  await openList(page);
  control({ forgetRequests: true });
  await pullDown(page);
  await expect.poll(() => listRequests().map(({ query }) => query.page)).toEqual(['1']);
});

test('a list that is read anew by itself shows no sign of it, however often, and a chosen one does', async ({
  page,
}) => {
  await openList(page);
  const arrivals: (() => void)[] = [];
  await page.route(
    (url) => url.pathname.endsWith('/order/'),
    async (route) => {
      await new Promise<void>((resolve) => arrivals.push(resolve));
      await route.continue();
    },
  );
  for (const count of [1, 2]) {
    await lookAway(page);
    await expect.poll(() => arrivals.length).toBe(count);
  }
  const signs = page.getByRole('progressbar');
  await Promise.all([takeAnswer(page, 'order/'), arrivals[0]()]);
  await expect(signs).toHaveCount(0);
  // Today's list is still being read, but whoever chooses it anew waits for it.
  for (const [index, value] of [2, 1].entries()) {
    await day(page, value).click();
    await expect.poll(() => arrivals.length).toBe(3 + index);
    await expect(signs.first()).toBeVisible();
  }
});

test('whoever comes back to a list of several pages misses none of them', async ({ page }) => {
  await openList(page);
  const more = page.getByTestId('btn_orders_more');
  const choose = (value: number) => Promise.all([takeAnswer(page, 'order/'), day(page, value).click()]);
  const goOn = () => Promise.all([takeAnswer(page, 'order/'), more.click()]);
  await choose(0);
  await goOn();
  await choose(2);
  await choose(0);
  control({ forgetRequests: true });
  await goOn();
  expect(listRequests().map(({ query }) => query.page)).toEqual(['2']);
});

test('a further page that did not come is asked for again', async ({ page }) => {
  await openList(page);
  await day(page, 0).click();
  await expect(row(page, 7)).toBeAttached();
  const more = page.getByTestId('btn_orders_more');
  await row(page).hover();
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(more).toBeInViewport({ timeout: 200 });
  }).toPass();
  control({ forgetRequests: true, next: { endpoint: 'order/', refuse: { msg: 'Busy' } } });
  await more.click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await more.click();
  await expect.poll(() => listRequests().map(({ query }) => query.page)).toEqual(['2', '2']);
  await expect(page.getByText('Something went wrong')).toBeHidden();
});

test('the switch hides the shop once that is confirmed, and goes back when it is refused', async ({
  page,
}) => {
  await openList(page);
  const open = page.getByTestId('switch_shop_open');
  control({
    forgetRequests: true,
    next: { endpoint: 'manager/updateSettings/', refuse: { msg: 'Not now' } },
  });
  await open.click();
  await page.getByText('Yes', { exact: true }).click();
  await expect.poll(() => control({}).requests.map(({ body }) => body.selfBan)).toContain('1');
  await expect(page.getByText('Not now')).toBeVisible();
  await page.getByText('Ok', { exact: true }).click();
  await expect(open).toBeChecked();
  await steadyFinger(page);
  await open.click();
  await page.getByText('Yes', { exact: true }).click();
  await expect(page.getByText('hidden by you')).toBeVisible();
  await steadyFinger(page);
  await open.click();
  await expect(page.getByText('Shop open')).toBeVisible();
});

test('a florist sees the orders, but neither hides the shop nor changes its accounts', async ({ page }) => {
  await openList(page, 'florist');
  await expect(day(page, 1)).toBeVisible();
  await expect(page.getByTestId('switch_shop_open')).toBeHidden();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByTestId('menu_about')).toBeVisible();
  await expect(page.getByTestId('menu_accounts')).toBeHidden();
});

test('a courier sees the own orders, opens one and removes a missed one', async ({ page }) => {
  await openList(page, 'courier');
  const missed = page.getByTestId(/^order_row_/).filter({ hasText: 'Delete order' });
  await expect(missed.getByText('Urgent')).toHaveCount(0);
  await missed.getByText('Delete order').click();
  await page.getByText('Yes', { exact: true }).click();
  await expect(page.getByText('Order deleted')).toBeVisible();
  await row(page).click();
  await expect(row(page)).toBeHidden();
});

test('a shop that runs out of orders for today takes more, or hears no more of it today', async ({
  page,
}) => {
  const [shop] = Object.values(shops);
  const more = page.getByText('Ready to take on more');
  const enough = page.getByText("That's it for today");
  shop.limits = 1;
  await openList(page);
  await more.click();
  await expect(page.getByText('increased by 5 orders')).toBeVisible();
  await expect(more).toBeHidden();
  expect(shop.limits).toBe(6);

  shop.limits = 0;
  await startAgain(page);
  await enough.click();
  await startAgain(page);
  await expect(row(page)).toBeVisible();
  await expect(enough).toBeHidden();
  expect(shop.limits).toBe(0);
});
