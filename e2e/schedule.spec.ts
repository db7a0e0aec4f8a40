/*
 * Edits a shop's opening hours: the regular week, the exceptions from it, and the switch that
 * hides the shop for a while. Every test begins at the hours in the profile and then changes them
 * through the editor, an exception or the switch. Several let an answer fail, wait or get lost, to
 * see that a draft survives and that the last wish wins. In the ids, periods and times are counted
 * from 0, and so are the days, beginning with Monday.
 */
import type { Page } from '@playwright/test';

import { control, expect, failLook, login, loseAnswer, startAgain, steadyFinger, test } from './journey';
import { readRefusal, requestsTo } from './orderScreen';

/**
 * The user whose shop is changed in the marketplace's state before the login.
 */
const DIRECTOR = 101;

/**
 * The edit button is awaited, so that callers begin with hours that have been loaded.
 */
async function openHours(page: Page) {
  await login(page);
  await page.getByRole('tablist').last().getByText('Profile').click();
  await page.getByText('Opening hours', { exact: true }).click();
  await expect(page.getByTestId('btn_schedule_edit')).toBeVisible();
}

test('the week is edited like the sign on the door, and a refused save loses nothing', async ({ page }) => {
  await openHours(page);
  const laterHours = page.getByText('To be applied from tomorrow');
  await page.getByTestId('btn_schedule_edit').click();
  await expect(page.getByTestId('schedule_preview')).toBeVisible();
  await expect(laterHours).toBeHidden();
  // Sunday is taken out of its own period first and then given to the one of Friday and Saturday,
  // which makes the preview say "Fri – Sun".
  await page.getByTestId('period_2_day_6').click();
  await page.getByTestId('period_1_day_6').click();
  await page.getByTestId('time_1_0_to').click();
  await page.getByTestId('wheel_schedule_time').press('ArrowUp');
  await page.getByTestId('btn_schedule_time_done').click();
  const preview = page.getByTestId('schedule_preview');
  // Days and hours are separate elements, and their texts are joined without a space.
  await expect(preview).toContainText('Fri – Sun09:00–21:30');
  // The week is asked for again while the draft is open, and the failure must not cost the draft.
  await failLook(page, 'shop/getScheduleWeek/');
  await expect(page.getByText('Not saved')).toBeVisible();

  control({ next: { endpoint: 'shop/setScheduleWeek/', refuse: { msg: 'Too late for today' } } });
  await page.getByTestId('btn_schedule_save').click();
  await readRefusal(page, 'Too late for today');
  await expect(preview).toContainText('Fri – Sun09:00–21:30');

  await page.getByTestId('btn_schedule_save').click();
  await expect(page.getByTestId('btn_schedule_edit')).toBeVisible();
  await expect(page.getByText('09:00–21:30')).toBeVisible();
  // Hidden when the editor was opened, the note appears after the save: the new hours don't count
  // today.
  await expect(laterHours).toBeVisible();
});

