import type { Page } from '@playwright/test';

import { control, expect, login, test } from './journey';
import { requestsTo, startAtOrder } from './orderScreen';

const search = (page: Page) => page.getByTestId('input_faq_search');
const questions = (page: Page) => page.getByTestId(/^faq_question_/);
const back = (page: Page) => page.getByRole('button', { name: 'Back' }).last().click();

test('what the support has written comes first, then the help is searched and read', async ({ page }) => {
  await login(page);
  await page.getByTestId('tab_Chats').click();
  await page.getByTestId('btn_chats_help').click();
  await expect(page.getByTestId('faq_new_message')).toContainText('Your Friday hours are live now');
  await page.getByTestId('btn_faq_new_message').click();
  await expect(page.getByTestId('chat_message').last()).toContainText('Your Friday hours');
  await back(page);
  await page.getByTestId('hint').click();
  await expect(page.getByTestId('hint')).toBeHidden();

  // The answer to the first letters comes last.
  control({ next: { endpoint: 'faq/find/', hold: true } });
  await search(page).fill('pa');
  await expect.poll(() => requestsTo('faq/find/')).toHaveLength(1);
  await search(page).fill('photo');
  await expect(questions(page)).toHaveCount(2);
  const late = page.waitForResponse(/faq\/find/);
  control({ release: 'faq/find/' });
  await late;
  await expect(questions(page)).toHaveCount(2);
  await questions(page).last().click();
  await expect(page.getByText(/Daylight, a plain wall/)).toBeVisible();
  await expect(page.getByTestId('btn_article_yes')).toBeHidden();
  await back(page);
  await expect(search(page)).toHaveValue('photo');
  await search(page).fill('photograph of a cactus');
  await expect(page.getByText('Sorry, nothing was found')).toBeVisible();
});

test('the help that is opened from the support’s chat is searched at once', async ({ page }) => {
  await login(page);
  await page.getByTestId('tab_Chats').click();
  await page.getByText('Quenvar Support Team').first().click();
  await expect(page.getByTestId('chat_message').first()).toBeVisible();
  // The live channel may only just be opened.
  await expect(async () => {
    control({ publish: { event: 'ticket-delete' } });
    await expect(page.getByTestId('btn_ticket_help')).toBeVisible({ timeout: 500 });
  }).toPass();
  await page.getByTestId('btn_ticket_help').click();
  await expect(questions(page).first()).toBeVisible();
  await expect(search(page)).toBeVisible();
});

test('help that did not come is asked for again, in the tab where it was opened', async ({ page }) => {
  await login(page);
  await page.getByTestId('tab_More').click();
  control({ next: { endpoint: 'faq/index/', refuse: { msg: 'Not now' } } });
  await page.getByTestId('menu_support').click();
  await page.getByTestId('btn_load_retry').click();
  await questions(page).first().click();
  await expect(page.getByText(/^Fifteen minutes/)).toBeVisible();
  await back(page);
  await back(page);
  await expect(page.getByTestId('menu_support')).toBeVisible();
});

test('an order has answers of its own, and an article that is rated once', async ({ page }) => {
  await startAtOrder(page, 50412);
  await page.getByTestId('faq_order_101').click();
  await expect(page.getByText(/^Fifteen minutes/)).toBeVisible();
  await page.getByTestId('faq_order_102').click();
  await expect(page.getByText(/^Fifteen minutes/)).toBeHidden();

  await page.getByTestId('faq_article_301').click();
  await page.getByTestId('btn_article_no').click();
  await expect(page.getByText('Thank you for your feedback!')).toBeVisible();
  await expect.poll(() => requestsTo('faq/setUseful/')).toMatchObject([{ body: { id: '301', value: '2' } }]);
  await back(page);
  await expect(page.getByTestId('faq_article_301')).toBeVisible();
});
