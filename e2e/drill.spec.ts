import type { Page } from '@playwright/test';

import { faults } from './drill/faults';
import { moments } from './drill/moments';
import { control, expect, takeAnswer, test } from './journey';
import { requestsTo } from './orderScreen';

/** Each fault at each request of each moment. `npm run drill` goes through all of them, `npm test` through a few. */
const drills = moments.flatMap((moment) =>
  moment.endpoints.flatMap((endpoint) => faults.map((fault) => ({ moment, endpoint, fault }))),
);
const isWhole = process.env.DRILL === 'all';
const isSampled = (_: unknown, index: number) => index % Math.ceil(drills.length / 8) === 0;

/** Without these nobody gets in. */
const NEEDED = ['setting/init/', 'manager/checkAccess/'];

const NONSENSE = /\bNaN\b|Infinity|undefined|Invalid Date|\[object /;

/** Presses whatever the app offers to try again with, until what the user came for is there. */
async function goOn(page: Page, isThere: () => Promise<boolean>) {
  await expect(async () => {
    if (await isThere()) return;
    const ways = page
      .getByTestId('btn_start_retry')
      .or(page.getByTestId('btn_load_retry'))
      .or(page.getByRole('alert').getByText('Ok', { exact: true }));
    // The page that says that the server is out of reach covers what else can be pressed, and an alert the form below.
    const covers = [page.getByTestId('btn_net_retry'), ways.first()];
    const areShown = await Promise.all(covers.map((cover) => cover.isVisible()));
    const way = covers.find((_, index) => areShown[index]) ?? page.getByTestId('btn_tax_request');
    await way.click({ timeout: 500 });
    expect(await isThere()).toBe(true);
  }).toPass({ timeout: 25_000 });
}

/**
 * What must hold whatever happens to an answer: the app shows something that makes sense, nothing throws (the journey
 * looks after that), and once the fault is over the user comes to what they wanted.
 */
for (const { moment, endpoint, fault } of isWhole ? drills : drills.filter(isSampled)) {
  test(`${moment.name}: ${endpoint} answers with ${fault.name}`, async ({ page }) => {
    await moment.arrive?.(page);
    control({ next: { endpoint, ...fault.plan } });
    const taken = fault.isOtherContent && takeAnswer(page, endpoint);
    await moment.open(page);

    const shown = moment.shows(page).first();
    await (taken || goOn(page, () => shown.isVisible()));
    const text = await page.locator('#root').innerText();
    expect(text.trim()).not.toBe('');
    expect(text).not.toMatch(NONSENSE);
  });
}

/** What stays broken fails on its own screen, and everything else can be used. */
for (const { name, endpoints, arrive, open } of isWhole ? moments : moments.slice(0, 1)) {
  for (const endpoint of endpoints.filter((one) => !NEEDED.includes(one))) {
    test(`${name}: ${endpoint} stays broken`, async ({ page }) => {
      await arrive?.(page);
      control({ next: { endpoint, times: Infinity, http: 500 } });
      // What leads on may not be there without the answer.
      await open(page).catch(() => undefined);
      const tab = page.getByTestId(/^tab_[A-Z]/).last();
      const drop = page.getByText("Don't save", { exact: true });
      await expect(async () => {
        if (await drop.isVisible()) await drop.click();
        else if (!(await tab.isVisible())) await page.goBack();
        await tab.click({ timeout: 1000 });
        await expect(tab).toHaveAttribute('aria-selected', 'true', { timeout: 1000 });
      }).toPass();
      await expect(page.getByTestId('btn_net_retry')).toBeHidden();
    });
  }
}

/** Whoever doesn't want to wait goes back and comes again: the first answer arrives in between. */
const returns = moments.filter(({ arrive, isInPlace }) => arrive && !isInPlace);
for (const { name, endpoints, arrive, open, shows } of isWhole ? returns : returns.slice(0, 1)) {
  test(`${name}: left before the answer, and opened again`, async ({ page }) => {
    await arrive?.(page);
    control({ forgetRequests: true, next: { endpoint: endpoints[0], hold: true } });
    await open(page);
    await expect.poll(() => requestsTo(endpoints[0]).length).toBeGreaterThan(0);
    await page.goBack();
    control({ release: endpoints[0] });
    await open(page);
    await goOn(page, () => shows(page).first().isVisible());
    expect(await page.locator('#root').innerText()).not.toMatch(NONSENSE);
  });
}