test('holidays get hours of their own, and the shop opens as usual once they are deleted', async ({
  page,
}) => {
  await openHours(page);
  await page.getByTestId('tab_schedule_exceptions').click();
  await page.getByTestId('btn_exclusion_add').click();
  await page.getByTestId('input_exclusion_reason').fill('Stocktaking');
  await failLook(page, 'shop/getScheduleExclude/');
  await page.getByTestId('btn_exclusion_dates').click();
  // Two conditions on the same element: a day, and one that isn't disabled. The locator is looked
  // up when it is used, so it can be made before the calendar is open.
  const free = page.getByTestId(/^day_/).and(page.locator(':not([aria-disabled="true"])'));
  // In the month after, free days are left even if today is the last of its month.
  await page.getByTestId('btn_month_after').click();
  await free.last().click();
  await page.getByTestId('btn_dates_select').click();
  // This choice brings up the hours that are set next.
  await page.getByTestId('radio_exclusion_mode_2').click();
  await page.getByTestId('time_exclusion_0_to').click();
  await page.getByTestId('wheel_schedule_time').press('ArrowUp');
  await page.getByTestId('btn_schedule_time_done').click();
  // What is chosen already stays as it is.
  await page.getByTestId('radio_exclusion_mode_2').click();
  // The exception may have been created although its answer got lost, so the app has to find out
  // instead of adding another.
  await loseAnswer(page, 'shop/createScheduleExclude/', () => page.getByTestId('btn_schedule_save').click());

  const added = page.getByTestId(/^exclusion_/).filter({ hasText: 'Stocktaking' });
  // The check wants exactly one match, so an exception that was created twice would fail here.
  await expect(added).toContainText('09:00–20:30');
  await added.click();
  await page.getByTestId('btn_exclusion_remove').click();
  await page.getByTestId('btn_exclusion_delete').click();
  await expect(page.getByTestId('btn_exclusion_add')).toBeVisible();
  await expect(added).toBeHidden();
  // The exception may leave the list before its request has been recorded, hence the poll.
  await expect.poll(() => requestsTo('shop/deleteScheduleExclude/')).toHaveLength(1);
});

test('the week is edited as a colleague has left it, and a begun change outlives the app', async ({
  page,
  takeAnotherPhone,
}) => {
  await openHours(page);
  const colleague = await takeAnotherPhone();
  await openHours(colleague);
  await colleague.getByTestId('btn_schedule_edit').click();
  // Sunday is taken out and given to no other period, which leaves it without hours.
  await colleague.getByTestId('period_2_day_6').click();
  await colleague.getByTestId('btn_schedule_save').click();
  await expect(colleague.getByText('Non-working day')).toBeVisible();

  // The old week is still shown behind the editor, which waits for the new one.
  await expect(page.getByText('10:00–15:00')).toBeVisible();
  // The delay holds the new week back long enough for an editor that starts with the old one to be
  // caught.
  control({ next: { endpoint: 'shop/getScheduleWeek/', delay: 500 } });
  await page.getByTestId('btn_schedule_edit').click();
  const preview = page.getByTestId('schedule_preview');
  await expect(preview).toContainText('SunNon-working day');
  // Saturday loses its hours on top of the colleague's change; two closed neighbours are then
  // shown as one range.
  await page.getByTestId('period_1_day_5').click();
  await expect(preview).toContainText('Sat – SunNon-working day');

  await startAgain(page);
  await page.getByRole('tablist').last().getByText('Profile').click();
  await page.getByText('Opening hours', { exact: true }).click();
  await page.getByTestId('btn_schedule_edit').click();
  await expect(preview).toContainText('Sat – SunNon-working day');
  // Cancelling drops the own change, but goes back to the colleague's week and not to the one
  // before it.
  await page.getByTestId('btn_schedule_cancel').click();
  await expect(preview).toContainText('SunNon-working day');
  // The check above would also pass with the draft still there, since "Sat – SunNon-working day"
  // ends with the same words. This one decides.
  await expect(preview).not.toContainText('Sat – Sun');
});

test('hours and days are taken out of the week, and a day can have no end', async ({ page }) => {
  await openHours(page);
  await page.getByTestId('btn_schedule_edit').click();
  await page.getByTestId('time_0_1_remove').click();
  await page.getByTestId('period_1_full_day').click();
  await page.getByTestId('period_2_remove').click();
  await page.getByTestId('btn_schedule_save').click();
  await expect(page.getByTestId('btn_schedule_edit')).toBeVisible();
  // Times are minutes since midnight, sent as strings: 540 is 9:00 and 840 is 14:00. A day without
  // an end runs from 0 to 1440, which is 24 times 60.
  const morning = [{ from: '540', to: '840' }];
  const allDay = [{ from: '0', to: '1440' }];
  // The removed period leaves no empty entry behind, and Sunday, which belonged to it, isn't
  // mentioned.
  expect(requestsTo('shop/setScheduleWeek/').map(({ body }) => body.schedule)).toEqual([
    [
      { monday: morning, tuesday: morning, wednesday: morning, thursday: morning },
      { friday: allDay, saturday: allDay },
    ],
  ]);
});

