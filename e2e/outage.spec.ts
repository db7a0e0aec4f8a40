import type { Page } from '@playwright/test';

import { control, expect, login, startAgain, test } from './journey';
import { openOrder } from './orderScreen';

/** Until the end of the test. */
const forGood = (endpoint: string, fault: { http?: number; drop?: boolean } = { http: 500 }) =>
  control({ next: { endpoint, times: Infinity, ...fault } });

const cover = (page: Page) => page.getByText('No internet connection!');

test('while the orders are broken for good everything else can be used, also after a restart', async ({
  page,
}) => {
  forGood('order/');
  await login(page);
  for (const _ of ['a start', 'another one']) {
    await expect(page.getByTestId('btn_load_retry')).toBeVisible();
    await page.getByTestId('btn_load_retry').click();
    await page.getByTestId('tab_Chats').click();
    await page.getByTestId('chat_row_1').click();
    await expect(page.getByTestId('chat_message').first()).toBeVisible();
    await page.goBack();
    await page.getByTestId('tab_ProductsCommon').click();
    await expect(page.getByTestId('product_row_0')).toBeVisible();
    await expect(cover(page)).toBeHidden();
    await startAgain(page);
  }
});
