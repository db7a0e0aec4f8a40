/*
 * Follows the Progress tab through yesterday's figures, finance, sales by period, reviews and
 * sales settings, as seen by different roles. Many steps arrange one failed answer just before the
 * press that needs it, then check what stays on the screen and what a retry brings. Roles and
 * reviews are changed directly in the marketplace's state while the app is open, so the app learns
 * of them only when it asks again. The log of requests shows where something was fetched anew and
 * where it was not.
 */
import type { Locator, Page } from '@playwright/test';

import { COURIER, MANAGER, staff } from '../marketplace/state/staff';
import { control, expect, login, pullDown, takeAnswer, test, type Role } from './journey';
import { heading, readRefusal, recordOf, requestsTo } from './orderScreen';

/**
 * The order whose review stays withheld until its `hasUserReview` is set.
 */
const UNRATED = 50380;

async function openProgress(page: Page, role?: Role) {
  await login(page, role);
  // A manager has to read what has changed before anything else.
  if (role === 'manager') await page.getByText('Aware', { exact: true }).click();
  await page.getByTestId('tab_Progress').click();
  await expect(heading(page, 'Progress')).toBeVisible();
}

test('yesterday is told at once, with all of its figures behind it', async ({ page }) => {
  // The difference itself has no sign: 12.5 with `isPositive` false is what has to be shown as
  // -12.5%.
  const main = { day: 'Thursday', currency: 'EUR', sum: '412.5', diff: { isPositive: false, value: 12.5 } };
  const categories = [{ name: 'Orders', items: [{ name: 'Completed', value: 7 }] }];
  control({ next: { endpoint: 'progress/statsPerDay/', result: { main, categories } } });
  await openProgress(page);
  await expect(page.getByTestId('progress_yesterday')).toContainText('€ 412.5-12.5%');
  // What is known stays when it can't be fetched anew.
  control({ next: { endpoint: 'progress/statsPerDay/', refuse: {} } });
  await page.getByTestId('progress_yesterday').click();
  await expect(page.getByText('-12.5% compared to the previous day')).toBeVisible();
  // The retry is offered beside the old figures, not in their place.
  await expect(page.getByTestId('btn_load_retry')).toBeVisible();
  await page.goBack();

  // The wait for the new window starts before the press, or its opening could be missed.
  const opened = page.waitForEvent('popup');
  await page.getByTestId('news_0').click();
  expect((await opened).url()).toContain('peonies-are-in-season');
});

test('a director to whom a colleague gives another role sees no more than that role does', async ({
  page,
}) => {
  const DIRECTOR = 101;
  const member = staff.find(({ id }) => id === DIRECTOR)!;
  await openProgress(page);
  await page.getByTestId('progress_tab_2').click();
  const more = page.getByTestId('btn_finance_more');

  /** The app then asks anew who the user is. */
  const breakOver = async (endpoint: string, press: Locator) => {
    // A plain server error, unlike the refusals elsewhere: it is what makes the app look up the
    // user's role.
    control({ next: { endpoint, http: 500 } });
    await press.click();
  };
  await expect(more).toBeVisible();
  // Changed before the failure, so that the role the app then reads is already the new one.
  member.role = MANAGER;
  await breakOver('finance/', more);
  await page.getByText('Ok', { exact: true }).click();
  await expect(more).toBeHidden();
  // The finance tab doesn't exist for a manager, so the tab that was open is gone and the first
  // one has to take over.
  await expect(page.getByTestId('progress_tab_0')).toHaveAttribute('aria-selected', 'true');

  member.role = COURIER;
  await page.getByTestId('progress_tab_1').click();
  await expect(page.getByTestId('stats_chart')).toBeVisible();
  await breakOver('progress/salesStats/', page.getByTestId('stats_period_month'));
  // A courier has other tabs altogether, so the user ends up outside Progress.
  await expect(page.getByTestId('tab_CourierOrders')).toBeVisible();
});

