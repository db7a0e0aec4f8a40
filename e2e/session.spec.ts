/*
 * Drives the app through login, sign-up, lost connections and ended sessions, as a user meets them
 * in the browser. The tests steer the server's side with control, which has to be told of a
 * refusal, a held answer or an outage before the step that sends the request. What the screen
 * shows afterwards is the proof, and in one test also the list of requests. Tests that differ only
 * in role, moment or script are made in loops from tables.
 */
import { heading, startAtOrder } from './orderScreen';
import type { Page } from '@playwright/test';

import {
  comeBackOnline,
  control,
  expect,
  login,
  loseAnswer,
  openLoggedOut,
  PHONES,
  releaseAnswer,
  type Role,
  startAgain,
  test,
} from './journey';

const WELCOME = 'Automate your sales';

/**
 * The names stand in the order in which the tabs appear, which the login test checks too.
 */
const TABS: [Role, string[]][] = [
  ['director', ['Items', 'Orders', 'Chats', 'Progress', 'Profile']],
  ['florist', ['Items', 'Orders', 'Chats', 'Profile']],
  ['courier', ['Orders', 'Profile']],
];

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

/**
 * Returns only once the code's field is visible, so a caller can type the code at once. It starts
 * from the welcome screen, since it presses the login button first.
 */
async function askForCode(page: Page, phone: string) {
  await page.getByTestId('btn_start_login').click();
  await page.getByTestId('input_login').fill(phone);
  await page.getByText('Get code via SMS').click();
  await expect(page.getByTestId('input_smscode')).toBeVisible();
}

test('the onboarding shows once', async ({ page }) => {
  await page.goto('/');
  const next = page.getByText('Next', { exact: true });
  // With a ratio of 1 the whole title has to be on screen, so a slide that is in the page but
  // still off screen or half moved in doesn't count.
  const shows = (title: string) => expect(page.getByText(title).first()).toBeInViewport({ ratio: 1 });
  for (const title of ['paying', 'delivery', 'your brand']) {
    await next.click();
    await shows(title);
  }
  // Nobody in a hurry gets past the question.
  await next.dblclick();
  await shows('order notifications');
  await page.getByText('Later', { exact: true }).click();
  await expect(page.getByText(WELCOME)).toBeVisible();
  // A reload keeps what the browser has stored, so the welcome screen has to come straight back
  // without the slides.
  await page.reload();
  await expect(page.getByText(WELCOME)).toBeVisible();
});

test('a notice that was tapped while nobody was logged in isn’t for whoever comes next', async ({ page }) => {
  // An init script runs before the page's own scripts, so the notice is already there when the app
  // starts.
  await page.addInitScript(() => {
    Object.assign(window, { __LAUNCH_NOTICE__: { event: 'chats' } });
  });
  await openLoggedOut(page);
  await askForCode(page, PHONES.director);
  await page.getByTestId('input_smscode').fill('1234');
  await page.getByTestId('order_row_0').waitFor();
  // It would open only after a moment.
  await page.waitForTimeout(500);
  await expect(tab(page, 'Orders')).toHaveAttribute('aria-selected', 'true');
});

for (const [role, tabs] of TABS) {
  test(`a ${role} logs in and stays logged in`, async ({ page }) => {
    await openLoggedOut(page);
    await askForCode(page, PHONES[role]);
    await page.getByTestId('input_smscode').fill('1234');
    // Given a list, toHaveText checks the number and order of the tabs as well: a courier who also
    // saw Items would fail. Patterns are used because a plain string would have to equal a tab's
    // whole text.
    await expect(page.getByRole('tablist').last().getByRole('tab')).toHaveText(
      tabs.map((name) => new RegExp(name)),
    );
    // Nothing is typed from here on, so the tabs can only come from a session that outlived the
    // start.
    await startAgain(page);
    await expect(page.getByRole('tablist').last().getByRole('tab')).toHaveText(
      tabs.map((name) => new RegExp(name)),
    );
  });
}

test('a code that doesn’t come by WhatsApp is sent by SMS', async ({ page }) => {
  // The fake clock has to be in place before the page sets its timers, or runFor below couldn't
  // move them.
  await page.clock.install();
  await openLoggedOut(page);
  await page.getByTestId('btn_start_login').click();
  await page.getByTestId('input_login').fill(PHONES.director);
  // Reads the requests anew at each call, which lets expect.poll take the function itself.
  const asked = () =>
    control({})
      .requests.map(({ endpoint }) => endpoint)
      .filter((endpoint) => endpoint.startsWith('auth/send'));
  await page.getByTestId('btn_send_whatsapp').click();
  const code = page.getByTestId('input_smscode');
  await expect(code).toBeVisible();
  // The whole list is compared, so an SMS sent without being asked for would fail here.
  expect(asked()).toEqual(['auth/sendWhatsApp/']);
  // A minute of the page's timers runs off at once, and only then is the SMS button pressed.
  await page.clock.runFor(60_000);
  await page.getByTestId('btn_resend_sms').click();
  await expect.poll(asked).toEqual(['auth/sendWhatsApp/', 'auth/sendSms/']);
  await expect(page.getByTestId('btn_resend_sms')).toBeHidden();
  await code.fill('1234');
  await expect(tab(page, 'Orders')).toBeVisible();
});