test('of an exception that has begun only the rest can be given up', async ({ page }) => {
  await openHours(page);
  await page.getByTestId('tab_schedule_exceptions').click();
  const rest = page.getByTestId('exclusion_31');
  await expect(page.getByTestId('exclusion_31_today')).toBeDisabled();
  await rest.click();
  // Keeping closes the question without a request; the single deletion counted at the end proves
  // it.
  await page.getByTestId('btn_exclusion_keep').click();
  await rest.click();
  await page.getByTestId('btn_exclusion_delete').click();
  await expect(rest).toBeHidden();
  // The part for today can't be given up and has to outlast the rest.
  await expect(page.getByTestId('exclusion_31_today')).toBeVisible();
  expect(requestsTo('shop/deleteScheduleExclude/')).toMatchObject([{ query: { id: '31' } }]);
});

test('the shop is closed for a while and opened again beside its hours', async ({ page }) => {
  await openHours(page);
  const open = page.getByTestId('switch_schedule_open');
  await open.click();
  await expect(page.getByText('Your shop is hidden from customers.')).toBeVisible();
  await steadyFinger(page);
  control({ next: { endpoint: 'manager/updateSettings/', refuse: { msg: 'Not yet' } } });
  await open.click();
  await readRefusal(page, 'Not yet');
  // The switch has to fall back after the refusal, or it would claim that the shop is open.
  await expect(open).not.toBeChecked();
  await steadyFinger(page);
  await open.click();
  await expect(open).toBeChecked();
  // Closing is one request, and opening is two, because the refused try counts as well.
  await expect
    .poll(() => requestsTo('manager/updateSettings/').map(({ body }) => body))
    .toMatchObject([{ selfBan: '1' }, { unban: '1' }, { unban: '1' }]);
});

test('a shop that is hidden again while it is still being opened ends up hidden', async ({ page }) => {
  await openHours(page);
  const open = page.getByTestId('switch_schedule_open');
  const sent = () => requestsTo('manager/updateSettings/').map(({ body }) => body);
  await open.click();
  await expect(page.getByText('Your shop is hidden from customers.')).toBeVisible();
  await steadyFinger(page);
  // The shop has been hidden already, so this holds the answer to the opening.
  control({ next: { endpoint: 'manager/updateSettings/', hold: true } });
  await open.click();
  // The next tap has to fall into the wait for the answer, so the opening must really be under
  // way.
  await expect.poll(sent).toHaveLength(2);
  await steadyFinger(page);
  await open.click();
  control({ release: 'manager/updateSettings/' });
  // The last wish is sent although an earlier request was still open; dropping it would leave the
  // shop open against the switch.
  await expect.poll(sent).toMatchObject([{ selfBan: '1' }, { unban: '1' }, { selfBan: '1' }]);
  await expect(open).not.toBeChecked();
});

test('a shop that the marketplace has hidden is opened by the switch, never hidden once more', async ({
  page,
}) => {
  // Hidden by the marketplace and not by the shop itself, yet with the right to open. It has to be
  // set before the hours are loaded.
  control({ change: { user: DIRECTOR, shop: { ban: true, selfBan: false, canUnban: 1 } } });
  await openHours(page);
  // The first request gets lost.
  control({ next: { endpoint: 'manager/updateSettings/', drop: true } });
  await page.getByTestId('switch_schedule_open').click();
  // One tap, two requests: the lost one is repeated by the app. Both must ask for the opening; a
  // selfBan among them would hide the shop a second time.
  await expect
    .poll(() => requestsTo('manager/updateSettings/').map(({ body }) => body))
    .toEqual([{ unban: '1' }, { unban: '1' }]);
  await expect(page.getByTestId('switch_schedule_open')).toBeChecked();
});