test('sales by period: each is fetched once, and a failed one says so', async ({ page }) => {
  await openProgress(page, 'manager');
  await expect(page.getByText('Finance Summary')).toBeHidden();
  await page.getByTestId('progress_tab_1').click();
  const chart = page.getByTestId('stats_chart');
  const point = page.getByTestId('stats_point');
  // The days count from 0: 6 is the last of a week, 29 the last of 30 days, and 7 would be one too
  // many for a week.
  await page.getByTestId('stats_chart_6').click();
  await expect(point).toContainText('€');

  control({ next: { endpoint: 'progress/salesStats/', refuse: {} } });
  await page.getByTestId('stats_period_month').click();
  await expect(page.getByRole('alert')).toBeVisible();
  // The week's chart must not stand under the heading of a month that could not be loaded.
  await expect(chart).toBeHidden();
  await page.getByTestId('btn_load_retry').click();
  await expect(page.getByTestId('stats_chart_29')).toBeAttached();
  // The day chosen in the week means nothing in the month, so the choice is cleared.
  await expect(point).toBeEmpty();
  await page.getByTestId('stats_mode_cheque').click();
  await page.getByTestId('stats_period_week').click();
  await expect(page.getByTestId('stats_chart_7')).toBeHidden();
  await expect(page.getByTestId('stats_mode_cheque')).toBeChecked();
  // The week, the month that failed, and its retry. Going back to the week and changing to the
  // average sum have used what was already there.
  expect(requestsTo('progress/salesStats/').map(({ query }) => query.date_count)).toEqual(['7', '30', '30']);
});

test('a rating leads to each review, and a withheld one opens once the customer is rated', async ({
  page,
}) => {
  await openProgress(page);
  control({ next: { endpoint: 'progress/rating/', drop: true } });
  await page.getByTestId('progress_ProgressRating').click();
  await page.getByTestId('btn_load_retry').click();
  await expect(page.getByText('Total reviews: 34')).toBeVisible();
  const stars = page.getByTestId('review_50355').getByRole('img', { name: '5 / 5' }).first();
  // With the `u` flag a star counts as one character, whatever its code, so this is exactly five
  // of them.
  await expect(stars).toHaveText(/^.{5}$/u);

  control({ next: { endpoint: 'progress/ratingFeedback/', drop: true } });
  await page.getByTestId('rating_mark_3').click();
  await page.getByTestId('btn_load_retry').click();
  await expect(page.getByText('two of the roses hung their heads')).toBeVisible();
  await page.getByTestId('rating_mark_0').click();
  await page.getByTestId('btn_reviews_more').click();
  await expect(page.getByText('It was meant for the morning')).toBeAttached();

  const review = page.getByTestId(`review_${UNRATED}`);
  await expect(review).toContainText('Review Hidden');
  await page.getByTestId(`review_answer_${UNRATED}`).click();
  await expect(page.getByTestId('btn_client_review_start')).toBeVisible();
  // Does in the marketplace what rating the customer would do, without going through that form.
  // The app isn't told, so the review can only open if it is read again on the way back.
  recordOf(UNRATED).fields.hasUserReview = 1;
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(review).toContainText('The peonies opened over the weekend');
  // The renewal begins at the start of the list, although more reviews had been loaded after the
  // first ones.
  expect(requestsTo('progress/rating/').at(-1)?.query).toMatchObject({ offset: '0', limit: '20' });
  await page.goBack();
  await page.getByTestId('progress_yesterday').click();
});

