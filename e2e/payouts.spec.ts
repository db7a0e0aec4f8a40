/*
 * These tests take a shop through its money: choosing a way to be paid, binding to the tax
 * service, reading the history and withdrawing. A test opens its screen through a helper, decides
 * the fate of a coming request with `control` or `loseAnswer`, acts, and compares the screen with
 * the recorded requests or the marketplace's own finance record. The rule behind the withdrawal
 * tests is that a payout of unknown outcome is neither called sent without evidence nor sent
 * twice. Faults are set before the click that meets them, and a held request stays unanswered
 * until the test releases it.
 */
import type { Page } from '@playwright/test';

import type { CountryName } from '../marketplace/countries/Country';
import { financeOf } from '../marketplace/state/finance';
import { taxServiceOf } from '../marketplace/state/taxService';
import { control, expect, login, loseAnswer, test } from './journey';
import { heading, readRefusal, requestsTo } from './orderScreen';
import { chooseType, openMethods } from './payoutMethods';

const SPANISH_SHOP = 1;
const RUSSIAN_SHOP = 101;
/**
 * Passes the Luhn checksum: the eight fours, doubled, make 64 and the eight twos 16, together 80,
 * a multiple of ten.
 */
const CARD = '4242 4242 4242 4242';

test('a shop is paid to a new card, to PayPal and to its account again', async ({ page }) => {
  await openMethods(page);
  await page.getByTestId('btn_payout_method_add').click();
  await chooseType(page, 'FinanceCard_');
  const number = page.getByTestId('input_card_number');
  const save = page.getByTestId('btn_payout_save');
  // One more in the last digit makes the checksum 81, so the number has its full length but can't
  // be real.
  await number.fill('4242 4242 4242 4243');
  // With the holder filled in as well, the bad number alone is what keeps the save button hidden.
  await page.getByTestId('input_card_holder').fill('OLIVIA MARSH');
  await expect(save).toBeHidden();
  await expect(number).toHaveAttribute('aria-invalid', 'true');
  await number.fill(CARD);
  await expect(number).not.toHaveAttribute('aria-invalid', 'true');

  control({ next: { endpoint: 'finance/addCard/', refuse: { msg: 'The bank knows no such card' } } });
  await save.click();
  await readRefusal(page, 'The bank knows no such card');
  // A refusal leaves the form as it was typed, so the next press can send the same card.
  await expect(number).toHaveValue(CARD);
  // What never arrives is sent again.
  await loseAnswer(page, 'finance/addCard/', () => save.click());
  await readRefusal(page, 'Data saved');
  await expect(page.getByText('**** 4242')).toBeVisible();
  await expect(page.getByTestId('payout_method_card')).toBeChecked();
  // Several requests have gone out by now, so the last one is compared. The spaces of the typed
  // number are gone from it.
  expect(requestsTo('finance/addCard/').at(-1)?.body).toEqual({
    number: CARD.replaceAll(' ', ''),
    card_holder: 'OLIVIA MARSH',
  });

  await page.getByLabel('Edit: PayPal').click();
  await page.getByTestId('input_paypal').fill('Money@shop.example');
  await save.click();
  await readRefusal(page, 'Data saved');
  await expect(page.getByText('Money@shop.example')).toBeVisible();

  control({ next: { endpoint: 'finance/changeWithdrawalMethod/', refuse: { msg: 'Not today' } } });
  await page.getByTestId('payout_method_rs').click();
  await readRefusal(page, 'Not today');
  // The choice must not move before the marketplace agrees: after a refusal the earlier way is
  // still the checked one.
  await expect(page.getByTestId('payout_method_paypal')).toBeChecked();
  await page.getByTestId('payout_method_rs').click();
  await expect(page.getByTestId('payout_method_rs')).toBeChecked();
  // Choosing the account again doesn't erase the PayPal address; it stays saved beside the choice.
  expect(financeOf(SPANISH_SHOP)).toMatchObject({ chosen: 'rs', paypal: 'Money@shop.example' });
});

test('a way to be paid that is newer than the app asks for its update', async ({ page }) => {
  // Matches `finance/` only when a query or the end follows, so a request such as
  // `finance/addCard/` passes untouched.
  await page.route(/\/finance\/(\?|$)/, async (route) => {
    const response = await route.fetch();
    const body = await response.text();
    // Only the type's name is changed in the real answer, so the rest of the list stays something
    // the app can read.
    await route.fulfill({ response, body: body.replaceAll('"FinancePaypal"', '"FinanceWallet"') });
  });
  await openMethods(page);
  await page.getByTestId('btn_payout_method_add').click();
  await chooseType(page, 'FinanceWallet_');
  await readRefusal(page, 'Update the app to the latest version');
  // An unknown type must not block the screen: the card can still be chosen after the refusal.
  await chooseType(page, 'FinanceCard_');
  await expect(page.getByTestId('input_card_number')).toBeVisible();
});

