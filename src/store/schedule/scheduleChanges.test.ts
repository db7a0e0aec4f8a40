import { dialogs } from '@/platform/dialogs';
import { send } from '@/store/changes/changeActions';
import * as scheduleActions from '@/store/schedule/scheduleActions';
import {
  exclusionDeletion,
  exclusionEntry,
  listChangedDays,
  nameExclusion,
  WEEK_WORK,
  weekChange,
} from '@/store/schedule/scheduleChanges';
import { formatPeriodsToDays } from '@/store/schedule/scheduleUtils';
import { getScheduleExclusions, getSchedulePeriods } from '@/store/schedule/selectors';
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
const PARTY = { name: 'Staff party ', date_from: '2099-05-01', date_to: '2099-05-02' };

beforeEach(async () => {
  await shop.dispatch(scheduleActions.fetch());
  await shop.dispatch(scheduleActions.fetchExclusion());
});
afterEach(() => dialogs.getQueue().forEach(({ id }) => dialogs.close(id)));

test('a week whose answer is lost is known to be saved, and what was typed is done with', async () => {
  const stored = shop.read(getSchedulePeriods);
  const periods = [{ days: [0, 2], times: [{ from: 540, to: 1260 }] }];
  shop.dispatch(keep(WEEK_WORK, { periods }, { periods: stored }));
  await lose('shop/setScheduleWeek/');
  expect(await shop.dispatch(send(weekChange, listChangedDays(stored, periods)))).toEqual({ status: 'done' });
  expect(shop.read(getSchedulePeriods)).toEqual(periods);
  expect(shop.read((state) => getTouched(state, WEEK_WORK))).toEqual({});
});

test("a colleague's closed Sunday survives another Monday, also one that is sent again", async () => {
  const [MONDAY, SUNDAY] = [0, 6];
  const usual = [{ from: 540, to: 1260 }];
  const colleague = await openShop(phoneOf('manager'));
  await colleague.dispatch(scheduleActions.update([{ days: [0, 1, 2, 3, 4, 5, SUNDAY], times: usual }]));
  await shop.dispatch(scheduleActions.fetch());
  await marketplace.control({ next: { endpoint: 'shop/setScheduleWeek/', drop: true, delay: 500 } });
  const sending = shop.dispatch(send(weekChange, { [MONDAY]: null }));
  await until(async () => !!(await marketplace.received('shop/setScheduleWeek/')));
  await colleague.dispatch(scheduleActions.update([{ days: [0, 1, 2, 3, 4, 5], times: usual }]));
  expect(await sending).toMatchObject({ status: 'done' });
  await shop.dispatch(scheduleActions.fetch());
  const week = formatPeriodsToDays(shop.read(getSchedulePeriods));
  expect([week[MONDAY], week[SUNDAY], week[1]]).toEqual([null, null, usual]);
});

test('a refused week waits for its user', async () => {
  const stored = shop.read(getSchedulePeriods);
  const periods = stored.slice(1);
  shop.dispatch(keep(WEEK_WORK, { periods }, { periods: stored }));
  await marketplace.control({ next: { endpoint: 'shop/setScheduleWeek/', refuse: { msg: 'Not today' } } });
  await shop.dispatch(send(weekChange, listChangedDays(stored, periods)));
  expect(dialogs.getQueue().at(-1)?.message).toBe('Not today');
  expect(shop.read((state) => getTouched(state, WEEK_WORK)).periods.now).toEqual(periods);
});

test('an exception whose answer is lost is added, changed and deleted once', async () => {
  shop.dispatch(keep(nameExclusion(), { reason: 'Staff' }, { reason: '' }));
  await lose('shop/createScheduleExclude/');
  expect(await shop.dispatch(send(exclusionEntry, PARTY))).toEqual({ status: 'done' });
  expect(names()).toContain(PARTY.name);
  expect(shop.read((state) => getTouched(state, nameExclusion()))).toEqual({});

  const { id } = shop.read(getScheduleExclusions).at(-1)!;
  await lose('shop/updateScheduleExclude/');
  const changed = { ...PARTY, id, time: [{ from: 600, to: 900 }] };
  expect(await shop.dispatch(send(exclusionEntry, changed))).toEqual({ status: 'done' });
  expect(shop.read(getScheduleExclusions).at(-1)).toEqual(changed);

  await lose('shop/deleteScheduleExclude/');
  expect(await shop.dispatch(send(exclusionDeletion, id))).toEqual({ status: 'done' });
  expect(names()).not.toContain(PARTY.name);
});

test('an exception that is still there is not called deleted', async () => {
  await marketplace.control({ next: { endpoint: 'shop/deleteScheduleExclude/', drop: true } });
  expect(await shop.dispatch(send(exclusionDeletion, FESTIVAL))).toEqual({ status: 'notDone' });
  expect(names()).toContain('Town festival');
  expect(dialogs.getQueue()).toHaveLength(1);
});
