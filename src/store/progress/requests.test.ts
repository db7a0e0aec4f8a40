import type { AppStore } from '@/store/createAppStore';
import {
  changeStatsMode,
  cleanRatingData,
  fetchPrevDayStatsData,
  fetchRulesAndStandardsData,
  getMainData,
  getRatingData,
  getRatingDataAdditional,
  getRatingFeedback,
  getSalesData,
  getStatsData,
  getSuperstoreData,
  resetStats,
  updateBonuses,
  updateCommission,
  updateOvanti,
  updateSuperstore,
} from '@/store/progress/progressActions';
import {
  getProgressMainInfo,
  getProgressPrevDayStatsData,
  getProgressRatingInfo,
  getProgressRulesAndStandardsData,
  getProgressSalesInfo,
  getProgressStatsData,
  getProgressStatsFilterMode,
  getProgressSuperstoreInfo,
  isProgressSceneFetching,
} from '@/store/progress/selectors';
import type { RootState } from '@/store/types';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';
import { requestOf } from '@/test/requestOf';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

let store: AppStore;

beforeAll(marketplace.start, 30_000);
afterAll(marketplace.stop);
beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  await marketplace.control({ reset: true });
  store = await openShop();
});

const read = <T>(select: (state: RootState) => T): T => select(store.getState());

test('the pages of the progress section are fetched', async () => {
  expect(await requestOf(() => store.dispatch(getMainData()))).toEqual({
    to: 'POST main progress/',
    query: {},
    body: {},
  });
  expect(read(getProgressMainInfo).news_feed[0]).toMatchObject({ title: expect.any(String) });

  expect(await requestOf(() => store.dispatch(fetchRulesAndStandardsData()))).toMatchObject({
    to: 'POST main progress/rulesAndStandards/',
  });
  expect(read(getProgressRulesAndStandardsData)).toMatchObject({
    rules: { length: 4 },
    standards: { length: 4 },
  });
  expect(read(getProgressRulesAndStandardsData)).toBe(read(getProgressRulesAndStandardsData));

  expect(await requestOf(() => store.dispatch(fetchPrevDayStatsData()))).toMatchObject({
    to: 'POST main progress/statsPerDay/',
  });
  expect(read(getProgressPrevDayStatsData).main.currency).toBe('EUR');

  expect(await requestOf(() => store.dispatch(getSuperstoreData()))).toMatchObject({
    to: 'POST main progress/superstore/',
  });
  expect(await requestOf(() => store.dispatch(updateSuperstore(false)))).toMatchObject({
    to: 'POST main progress/updateSuperstore/',
    body: { isActive: 'false' },
  });
  expect(read(getProgressSuperstoreInfo)).toMatchObject({ isActive: false, requirements: { length: 4 } });
});

test('a shop without a city has no progress to fetch', async () => {
  store = await openShop('34600000009');
  expect(await requestOf(() => store.dispatch(getMainData()))).toBeUndefined();
});

test('sales settings follow each answer, also when the same value is sent twice', async () => {
  expect(await requestOf(() => store.dispatch(getSalesData()))).toMatchObject({
    to: 'POST main progress/salesSettings/',
  });
  expect(await requestOf(() => store.dispatch(updateOvanti(false)))).toEqual({
    to: 'POST main progress/updateOvanti/',
    query: {},
    body: { isActive: 'false' },
  });
  expect(await requestOf(() => store.dispatch(updateCommission(20)))).toMatchObject({
    to: 'POST main distribution/updateCommission/',
    body: { value: '20' },
  });
  const setBonuses = () => store.dispatch(updateBonuses(15));
  await setBonuses();
  expect(await requestOf(setBonuses)).toMatchObject({
    to: 'POST main progress/updateBonuses/',
    body: { value: '15' },
  });
  expect(read(getProgressSalesInfo)).toMatchObject({
    ovanti: { isActive: false },
    commission: { currentValue: 20 },
    bonuses: { currentValue: 15 },
    acquiring: { currentValue: 2 },
  });

  await marketplace.control({ next: { endpoint: 'progress/salesSettings/', result: { bonuses: null } } });
  await store.dispatch(getSalesData());
  expect(read(getProgressSalesInfo).bonuses.currentValue).toBe(15);
});

test('reviews come by the page and by mark, one an order, and a lost connection keeps them', async () => {
  expect(await requestOf(() => store.dispatch(getRatingData()))).toEqual({
    to: 'GET main progress/rating/',
    query: { offset: '0', limit: '10' },
    body: {},
  });
  const listOf = (mark: 0 | 2 | 3) => read(getProgressRatingInfo).reviewList[mark];
  expect(listOf(0)[0]).toMatchObject({ hidden: true });

  expect(await requestOf(() => store.dispatch(getRatingDataAdditional(8)))).toEqual({
    to: 'POST main progress/rating/',
    query: { offset: '8' },
    body: {},
  });
  expect(listOf(0)).toHaveLength(18);

  expect(await requestOf(() => store.dispatch(getRatingFeedback(3, 1)))).toEqual({
    to: 'GET main progress/ratingFeedback/',
    query: { rating: '3', offset: '1' },
    body: {},
  });
  expect(listOf(3)).toHaveLength(1);
  expect(await requestOf(() => store.dispatch(getRatingFeedback(3, 0, 40, true)))).toMatchObject({
    query: { rating: '3', offset: '0', limit: '40' },
  });
  expect(listOf(3)).toHaveLength(read(getProgressRatingInfo).reviewRatings[3]);
  expect(listOf(2)).toHaveLength(0);

  const before = read(getProgressRatingInfo);
  await marketplace.control({ next: { endpoint: 'progress/rating/', drop: true } });
  await store.dispatch(getRatingData(25));
  expect(read(getProgressRatingInfo)).toBe(before);
  expect(read((state) => isProgressSceneFetching(state, 'rating'))).toBe(false);
  expect(read(({ net }) => net.status)).not.toBe('OFFLINE');

  store.dispatch(cleanRatingData());
  expect(read(getProgressRatingInfo)).toMatchObject({ rating: 0, reviewList: { 0: [], 3: [] } });
});

test('each period’s sales are fetched once, until they are reset', async () => {
  const ask = () => requestOf(() => store.dispatch(getStatsData()));
  expect(await ask()).toEqual({
    to: 'POST main progress/salesStats/',
    query: { date_count: '7', date_format: 'days' },
    body: {},
  });
  expect(read(getProgressStatsData)).toMatchObject({ isFetched: true, revenue: { data: { length: 7 } } });
  expect(await ask()).toBeUndefined();

  const periods = { month: ['30', 'days'], threeMonths: ['12', 'weeks'], year: ['12', 'months'] } as const;
  for (const [mode, [count, format]] of Object.entries(periods)) {
    store.dispatch(changeStatsMode(mode as keyof typeof periods));
    expect(read(getProgressStatsData).isFetched).toBe(false);
    expect(await ask()).toMatchObject({ query: { date_count: count, date_format: format } });
    expect(read(getProgressStatsData).average_check.data).toHaveLength(Number(count));
  }

  store.dispatch(changeStatsMode('week'));
  expect(await ask()).toBeUndefined();
  store.dispatch(changeStatsMode('year'));
  store.dispatch(resetStats());
  expect(read(getProgressStatsFilterMode)).toBe('week');
  expect(await ask()).toBeDefined();
});