test('a wrong code says so and the next one is taken', async ({ page }) => {
  await openLoggedOut(page);
  await askForCode(page, PHONES.director);
  const code = page.getByTestId('input_smscode');
  await code.fill('4321');
  await expect(page.getByTestId('sms_error')).toHaveText('Wrong code. Check it and try again');
  // The wrong code stays in the field. The next one is typed key by key, because fill would empty
  // the field itself and hide whether the app makes room: after 4321, the key 1 has to begin a new
  // code.
  await expect(code).toHaveValue('4321');
  await code.pressSequentially('1234');
  await expect(tab(page, 'Orders')).toBeVisible();
});

test('a new shop signs up, and a wrong code for one number says nothing of the next', async ({ page }) => {
  await openLoggedOut(page);
  await page.getByTestId('btn_start_reg').click();
  // Unlike askForCode, this neither presses a start button nor waits for the code's field, so it
  // also works when the number's screen is already open.
  const askFor = async (phone: string) => {
    await page.getByTestId('input_login').fill(phone);
    await page.getByText('Get code via SMS').click();
  };
  await askFor('34611222333');
  await page.getByTestId('input_smscode').fill('4321');
  await expect(page.getByTestId('sms_error')).toBeVisible();
  await page.getByText('Change number').click();
  await askFor('34611222334');
  // Seeing the second number first makes sure that the code's screen is open again. On the
  // number's own screen a missing error would prove nothing.
  await expect(page.getByText('+34 611 22 23 34')).toBeVisible();
  await expect(page.getByTestId('sms_error')).toBeHidden();
  await page.getByTestId('input_smscode').fill('1234');
  await expect(page.getByTestId('input_reg_email')).toBeVisible();
});

test('the same number gets another code at once, but nobody who has left is fetched back', async ({
  page,
}) => {
  await openLoggedOut(page);
  await askForCode(page, PHONES.director);
  await page.getByText('Change number').click();
  await page.getByText('Get code via SMS').click();
  await expect(page.getByTestId('input_smscode')).toBeVisible();

  await page.getByText('Change number').click();
  // The third request gets no answer until releaseAnswer, which leaves time to go back while it is
  // on its way.
  control({ next: { endpoint: 'auth/sendSms/', hold: true } });
  await page.getByText('Get code via SMS').click();
  // The button's going shows that the request has begun; going back earlier would test an ordinary
  // return.
  await expect(page.getByText('Get code via SMS')).toBeHidden();
  await page.goBack();
  await expect(page.getByText(WELCOME)).toBeVisible();
  await releaseAnswer(page, 'auth/sendSms/');
  // The late answer must not open the code's screen for somebody who is at the welcome screen
  // again.
  await expect(page.getByText(WELCOME)).toBeVisible();
});

test('a refused number keeps what was typed', async ({ page }) => {
  await openLoggedOut(page);
  control({ next: { endpoint: 'auth/sendSms/', refuse: { msg: 'Too many codes today' } } });
  await page.getByTestId('btn_start_login').click();
  await page.getByTestId('input_login').fill(PHONES.director);
  await page.getByText('Get code via SMS').click();
  await expect(page.getByText('Too many codes today')).toBeVisible();
  // The optional space lets both 34611 and 34 611 pass, so the check is about the number and not
  // its spacing.
  await expect(page.getByTestId('input_login')).toHaveValue(/34\s?611/);
});

test('a number typed as one dials it at home gets the code', async ({ page }) => {
  await openLoggedOut(page);
  await page.getByTestId('btn_start_login').click();
  const field = page.getByTestId('input_login');
  // The field is emptied first, so that nothing already in it comes before the typed digits. Keys
  // are then pressed one by one, as the number is rewritten while it grows: 80 29 600 00 01 has to
  // end as 375 29 600 00 01, with the leading 80 replaced by 375.
  await field.fill('');
  await field.pressSequentially('8 029 600 00 01');
  await expect(field).toHaveValue('375 29 600 00 01');
  await page.getByText('Get code via SMS').click();
  await expect(page.getByText('+375 29 600 00 01')).toBeVisible();
});