test('the reviews that were loaded stay after a pull that failed', async ({ page }) => {
  await openProgress(page);
  await page.getByTestId('progress_ProgressRating').click();
  const more = page.getByTestId('btn_reviews_more');
  await more.click();
  const last = page.getByText('It was meant for the morning');
  await expect(last).toBeAttached();
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, -9999);
  // Makes sure that the list has really reached its top, where a pull begins.
  await expect(page.getByText('Total reviews: 34')).toBeInViewport();
  control({ next: { endpoint: 'progress/rating/', refuse: { msg: 'Not now' } } });
  // The wait for the answer is set up before the pull that asks for it.
  await Promise.all([takeAnswer(page, 'progress/rating/'), pullDown(page)]);
  await page.getByTestId('btn_load_retry').click();
  await expect(page.getByTestId('btn_load_retry')).toBeHidden();
  // This review came with the second load. A renewal that brought only the first part back would
  // lose it.
  await expect(last).toBeAttached();
});

test('fee, bonuses and participation hold only once the marketplace has said so', async ({ page }) => {
  await openProgress(page);
  await page.getByTestId('progress_ProgressSalesSettings').click();
  const participation = page.getByTestId('switch_ovanti');
  await expect(participation).toBeChecked();
  control({ next: { endpoint: 'progress/updateOvanti/', refuse: { msg: 'Not today' } } });
  await participation.click();
  await readRefusal(page, 'Not today');
  // The refusal has been read and closed by now, so the switch shows what the marketplace holds
  // and not what was pressed.
  await expect(participation).toBeChecked();

  const commission = page.getByTestId('commission');
  // Without a change there is nothing to apply.
  await expect(page.getByTestId('commission_apply')).toBeDisabled();
  await page.getByTestId('commission_more').click();
  control({ next: { endpoint: 'distribution/updateCommission/', refuse: { msg: 'Too much' } } });
  await page.getByTestId('commission_apply').click();
  await readRefusal(page, 'Too much');
  // The text tells the fee in force, still 18, while the 19 that was chosen is kept. The next
  // press on apply sends it without another press on "more".
  await expect(commission).toContainText('Your fee is 18%.');
  await page.getByTestId('commission_apply').click();
  await expect(commission).toContainText('Your fee is 19%.');

  await participation.click();
  // Without participation the fee can't be set any more, but the bonuses below still can.
  await expect(page.getByTestId('commission_apply')).toBeHidden();
  await page.getByTestId('bonuses_less').click();
  await page.getByTestId('bonuses_apply').click();
  await expect(page.getByTestId('bonuses')).toContainText('4%.');
});

test('of what the marketplace doesn’t know nothing is told', async ({ page }) => {
  const categories = [{ name: 'Orders', items: [{ name: 'Completed', value: 7 }] }];
  // An empty array stands where the figures would be an object. It is answered twice because both
  // the tab and the page behind it ask for the day.
  control({ next: { endpoint: 'progress/statsPerDay/', result: { main: [], categories }, times: 2 } });
  await openProgress(page);
  // The text has to begin with the label, so no empty sum or currency may stand before it.
  await expect(page.getByTestId('progress_yesterday')).toHaveText(/^Statistics over/);
  await page.getByTestId('progress_yesterday').click();
  // The categories did come, and must not vanish together with the missing revenue.
  await expect(page.getByText('Completed', { exact: true })).toBeVisible();
  await expect(page.getByText('Daily revenue')).toBeHidden();
  await expect(page.getByText('compared to')).toBeHidden();
  await page.goBack();

  // One limit is unknown, yet the current 5% is known and has to be told. The fee has no values at
  // all, so its sentence is left out.
  const bonuses = { currentValue: '5', minValue: null, maxValue: '20' };
  control({ next: { endpoint: 'progress/salesSettings/', result: { commission: [], bonuses } } });
  await page.getByTestId('progress_ProgressSalesSettings').click();
  await expect(page.getByTestId('bonuses')).toContainText('5%.');
  await expect(page.getByText('Your fee is')).toBeHidden();
});

test('a florist has no such tab', async ({ page }) => {
  await login(page, 'florist');
  // Waits until the tabs are drawn; before that, a missing Progress tab would prove nothing.
  await expect(page.getByTestId('tab_Orders')).toBeVisible();
  await expect(page.getByTestId('tab_Progress')).toBeHidden();
});