test('a card that is still being saved shows so when its form is opened again', async ({ page }) => {
  await openMethods(page);
  await page.getByTestId('btn_payout_method_add').click();
  await chooseType(page, 'FinanceCard_');
  await page.getByTestId('input_card_number').fill(CARD);
  await page.getByTestId('input_card_holder').fill('OLIVIA MARSH');
  control({ next: { endpoint: 'finance/addCard/', hold: true } });
  await page.getByTestId('btn_payout_save').click();
  // Leaving before the request is out would test an abandoned form instead of a save under way.
  await expect.poll(() => requestsTo('finance/addCard/')).toHaveLength(1);
  await page.goBack();
  // One step back from the form is the choice of types, so the same form can be opened from there
  // directly.
  await chooseType(page, 'FinanceCard_');
  await expect(page.getByTestId('btn_payout_save')).toBeVisible();
  control({ release: 'finance/addCard/' });
  await expect(page.getByText('**** **** **** 4242')).toBeVisible();
});

test('a PayPal address that is refused after its form was left is there again', async ({ page }) => {
  await openMethods(page);
  await page.getByTestId('btn_payout_method_add').click();
  await chooseType(page, 'FinancePaypal_');
  await page.getByTestId('input_paypal').fill('money@shop.example');
  const endpoint = 'finance/addPaypal/';
  // The refusal is decided now but delivered only at the release, when the form is no longer there
  // to show it.
  control({ next: { endpoint, hold: true, refuse: { msg: 'Nobody has this address' } } });
  await page.getByTestId('btn_payout_save').click();
  await expect.poll(() => requestsTo(endpoint)).toHaveLength(1);
  await page.goBack();
  // The form has to be gone before the release, or the refusal would simply arrive on the open
  // form.
  await expect(page.getByTestId('input_paypal')).toBeHidden();
  control({ release: endpoint });
  await readRefusal(page, 'Nobody has this address');
  await chooseType(page, 'FinancePaypal_');
  await expect(page.getByTestId('input_paypal')).toHaveValue('money@shop.example');
});

test('a self-employed shop in Russia is bound to the tax service, and reads its notices', async ({
  page,
}) => {
  await openMethods(page, 'Russia');
  await page.getByTestId('btn_payout_method_add').click();
  await chooseType(page, 'FinanceAccountSE_6');
  const number = page.getByTestId('input_tax_number');
  const ask = page.getByTestId('btn_tax_request');
  await number.fill('7701');
  await ask.click();
  await expect(page.getByRole('alert')).toContainText('A self-employed person’s number has 12 digits');
  // Nothing goes on unless the tax service has the request.
  control({ next: { endpoint: 'fns/sendFnsBindRequest/', refuse: { msg: 'Come back later' } } });
  // Twelve digits once the spaces are left out, so the length check that turned down `7701` lets
  // this one through.
  await number.fill('7701 2345 6789');
  await ask.click();
  await readRefusal(page, 'Come back later');
  // The number is still in the field, and the refusal was set for one request, so a second press
  // is enough.
  await ask.click();
  const check = page.getByTestId('btn_tax_status');
  await expect(check).toHaveText('Check status');
  const service = taxServiceOf(RUSSIAN_SHOP);

  service.request_status = 'FAILED';
  await check.click();
  await expect(page.getByText('Request declined')).toBeVisible();
  // The same button first checks and then offers a new request. Filtering by text waits for the
  // change, so the click can't land on the old meaning.
  await check.filter({ hasText: 'Create a new request' }).click();
  await ask.click();
  await expect(check).toHaveText('Check status');
  // The screen has asked by itself.
  await expect(check).toBeEnabled();
  // Changed only once the button is enabled again, so that the press below, and not the screen's
  // own check, is the one that sees it.
  service.askedAt = 0;
  await check.click();
  await expect(check).toBeHidden();
  await page.goBack();
  await expect(page.getByTestId('finance_type_FinanceAccountSE_6')).toBeVisible();
  await page.goBack();
  await page.getByTestId('btn_tax_notices').click();
  await expect(page.getByText('Unread (3)')).toBeVisible();
  await page.getByTestId('tax_notice_705').click();
  await expect(heading(page, 'The marketplace is connected')).toBeVisible();
  await page.getByTestId('btn_tax_notice_delete').click();
  await page.getByTestId('btn_tax_notice_remove').click();
  // From 3 to 2: a notice that was opened and then deleted lowers the count once, not twice.
  await expect(page.getByText('Unread (2)')).toBeVisible();
  await expect(page.getByTestId('tax_notice_705')).toBeHidden();
});

