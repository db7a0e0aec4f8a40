import * as scheduleActions from '@/store/schedule/scheduleActions';
import {
  getExclusionShopToday,
  getScheduleExclusionItem,
  getScheduleExclusions,
  getSchedulePeriods,
  isScheduleAppliedMidnight,
  isScheduleAppliedTomorrow,
} from '@/store/schedule/selectors';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';
import { requestOf } from '@/test/requestOf';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();
const { read } = shop;

test('the week is fetched, changed and marked as changed', async () => {
  expect(await requestOf(() => shop.dispatch(scheduleActions.fetch()))).toEqual({
    to: 'GET second shop/getScheduleWeek/',
    query: {},
    body: {},
  });
  expect(read(getSchedulePeriods)[2]).toEqual({ days: [6], times: [{ from: 600, to: 900 }] });
  expect(read(isScheduleAppliedTomorrow)).toBe(false);

  const week = [
    { days: [0, 1], times: [{ from: 540, to: 1260 }] },
    { days: [], times: [{ from: 540, to: 1260 }] },
    { days: [4], times: [{ from: 0, to: 1440 }] },
  ];
  const hours = [{ from: '540', to: '1260' }];
  expect(await requestOf(() => shop.dispatch(scheduleActions.update(week)))).toEqual({
    to: 'POST second shop/setScheduleWeek/',
    query: {},
    body: { schedule: [{ monday: hours, tuesday: hours }, { friday: [{ from: '0', to: '1440' }] }] },
  });
  expect(read(getSchedulePeriods)).toEqual([week[0], week[2]]);

  await shop.dispatch(scheduleActions.fetch());
  expect([read(isScheduleAppliedTomorrow), read(isScheduleAppliedMidnight)]).toEqual([true, true]);
});

test('exceptions are added, changed and deleted, and one that the server keeps comes back to its place', async () => {
  expect(await requestOf(() => shop.dispatch(scheduleActions.fetchExclusion()))).toMatchObject({
    to: 'GET second shop/getScheduleExclude/',
  });
  const today = read(getExclusionShopToday);
  const [ofToday, rest, ...others] = read(getScheduleExclusions);
  expect(ofToday).toMatchObject({ is_today: true, date_from: today, date_to: today });
  expect(rest.id).toBe(ofToday.id);

  const exclusion = { name: 'Staff “party”', date_from: '2099-05-01', date_to: '2099-05-02' };
  expect(await requestOf(() => shop.dispatch(scheduleActions.addExclusion(exclusion)))).toEqual({
    to: 'POST second shop/createScheduleExclude/',
    query: {},
    body: exclusion,
  });
  const added = read(getScheduleExclusions).at(-1)!;
  expect(added).toEqual({ ...exclusion, id: expect.any(Number), time: null });
  expect(read((state) => getScheduleExclusionItem(state, String(added.id)))).toBeUndefined();

  const changed = { ...added, time: [{ from: 600, to: 900 }] };
  expect(await requestOf(() => shop.dispatch(scheduleActions.editExclusion(changed)))).toMatchObject({
    to: 'POST second shop/updateScheduleExclude/',
    body: changed,
  });
  expect(read((state) => getScheduleExclusionItem(state, added.id))).toEqual(changed);

  await marketplace.control({ next: { endpoint: 'shop/deleteScheduleExclude/', drop: true } });
  const refused = shop.dispatch(scheduleActions.deleteExclusion(rest.id)).catch(() => undefined);
  expect(read(getScheduleExclusions)).toEqual([ofToday, ...others, changed]);
  await refused;
  expect(read(getScheduleExclusions)).toEqual([ofToday, rest, ...others, changed]);

  expect(await requestOf(() => shop.dispatch(scheduleActions.deleteExclusion(added.id)))).toEqual({
    to: 'POST second shop/deleteScheduleExclude/',
    query: { id: String(added.id) },
    body: {},
  });
  expect(read(getScheduleExclusions)).toEqual([ofToday, rest, ...others]);
});

test('what an answer doesn’t say of the week or the exceptions stays as it is', async () => {
  await shop.dispatch(scheduleActions.fetch());
  await shop.dispatch(scheduleActions.fetchExclusion());
  const known = [read(getSchedulePeriods), read(getScheduleExclusions)];
  const answers = {
    'shop/setScheduleWeek/': () => scheduleActions.update([]),
    'shop/getScheduleWeek/': scheduleActions.fetch,
    'shop/createScheduleExclude/': () =>
      scheduleActions.addExclusion({ name: '', date_from: '2099-05-01', date_to: '2099-05-02' }),
    'shop/getScheduleExclude/': scheduleActions.fetchExclusion,
  };
  for (const [endpoint, ask] of Object.entries(answers)) {
    await marketplace.control({
      next: { endpoint, result: { isAppliedTomorrow: true, today_date: '2099-04-01' } },
    });
    await shop.dispatch(ask());
    expect([read(getSchedulePeriods), read(getScheduleExclusions)]).toEqual(known);
  }
  expect([read(isScheduleAppliedTomorrow), read(getExclusionShopToday)]).toEqual([true, '2099-04-01']);
});
