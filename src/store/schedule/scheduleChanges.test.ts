import { dialogs } from '@/platform/dialogs';
import { send } from '@/store/changes/changeActions';
import * as scheduleActions from '@/store/schedule/scheduleActions';
import { exclusionDeletion, exclusionForm, weekForm } from '@/store/schedule/scheduleChanges';
import { formatPeriodsToDays } from '@/store/schedule/scheduleUtils';
import { getScheduleExclusions, getSchedulePeriods } from '@/store/schedule/selectors';
import { workOf } from '@/store/unfinished/workOf';
import { getTouched, keep } from '@/store/unfinished/unfinishedWork';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';
import { until } from '@/test/until';

import { phoneOf } from '../../../marketplace/phoneOf';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();
const lose = (endpoint: string) => marketplace.control({ next: { endpoint, lose: true } });
const names = () => shop.read(getScheduleExclusions).map(({ name }) => name);
const FESTIVAL = 34;
const PARTY = { reason: 'Staff party ', days: { from: '2099-05-01', to: '2099-05-02' } };
const [MONDAY, SUNDAY] = [0, 6];
const MORNING = [{ from: 540, to: 720 }];

/** What waits to be saved of the week, or of a new exception. */
const readWork = (form: { name: string }) => shop.read((state) => getTouched(state, workOf(form)));
const begin = (form: { name: string }, fields: object) => shop.dispatch(keep(workOf(form), fields, {}));

beforeEach(async () => {
  await shop.dispatch(scheduleActions.fetch());
  await shop.dispatch(scheduleActions.fetchExclusion());
});
afterEach(() => dialogs.getQueue().forEach(({ id }) => dialogs.close(id)));

test('a week whose answer is lost is known to be saved, and what was typed is done with', async () => {
  const fields = { [MONDAY]: MORNING };
  begin(weekForm, fields);
  await lose('shop/setScheduleWeek/');
  expect(await shop.dispatch(send(weekForm, { about: undefined, fields }))).toEqual({ status: 'done' });
  expect(formatPeriodsToDays(shop.read(getSchedulePeriods))[MONDAY]).toEqual(MORNING);
  expect(readWork(weekForm)).toEqual({});
});

test("a colleague's closed Sunday survives another Monday, also one that is sent again", async () => {
  const usual = [{ from: 540, to: 1260 }];
  const colleague = await openShop(phoneOf('manager'));
  await colleague.dispatch(scheduleActions.update([{ days: [0, 1, 2, 3, 4, 5, SUNDAY], times: usual }]));
  await shop.dispatch(scheduleActions.fetch());
  await marketplace.control({ next: { endpoint: 'shop/setScheduleWeek/', drop: true, delay: 500 } });
  const sending = shop.dispatch(send(weekForm, { about: undefined, fields: { [MONDAY]: null } }));
  await until(async () => !!(await marketplace.received('shop/setScheduleWeek/')));
  await colleague.dispatch(scheduleActions.update([{ days: [0, 1, 2, 3, 4, 5], times: usual }]));
  expect(await sending).toMatchObject({ status: 'done' });
  await shop.dispatch(scheduleActions.fetch());
  const week = formatPeriodsToDays(shop.read(getSchedulePeriods));
  expect([week[MONDAY], week[SUNDAY], week[1]]).toEqual([null, null, usual]);
});

test('a refused week waits for its user', async () => {
  const fields = { [MONDAY]: MORNING };
  begin(weekForm, fields);
  await marketplace.control({ next: { endpoint: 'shop/setScheduleWeek/', refuse: { msg: 'Not today' } } });
  await shop.dispatch(send(weekForm, { about: undefined, fields }));
  expect(dialogs.getQueue().at(-1)?.message).toBe('Not today');
  expect(readWork(weekForm)).toMatchObject({ [MONDAY]: { now: MORNING } });
});

test('an exception whose answer is lost is added, changed and deleted once', async () => {
  begin(exclusionForm, { reason: PARTY.reason });
  await lose('shop/createScheduleExclude/');
  expect(await shop.dispatch(send(exclusionForm, { about: undefined, fields: PARTY }))).toEqual({
    status: 'done',
  });
  expect(names()).toContain(PARTY.reason);
  expect(readWork(exclusionForm)).toEqual({});

  const added = shop.read(getScheduleExclusions).at(-1)!;
  const { id } = added;
  await lose('shop/updateScheduleExclude/');
  const fields = { times: [{ from: 600, to: 900 }] };
  expect(await shop.dispatch(send(exclusionForm, { about: id, fields }))).toEqual({ status: 'done' });
  expect(shop.read(getScheduleExclusions).at(-1)).toEqual({ ...added, time: fields.times });

  await lose('shop/deleteScheduleExclude/');
  expect(await shop.dispatch(send(exclusionDeletion, id))).toEqual({ status: 'done' });
  expect(names()).not.toContain(PARTY.reason);
});

test('an exception that is still there is not called deleted', async () => {
  await marketplace.control({ next: { endpoint: 'shop/deleteScheduleExclude/', drop: true, times: 3 } });
  expect(await shop.dispatch(send(exclusionDeletion, FESTIVAL))).toEqual({ status: 'notDone' });
  expect(names()).toContain('Town festival');
  expect(dialogs.getQueue()).toHaveLength(1);
});

test('two exceptions that are saved at once both leave', async () => {
  const endpoint = 'shop/getScheduleExclude/';
  await marketplace.control({ forgetRequests: true, next: { endpoint, delay: 400, times: 99 } });
  const first = shop.dispatch(send(exclusionForm, { about: FESTIVAL, fields: { reason: 'Fair' } }));
  await new Promise((resolve) => setTimeout(resolve, 200));
  const second = shop.dispatch(send(exclusionForm, { about: undefined, fields: PARTY }));
  await until(() => names().includes('Fair') && names().includes(PARTY.reason));
  expect([await first, await second]).toMatchObject([{ status: 'done' }, { status: 'done' }]);
});