/**
 * Doesn't wait for the finances to load, so a test can also use it while that read is made to
 * fail.
 */
async function openFinances(page: Page, place?: CountryName) {
  await login(page, 'director', undefined, place);
  await page.getByRole('tab', { name: 'Progress' }).click();
  await page.getByTestId('progress_tab_2').click();
}

test('money is withdrawn once, and never on a guess', async ({ page }) => {
  await openFinances(page);
  await expect(page.getByText('€ 1 284.6')).toBeVisible();
  await page.getByTestId('btn_finance_withdraw').click();
  const sum = page.getByTestId('input_withdrawal');
  const withdraw = page.getByTestId('btn_withdraw');
  // The balance of 1 284.6 would cover this sum; it is one cent over the separate limit of 1 000.
  await sum.fill('1000.01');
  await expect(page.getByText('The withdrawal amount exceeds € 1 000')).toBeVisible();
  await expect(withdraw).toBeHidden();
  // Could be read as one thousand or as one with three decimals, so it is not accepted at all. A
  // comma before two decimals, as in `100,50` below, is clear enough.
  await sum.fill('1.000');
  await expect(withdraw).toBeHidden();
  await page.getByTestId('amount_0').click();
  await expect(sum).toHaveValue('1000');
  await expect(withdraw).toBeVisible();
  await sum.fill('100,50');
  control({ next: { endpoint: 'finance/withdraw/', refuse: { msg: 'The bank is closed' } } });
  await withdraw.click();
  await expect(page.getByRole('alert')).toContainText('The bank is closed');
  await page.getByText('Ok', { exact: true }).click();
  await expect(sum).toHaveValue('100,50');

  // Neither a dropped request nor an answer of an unexpected shape says that money has moved, so
  // no success is shown and the sum stays for another try.
  for (const fault of [{ drop: true }, { body: [] }]) {
    control({ next: { endpoint: 'finance/withdraw/', ...fault } });
    await withdraw.click();
    await readRefusal(page, 'Something went wrong');
    await expect(sum).toHaveValue('100,50');
  }

  // The server pays, and its answer is lost on the way.
  await loseAnswer(page, 'finance/withdraw/', () => withdraw.click(), { isDone: true });
  await readRefusal(page, 'Request successfully sent');
  // 1 284.6 less 100.5 is 1 184.1: of all the presses so far, only one has taken money.
  await expect(page.getByText('€ 1 184.1')).toBeVisible();
  await expect(page.getByText('€ 100.5', { exact: true })).toBeVisible();
  // The typed comma goes out as a point, and the sum travels as text with both decimals.
  expect(requestsTo('finance/withdraw/').at(-1)?.body).toEqual({ sum: '100.50' });

  // As much was earned as was paid out.
  await page.getByTestId('btn_finance_withdraw').click();
  await sum.fill('10');
  // The balance stays at 1 184.10 although 10 is withdrawn, so the app has to accept the answer
  // itself as success and not look for a fall.
  control({ next: { endpoint: 'finance/withdraw/', result: { balance: '1184.10' } } });
  await withdraw.click();
  await readRefusal(page, 'Request successfully sent');
});

test('a card that takes no more money leads to the other ways to be paid', async ({ page }) => {
  await openFinances(page);
  financeOf(SPANISH_SHOP).chosen = 'card';
  await page.getByTestId('btn_finance_withdraw').click();
  // Below the 1 000 that limits a withdrawal in the test above, so the message comes from a lower
  // limit for cards.
  await page.getByTestId('input_withdrawal').fill('600');
  await page.getByTestId('btn_withdraw').click();
  await expect(page.getByText('The withdrawal limit to a bank card has been exceeded')).toBeVisible();
  // After the message the same button no longer sends the sum but leads to the list of ways to be
  // paid.
  await page.getByTestId('btn_withdraw').click();
  await expect(page.getByTestId('payout_method_rs')).toBeVisible();
});

