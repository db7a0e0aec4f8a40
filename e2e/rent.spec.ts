/*
 * Lets a shop rent items that others offer: from its products through an introduction to the list
 * of offers, on to an offer and back. Refused, lost and failed answers are ordered with control
 * before the tap that meets them. The recorded requests show when the list has been asked for, and
 * when it must not be.
 */
import { control, expect, login, lookAway, settle, test } from './journey';
import { requestsTo } from './orderScreen';

test('a shop rents an item, and goes on to change it', async ({ page }) => {
  await login(page);
  await page.getByTestId('tab_ProductsCommon').click();
  await page.getByTestId('btn_products_rent').click();
  // Closed without its button, the introduction comes again.
  await expect(page.getByTestId('btn_rent_start')).toBeVisible();
  await page.getByTestId('btn_rent_start').click();
  // It is done with once it has gone.
  await expect(page.getByTestId('btn_rent_start')).toBeHidden();

  await page.getByText('Sweets', { exact: true }).click();
  const first = page.getByTestId('rent_row_0');
  await expect(first).toContainText('Treasure box');
  // The digit keeps other buttons whose ids begin alike, such as the one that starts the
  // introduction, from matching.
  const rent = first.getByTestId(/btn_rent_\d/);
  control({ next: { endpoint: 'distribution/rentProduct/', refuse: { msg: 'Taken' } } });
  await rent.click();
  await expect(page.getByText('Taken')).toBeVisible();
  await page.getByRole('button', { name: /^ok$/i }).click();
  // Its answer is lost: the offer tells.
  control({ next: { endpoint: 'distribution/rentProduct/', lose: true } });
  await rent.click();
  await expect(rent).toContainText('Rented out');

  await first.getByText('Treasure box').click();
  await expect(page.getByText('Item description')).toBeVisible();
  await page.getByTestId('btn_rent_edit').last().click();
  await expect(page.getByText('Item description')).toBeHidden();
  // Three steps back lead from the item's editor to the shop's own products, where the rented item
  // is now the first.
  await page.goBack();
  await page.goBack();
  await page.goBack();
  await expect(page.getByTestId('product_row_0')).toContainText('Treasure box');
});

test('offers that got lost can be asked for again', async ({ page }) => {
  await login(page);
  await page.getByTestId('tab_ProductsCommon').click();
  // The refusal has to be in place before the offers are opened, because the list asks for them by
  // itself.
  control({ next: { endpoint: 'distribution/rent/', refuse: { msg: 'Busy' } } });
  await page.getByTestId('btn_products_rent').click();
  await page.getByTestId('btn_rent_start').click();
  await expect(page.getByTestId('btn_load_retry')).toBeVisible();
  // The end of an empty list is no reason to ask for more.
  expect(requestsTo('distribution/rent/')).toHaveLength(1);
  await page.getByTestId('btn_load_retry').click();
  await expect(page.getByTestId('rent_row_0')).toBeVisible();
});

test('whoever comes back from an offer finds the list as long as it was', async ({ page }) => {
  await login(page);
  await page.getByTestId('tab_ProductsCommon').click();
  await page.getByTestId('btn_products_rent').click();
  await page.getByTestId('btn_rent_start').click();
  // The seventeenth row isn't there at first: the list grows as it is scrolled.
  const further = page.getByTestId('rent_row_16');
  // Each round scrolls to the last row there is, which makes the list fetch more, and then tries
  // for the wanted one. The short limit matters: without it the first round would spend its time
  // waiting for a row that needs another scroll.
  await expect(async () => {
    await page
      .getByTestId(/^rent_row_/)
      .last()
      .scrollIntoViewIfNeeded();
    await further.scrollIntoViewIfNeeded({ timeout: 2000 });
  }).toPass();
  // No finger is so quick that the list hasn't come to rest.
  await settle(page);
  await further.click({ position: { x: 40, y: 40 } });
  await expect(page.getByText('Item description')).toBeVisible();
  // The requests that filled the list are dropped, so that whatever is recorded afterwards comes
  // from the return.
  control({ forgetRequests: true });
  await page.goBack();
  await lookAway(page);
  // A request that must not come can't be waited for, so it gets half a second to show itself.
  await page.waitForTimeout(500);
  expect(requestsTo('distribution/rent/')).toEqual([]);
  // Row 16 in view proves both the length of the list and its place: a list begun anew would end
  // earlier or stand at the top.
  await expect(further).toBeInViewport();
});
