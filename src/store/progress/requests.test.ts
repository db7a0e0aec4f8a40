import { insist } from '@/core/request/insist';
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
  isProgressStatsFetching,
} from '@/store/progress/selectors';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';
import { requestOf } from '@/test/requestOf';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();
const { read } = shop;

test('the pages of the progress section are fetched', async () => {
  expect(await requestOf(() => shop.dispatch(getMainData()))).toEqual({
    to: 'POST main progress/',
    query: {},
    body: {},
  });
  expect(read(getProgressMainInfo).news_feed[0]).toMatchObject({ title: expect.any(String) });

  expect(await requestOf(() => shop.dispatch(fetchRulesAndStandardsData()))).toMatchObject({
    to: 'POST main progress/rulesAndStandards/',
  });
  expect(read(getProgressRulesAndStandardsData)).toMatchObject({
    rules: expect.arrayContaining([expect.objectContaining({ title: 'Keep to your opening hours' })]),
    standards: expect.arrayContaining([expect.objectContaining({ navLink: 'ProgressRating' })]),
  });
  expect(read(getProgressRulesAndStandardsData)).toBe(read(getProgressRulesAndStandardsData));

  expect(await requestOf(() => shop.dispatch(fetchPrevDayStatsData()))).toMatchObject({
    to: 'POST main progress/statsPerDay/',
  });
  expect(read(getProgressPrevDayStatsData).main.currency).toBe('EUR');

  expect(await requestOf(() => shop.dispatch(getSuperstoreData()))).toMatchObject({
    to: 'POST main progress/superstore/',
  });
  expect(await requestOf(() => shop.dispatch(updateSuperstore(false)))).toMatchObject({
    to: 'POST main progress/updateSuperstore/',
    body: { isActive: 'false' },
  });
  expect(read(getProgressSuperstoreInfo)).toMatchObject({ isActive: false, requirements: { length: 4 } });
});

test('a shop without a city has no progress to fetch', async () => {
  await shop.enterAs('newDirector');
  expect(await requestOf(() => shop.dispatch(getMainData()))).toBeUndefined();
});

test('sales settings follow each answer, also when the same value is sent twice', async () => {
  expect(await requestOf(() => shop.dispatch(getSalesData()))).toMatchObject({
    to: 'POST main progress/salesSettings/',
  });
  expect(await requestOf(() => shop.dispatch(updateOvanti(false)))).toEqual({
    to: 'POST main progress/updateOvanti/',
    query: {},
    body: { isActive: 'false' },
  });
  expect(await requestOf(() => shop.dispatch(updateCommission(20)))).toMatchObject({
    to: 'POST main distribution/updateCommission/',
    body: { value: '20' },
  });
  const setBonuses = () => shop.dispatch(updateBonuses(15));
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

  await marketplace.control({
    next: { endpoint: 'progress/salesSettings/', result: { commission: { currentValue: 21 } } },
  });
  await shop.dispatch(getSalesData());
  expect(read(getProgressSalesInfo).bonuses?.currentValue).toBe(15);
});

test('reviews come by the page and by mark, one an order, and a lost connection keeps them', async () => {
  expect(await requestOf(() => shop.dispatch(getRatingData()))).toEqual({
    to: 'GET main progress/rating/',
    query: { offset: '0', limit: '10' },
    body: {},
  });
  const listOf = (mark: 0 | 2 | 3) => read(getProgressRatingInfo).reviewList[mark];
  expect(listOf(0)[0]).toMatchObject({ hidden: true });

  expect(await requestOf(() => shop.dispatch(getRatingDataAdditional(8)))).toEqual({
    to: 'POST main progress/rating/',
    query: { offset: '8' },
    body: {},
  });
  expect(listOf(0)).toHaveLength(18);

  expect(await requestOf(() => shop.dispatch(getRatingFeedback(3, 1)))).toEqual({
    to: 'GET main progress/ratingFeedback/',
    query: { rating: '3', offset: '1' },
    body: {},
  });
  expect(listOf(3)).toHaveLength(1);
  expect(await requestOf(() => shop.dispatch(getRatingFeedback(3, 0, 40, true)))).toMatchObject({
    query: { rating: '3', offset: '0', limit: '40' },
  });
  expect(listOf(3)).toHaveLength(read(getProgressRatingInfo).reviewRatings[3]!);
  expect(listOf(2)).toHaveLength(0);

  const before = read(getProgressRatingInfo);
  await marketplace.control({ next: { endpoint: 'progress/rating/', drop: true } });
  await expect(shop.dispatch(getRatingData(25))).rejects.toThrow();
  expect(read(getProgressRatingInfo)).toBe(before);
  expect(read((state) => isProgressSceneFetching(state, 'rating'))).toBe(false);
  expect(read(({ net }) => net.status)).not.toBe('OFFLINE');

  shop.dispatch(cleanRatingData());
  expect(read(getProgressRatingInfo)).toMatchObject({ rating: 0, reviewList: { 0: [], 3: [] } });
});

test('each period’s sales are fetched once, until they are reset', async () => {
  const ask = () => requestOf(() => shop.dispatch(getStatsData()));
  expect(await ask()).toEqual({
    to: 'POST main progress/salesStats/',
    query: { date_count: '7', date_format: 'days' },
    body: {},
  });
  expect(read(getProgressStatsData)).toMatchObject({ revenue: { data: { length: 7 } } });
  expect(await ask()).toBeUndefined();

  const periods = { month: ['30', 'days'], threeMonths: ['12', 'weeks'], year: ['12', 'months'] } as const;
  for (const [mode, [count, format]] of Object.entries(periods)) {
    shop.dispatch(changeStatsMode(mode as keyof typeof periods));
    expect(read(getProgressStatsData)).toBeUndefined();
    expect(await ask()).toMatchObject({ query: { date_count: count, date_format: format } });
    expect(read(getProgressStatsData)?.average_check.data).toHaveLength(Number(count));
  }

  shop.dispatch(changeStatsMode('week'));
  expect(await ask()).toBeUndefined();
  // After a while all of them are old.
  shop.dispatch(changeStatsMode('month'));
  await shop.dispatch(insist(getStatsData(true)));
  expect(read(getProgressStatsData)).toBeDefined();
  shop.dispatch(changeStatsMode('year'));
  expect(read(getProgressStatsData)).toBeUndefined();
  shop.dispatch(resetStats());
  expect(read(getProgressStatsFilterMode)).toBe('week');
  expect(await ask()).toBeDefined();
});

test('what arrives after a screen was left does not fill it for the next visit', async () => {
  const late = [
    shop.dispatch(getStatsData()),
    shop.dispatch(getRatingData()),
    shop.dispatch(getRatingDataAdditional(8)),
    shop.dispatch(getRatingFeedback(3)),
  ];
  shop.dispatch(resetStats());
  shop.dispatch(cleanRatingData());
  await Promise.all(late);
  expect(read(getProgressStatsData)).toBeUndefined();
  expect(read(isProgressStatsFetching)).toBe(false);
  expect(read(getProgressRatingInfo)).toMatchObject({ rating: 0, reviewList: { 0: [], 3: [] } });
});