test('a session that the marketplace ended leads back to login', async ({ page }) => {
  await login(page);
  await expect(tab(page, 'Orders')).toBeVisible();
  // The app still holds its session at this point, and has to learn from the server after the
  // reload that it is over.
  control({ endSessions: true });
  await page.reload();
  await expect(page.getByText(WELCOME)).toBeVisible();
});

/**
 * Each entry has the words for the test's title, the way into the outage and out of it again, and
 * the check of where the user then is. The outage begins only after the screen in question is
 * ready, so that it hits the named step and not the login before it.
 */
const goneBefore: [string, (page: Page) => Promise<void>, (page: Page) => Promise<void>][] = [
  [
    'a code is asked for',
    async (page) => {
      await openLoggedOut(page);
      await page.getByTestId('btn_start_login').click();
      await page.getByTestId('input_login').fill(PHONES.director);
      control({ gone: true });
      await page.getByText('Get code via SMS').click();
      await comeBackOnline(page);
    },
    // The code has been sent after all, and waits to be typed.
    (page) => expect(page.getByTestId('input_smscode')).toBeVisible(),
  ],
  [
    'an order is looked for',
    async (page) => {
      await login(page);
      await page.getByTestId('btn_orders_search').click();
      await expect(page.getByTestId('order_row_0')).toBeVisible();
      control({ gone: true });
      await page.getByTestId('input_orders_search').fill('50407');
      await comeBackOnline(page);
    },
    (page) => expect(page.getByTestId('input_orders_search')).toHaveValue('50407'),
  ],
  [
    'an order is accepted',
    async (page) => {
      await startAtOrder(page, 50415);
      await expect(page.getByTestId('btn_order_accept')).toBeVisible();
      // The click is handed over as a function, so that loseAnswer decides when it happens.
      await loseAnswer(page, 'order/updateStatus/', () => page.getByTestId('btn_order_accept').click());
    },
    // What was lost is sent again.
    (page) => expect(heading(page, 'Accepted')).toBeVisible(),
  ],
];

for (const [moment, lead, expectWhereTheyWere] of goneBefore) {
  test(`the server is gone when ${moment}, and the user goes on where they were`, async ({ page }) => {
    await lead(page);
    await expectWhereTheyWere(page);
  });
}

test('a courier whose session ends while the server is out of reach has to log in again', async ({
  page,
}) => {
  await login(page, 'courier');
  await expect(page.getByTestId('order_row_0')).toBeVisible();
  // Both are set in one call, so there is no moment in which the session is over but the server
  // still answers. The click that follows may find no row, if the login screen is already there;
  // it therefore gives up after a second and its failure is ignored.
  control({ endSessions: true, gone: true });
  // A report of the device's place may have noticed it already.
  await page
    .getByTestId('order_row_0')
    .click({ timeout: 1000 })
    .catch(() => undefined);
  await comeBackOnline(page);
  await expect(page.getByTestId('btn_start_login')).toBeVisible();
});

for (const name of ['index', '__common', '__late']) {
  test(`a page that lost its script ${name} on the way brings it`, async ({ page }) => {
    // Only the first request is cut off, so a second try gets through. The dash after the name
    // ties the pattern to a built script: /index- doesn't match /index.html.
    await page.route(new RegExp(`/${name}-`), (route) => route.abort(), { times: 1 });
    await page.goto('/');
    await expect(page.getByTestId('btn_banner_next')).toBeVisible();
  });
}

test('a start without the server waits for it', async ({ page }) => {
  // Set before login, so that the drop is waiting when the starting app asks for its access.
  control({ next: { endpoint: 'manager/checkAccess/', drop: true } });
  await login(page);
  await expect(page.getByText('No internet connection!')).toBeVisible();
  await page.getByText('Try again').click();
  await expect(tab(page, 'Orders')).toBeVisible();
});

test('a start that nobody answers says so, and goes on at a press', async ({ page }) => {
  // Here the outage lasts until it is lifted, unlike a single dropped answer. The retry is pressed
  // only after that, or it would meet the same silence.
  control({ gone: true });
  await login(page);
  await expect(page.getByText('No internet connection!')).toBeVisible();
  control({ gone: false });
  await page.getByTestId('btn_start_retry').click();
  await expect(tab(page, 'Orders')).toBeVisible();
});

test('the back button leads back also while the first orders are still on their way', async ({ page }) => {
  // This answer is never released, so the orders are still loading through the whole walk to the
  // profile and back.
  control({ next: { endpoint: 'order/', hold: true } });
  await login(page);
  await tab(page, 'Profile').click();
  await page.getByTestId('btn_menu_profile').click();
  await expect(page.getByTestId('btn_logout')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('btn_menu_profile')).toBeVisible();
});