test('the history grows day by day, also after a failure', async ({ page }) => {
  // Also the newest day that the start has asked for is unknown.
  control({ next: { endpoint: 'finance/', times: 20, refuse: { msg: 'Busy' } } });
  await openFinances(page);
  await page.getByTestId('btn_load_retry').waitFor();
  // A history that couldn't be read must not be presented as an empty one.
  await expect(page.getByTestId('btn_finance_empty')).toBeHidden();
  // Takes back what is left of the twenty refusals, so that the retry gets a real answer.
  control({ reset: true });
  await page.getByTestId('btn_load_retry').click();
  await page.getByText('Payout to the bank account').first().click();
  await expect(page.getByText('We have made a transfer')).toBeVisible();
  await page.getByTestId('btn_modal_close').click();
  const more = page.getByTestId('btn_finance_more');
  await more.click();
  await expect(page.getByText('Promo code for a customer')).toBeVisible();
  await more.click();
  await expect(more).toBeHidden();
});

test('a shop that is paid on fixed days tells a penalty from its earnings', async ({ page }) => {
  await openFinances(page, 'Brazil');
  // Finds a row by its title, climbs two elements to reach the sum beside it, and returns the
  // colour the browser computed. That makes colours comparable as plain strings.
  const colorOf = (title: RegExp) => {
    const row = page.getByText(title).first().locator('../..');
    return row.getByText(/^R\$/).evaluate((sum) => getComputedStyle(sum).color);
  };
  const earned = await colorOf(/^Order 50380/);
  expect(await colorOf(/^Order 50377/)).toBe(earned);
  expect(await colorOf(/^The shop cancelled an order/)).not.toBe(earned);
});

test('a new shop goes on from its card to the next step', async ({ page }) => {
  // `as const` keeps the step's literal type, which would widen to `string` in a variable.
  const shop = { city: 'Valencia', doneSteps: ['mainData' as const] };
  control({ change: { user: 107, shop } });
  await login(page, 'newDirector');
  await page.getByTestId('btn_reg_step_finance').click();
  await chooseType(page, 'FinanceCard_');
  // Four digits leave the save button in place, and the complaint comes on the press. A number of
  // full length that fails the checksum hides the button instead.
  await page.getByTestId('input_card_number').fill('4242');
  await page.getByTestId('btn_payout_save').click();
  await readRefusal(page, 'Check that the data entered is correct');
  await page.getByTestId('input_card_number').fill(CARD);
  await page.getByTestId('input_card_holder').fill('OLIVIA MARSH');
  await page.getByTestId('btn_payout_save').click();
  await expect(page.getByTestId('btn_reg_step_products')).toBeVisible();
});

