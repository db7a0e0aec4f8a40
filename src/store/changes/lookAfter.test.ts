import { send } from '@/store/changes/changeActions';
import * as scheduleActions from '@/store/schedule/scheduleActions';
import { weekForm } from '@/store/schedule/scheduleChanges';
import { formatPeriodsToDays } from '@/store/schedule/scheduleUtils';
import { getSchedulePeriods } from '@/store/schedule/selectors';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';
import { until } from '@/test/until';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();
const MORNING = [{ from: 540, to: 720 }];
const save = (fields: Record<number, typeof MORNING | null>) =>
  shop.dispatch(send(weekForm, { about: undefined, fields }));

async function readMonday() {
  await shop.dispatch(scheduleActions.fetch());
  return formatPeriodsToDays(shop.read(getSchedulePeriods))[0];
}

const { setTimeout } = global;

beforeEach(() => {
  const hurry = (work: () => void, time = 0) => setTimeout(work, time >= 10_000 ? time / 20 : time);
  jest.spyOn(global, 'setTimeout').mockImplementation(hurry as typeof setTimeout);
});

test('what a colleague has undone without knowing of it is sent once more', async () => {
  await readMonday();
  const week = shop.read(getSchedulePeriods);
  await save({ 0: MORNING });
  const withoutSunday = week.filter(({ days }) => !days.includes(6));
  await shop.dispatch(scheduleActions.update(withoutSunday));
  expect(await readMonday()).not.toEqual(MORNING);
  await until(async () => JSON.stringify(await readMonday()) === JSON.stringify(MORNING));
  expect(formatPeriodsToDays(shop.read(getSchedulePeriods))[6]).toBeNull();
});

test('what the user has taken back stays so', async () => {
  const before = await readMonday();
  await save({ 0: MORNING });
  await save({ 0: before, 6: null });
  await marketplace.control({ forgetRequests: true });
  await new Promise((resolve) => setTimeout(resolve, 1200));
  expect(await marketplace.received('shop/setScheduleWeek/')).toBeUndefined();
  expect(await readMonday()).toEqual(before);
});