test.describe('a payout under way', () => {
  const openWithdrawal = async (page: Page) => {
    await openFinances(page);
    await page.getByTestId('btn_finance_withdraw').click();
  };
  const withdraw = async (page: Page, sum: string) => {
    await page.getByTestId('input_withdrawal').fill(sum);
    await page.getByTestId('btn_withdraw').click();
  };
  // Counts requests, not payouts that succeeded: a held or refused one counts too. It is a
  // function so that `expect.poll` can call it again and again.
  const countPayouts = () => requestsTo('finance/withdraw/').length;

  test('is seen wherever the user comes back, not sent twice, and its end is told once', async ({ page }) => {
    await openWithdrawal(page);
    control({ next: { endpoint: 'finance/withdraw/', hold: true } });
    await withdraw(page, '100');
    await expect.poll(countPayouts).toBe(1);
    await page.goBack();
    await page.getByTestId('btn_finance_withdraw').click();
    await expect(page.getByTestId('input_withdrawal')).toHaveValue('100');
    // The sum is shown but locked, because a changed one would amount to a second payout while the
    // first is open.
    await expect(page.getByTestId('input_withdrawal')).not.toBeEditable();
    await expect(page.getByTestId('btn_withdraw')).toBeVisible();
    await page.goBack();
    control({ release: 'finance/withdraw/' });
    await readRefusal(page, 'Request successfully sent');
    await expect(page.getByText('€ 1 184.6')).toBeVisible();
    // Dismissing the message ends it: the balance on screen brings no second alert for the same
    // payout.
    await expect(page.getByRole('alert')).toBeHidden();
    expect(countPayouts()).toBe(1);
  });

  test('keeps the next one waiting while nobody can say what became of it', async ({ page }) => {
    await openWithdrawal(page);
    await page.route('**/finance/?*', async (route) => {
      // Reads of the finances pass until the payout has been requested. From then on they are
      // refused, so the history can't reveal what became of it.
      if (countPayouts() === 0) return route.continue();
      await route.fulfill({ json: { status: 0, errors: [{ code: 1, msg: 'Busy' }] } });
    });
    // The payout is carried out and only its answer is lost, as the lower balance at the end
    // shows.
    control({ next: { endpoint: 'finance/withdraw/', lose: true } });
    await withdraw(page, '100');
    const lookAgain = page.getByTestId('btn_load_retry');
    const unsure = page.getByRole('alert').filter({ has: lookAgain });
    await expect(unsure).toContainText('Please check your internet connection');
    await expect(page.getByText('No internet connection!')).toBeHidden();
    await page.goBack();
    // The finances are opened anew, and can't be read either: it is said beside the way to the next one, too.
    await page.getByTestId('progress_tab_0').click();
    await page.getByTestId('progress_tab_2').click();
    await expect(unsure).toContainText('Please check your internet connection');
    await expect(page.getByText('Something went wrong')).toBeHidden();
    await page.getByTestId('btn_finance_withdraw').click();
    await expect(page.getByTestId('input_withdrawal')).not.toBeEditable();

    // With the finances readable again, one more look finds the payout in them, and nothing has to
    // be sent a second time.
    await page.unrouteAll();
    // More than one screen may hold such a button by now, and a locator that matches several
    // refuses to click.
    await lookAgain.last().click();
    await readRefusal(page, 'Request successfully sent');
    await expect(page.getByText('€ 1 184.6')).toBeVisible();
    await expect(page.getByText('Something went wrong')).toBeHidden();
    expect(countPayouts()).toBe(1);
  });

  test('that is refused when its user has left can be asked for again as it was typed', async ({ page }) => {
    await openWithdrawal(page);
    control({ next: { endpoint: 'finance/withdraw/', hold: true, refuse: { msg: 'The bank is closed' } } });
    await withdraw(page, '100,50');
    await expect.poll(countPayouts).toBe(1);
    await page.goBack();
    control({ release: 'finance/withdraw/' });
    await readRefusal(page, 'The bank is closed');
    await page.getByTestId('btn_finance_withdraw').click();
    // The text comes back with its comma, as it was typed, and not as the `100.50` that is sent.
    await expect(page.getByTestId('input_withdrawal')).toHaveValue('100,50');
    await page.getByTestId('btn_withdraw').click();
    await readRefusal(page, 'Request successfully sent');
    await page.getByTestId('btn_finance_withdraw').click();
    // Once the payout has succeeded, the remembered sum is dropped, so it can't be sent again by
    // accident.
    await expect(page.getByTestId('input_withdrawal')).toHaveValue('');
  });

  test('is not called sent because the balance has fallen', async ({ page }) => {
    await openWithdrawal(page);
    control({ next: { endpoint: 'finance/withdraw/', drop: true } });
    // The balance falls to 1 272.6 for another reason while the request is dropped. Taking any
    // fall as proof would report a payout that never happened.
    financeOf(SPANISH_SHOP).balance -= 12;
    await withdraw(page, '100');
    await readRefusal(page, 'Something went wrong');
    await expect(page.getByTestId('input_withdrawal')).toHaveValue('100');
  });

  test('is found out also when the app was ended in between', async ({ page }) => {
    await openWithdrawal(page);
    control({ next: { endpoint: 'finance/withdraw/', lose: true } });
    // Nothing tells the app what became of it, until it is started again.
    const isPaid = () => financeOf(SPANISH_SHOP).balance < 1200;
    let isEnded = false;
    // `isPaid` compares with 1 200, which lies between 1 284.6 before the payout and 1 184.6 after
    // it. The finances are cut off from the payout until the reload sets `isEnded`.
    await page.route('**/finance/?*', (route) => (isPaid() && !isEnded ? route.abort() : route.continue()));
    await withdraw(page, '100');
    // Reloading before the marketplace has paid could cut the request off, and there would be
    // nothing to find out.
    await expect.poll(isPaid).toBe(true);
    // Told before the new start asks for anything.
    page.once('framenavigated', () => (isEnded = true));
    await page.reload();
    await readRefusal(page, 'Request successfully sent');
    expect(countPayouts()).toBe(1);
  });

  test('is told from one that another phone has asked for', async ({ page, takeAnotherPhone }) => {
    await openWithdrawal(page);
    const other = await takeAnotherPhone();
    await openWithdrawal(other);
    // The sum is the same as the first phone's below, so the amount alone can't tell the two
    // payouts apart.
    await withdraw(other, '50');
    await readRefusal(other, 'Request successfully sent');
    // The first phone last read the history before that.
    control({ next: { endpoint: 'finance/withdraw/', drop: true } });
    await withdraw(page, '50');
    await readRefusal(page, 'Something went wrong');
  });
});
