import type { RouteName } from '../../src/core/navigation/routes';
import { fail, ok, type ApiRequest, type Feature } from '../api';
import { HERE } from '../here';
import { earnedThisMonth, financeOf } from '../state/finance';
import { averageMark, isClosed, type Review, reviewsOf } from '../state/reviews';
import { nameStep, salesSettingsOf, sellSteps } from '../state/sales';
import { shops } from '../state/shops';

const REVIEWS_ON_PAGE = 10;
const CITY_RATING = 4.62;
const MARKS = [1, 2, 3, 4, 5];

const news = (title: string, page: string, picture?: string) => ({
  title,
  link: `${HERE}/pages/${page}`,
  ...(picture && { img: `${HERE}/pictures/${picture}.svg` }),
});

const NEWS = [
  news('Peonies are in season: what customers look for', 'peonies-are-in-season', 'bouquet-peonies'),
  news('Five photos that sell a bouquet', 'five-photos-that-sell-a-bouquet', 'bouquet-photos'),
  news('Wrapping without plastic', 'wrapping-without-plastic'),
  news('Meet the florists of the month', 'florists-of-the-month', 'portrait-news'),
];

const RULES = [
  {
    title: 'Accept an order within ten minutes',
    desc: 'Customers wait for your “yes”. What nobody accepts in time goes to another shop.',
  },
  {
    title: 'Send a photo before the bouquet leaves',
    desc: 'The customer sees what is on its way, and you have something to show if there is a question.',
  },
  {
    title: 'Keep to your opening hours',
    desc: 'Orders come in while you are open. Add an exception for a day off a day ahead.',
  },
  {
    title: 'Answer every chat on the same day',
    desc: 'A quick answer wins back more customers than a discount.',
  },
];

/** What the app may open from a standard. */
interface Standard {
  title: string;
  desc: string;
  navTitle?: string;
  navLink?: RouteName;
}

const STANDARDS: Standard[] = [
  {
    title: 'Fresh flowers only',
    desc: 'A bouquet lasts five days at least. Cut the stems anew and give each one food for the vase.',
  },
  {
    title: 'It looks like its picture',
    desc: 'You may swap a flower when the customer agrees. Size and colours stay.',
  },
  {
    title: 'Rated 4.5 or better',
    desc: 'Shops below that are shown further down in the list.',
    navTitle: 'See your rating',
    navLink: 'ProgressRating',
  },
  {
    title: 'Bonuses for regulars',
    desc: 'Shops that give bonuses see one customer in three again.',
    navTitle: 'Set your bonuses',
    navLink: 'ProgressSalesSettings',
  },
  {
    title: 'Ready for every holiday',
    desc: 'Customers look for gifts by occasion. Put yours into a category of their own in time.',
    navTitle: 'Edit themed categories',
    navLink: 'ThematicCategories',
  },
];

const GREEN = '#24B7A8';
const ORANGE = '#FF7E15';

/** A review as the app gets it: what is withheld doesn't leave the server. */
const describeReview = (shopId: number) => (review: Review) => {
  const { mark: _mark, ...open } = review;
  const { orderId, orderType, type } = open;
  return isClosed(review, shopId) ? { orderId, orderType, type, hidden: true } : open;
};

function listRating({ user, number }: ApiRequest) {
  const reviews = reviewsOf(user.shopId);
  const countOf = (mark: number) => reviews.filter((review) => review.mark === mark).length;
  const from = number('offset');
  return ok({
    rating: averageMark(reviews.map(({ mark }) => mark)),
    rating_for_city: CITY_RATING,
    review_list: reviews
      .slice(from, from + (number('limit') || REVIEWS_ON_PAGE))
      .map(describeReview(user.shopId)),
    review_ratings: {
      ...Object.fromEntries(MARKS.map((mark) => [mark, countOf(mark)])),
      ...Object.fromEntries(MARKS.map((mark) => [`orders_count_${mark}`, countOf(mark)])),
      count: reviews.length,
    },
  });
}

const ratio = (part: number, whole: number) => (whole ? part / whole : 0);
const total = (values: number[]) => values.reduce((sum, value) => sum + value, 0);

function compare(now: number, before: number, period: string) {
  const change = now - before;
  return {
    is_available: before > 0,
    is_positive: change >= 0,
    value: Math.abs(change).toFixed(2),
    percentage: before ? Math.abs((change / before) * 100).toFixed(1) : '0',
    period,
  };
}

function describeSales({ user, number, text }: ApiRequest) {
  const count = number('date_count');
  const unit = text('date_format');
  const steps = sellSteps(user.shopId, count, unit);
  const earlier = sellSteps(user.shopId, count, unit, count);
  const period = `compared with the ${count} ${unit} before`;
  const orders = total(steps.map((step) => step.orders));
  const revenue = total(steps.map((step) => step.revenue));
  const earlierRevenue = total(earlier.map((step) => step.revenue));
  const earlierCheck = ratio(earlierRevenue, total(earlier.map((step) => step.orders)));
  const check = ratio(revenue, orders);
  const series = (read: (step: (typeof steps)[number]) => number) =>
    steps.map((step) => ({ value: Math.round(read(step) * 100) / 100, ...nameStep(step, unit) }));
  const share = (part: number) => Math.round(orders * part);
  return ok({
    average_mark: averageMark(reviewsOf(user.shopId).map(({ mark }) => mark)),
    completed_orders_count: orders,
    canceled_orders_count: share(0.04),
    revenue: {
      value: revenue.toFixed(2),
      comparison: compare(revenue, earlierRevenue, period),
      data: series((step) => step.revenue),
    },
    average_check: {
      value: check.toFixed(2),
      comparison: compare(check, earlierCheck, period),
      data: series((step) => ratio(step.revenue, step.orders)),
    },
    conversion: {
      percentage: orders ? '6.4' : '0',
      list_views: share(92),
      shop_views: share(15.6),
      products_views: share(9.3),
      selected_products: share(2.4),
      payed_products: orders,
    },
    clients: {
      all: share(0.83),
      new: share(0.51),
      second_purchase: share(0.17),
      third_purchase: share(0.09),
      regular: share(0.06),
    },
    repeated_purchases: {
      count: share(0.32),
      revenue: (revenue * 0.36).toFixed(2),
      conversion: orders ? '32.1' : '0',
    },
  });
}

function describeYesterday({ user }: ApiRequest) {
  const [before, yesterday] = sellSteps(user.shopId, 2, 'days');
  const change = before.revenue ? yesterday.revenue / before.revenue - 1 : 0;
  const sum = (value: number) => `${value.toFixed(2)} ${shops[user.shopId].currency}`;
  return ok({
    main: {
      currency: shops[user.shopId].currency,
      day: nameStep(yesterday, 'days').full_date,
      diff: { isPositive: change > 0, value: Math.abs(change * 100).toFixed(1) },
      sum: yesterday.revenue.toFixed(2),
    },
    categories: [
      {
        name: 'Orders',
        items: [
          { name: 'Completed', value: yesterday.orders },
          { name: 'Average order', value: sum(ratio(yesterday.revenue, yesterday.orders)) },
          { name: 'Delivered on time', value: yesterday.orders ? '97%' : '–' },
        ],
      },
      {
        name: 'Customers',
        items: [
          { name: 'Saw the shop', value: yesterday.orders * 31 },
          { name: 'Came for the second time', value: Math.round(yesterday.orders / 4) },
        ],
      },
      {
        name: 'Most wanted',
        items: [{ name: 'Bouquet of the day', value: yesterday.orders ? 'Peony cloud' : '–' }],
      },
    ],
  });
}

const percentOf = (value: number, goal: number) => Math.min(100, Math.round((value / goal) * 100));

function describeProgramme({ user }: ApiRequest) {
  const reviews = reviewsOf(user.shopId);
  const rating = averageMark(reviews.map(({ mark }) => mark));
  const [{ orders }] = sellSteps(user.shopId, 1, 'months');
  /** What share of the orders went so; there is none without orders. */
  const ofOrders = (share: number) => (orders ? share : 0);
  const requirement = (
    title: string,
    desc: string,
    value: string,
    percentage: number,
    infoText?: string,
  ) => ({
    title,
    desc,
    value,
    percentage,
    mainColor: percentage >= 100 ? GREEN : ORANGE,
    infoText,
  });
  return ok({
    isActive: salesSettingsOf(user.shopId).isSuperstore,
    isSuperStoreCompleted: false,
    requirements: [
      requirement('Rating', '4.8 or better', String(rating), percentOf(rating, 4.8)),
      requirement('Completed orders', '150 in the last 30 days', String(orders), percentOf(orders, 150)),
      requirement('Delivered on time', '95% or more', `${ofOrders(97)}%`, percentOf(ofOrders(97), 95)),
      requirement(
        'Photos before delivery',
        'With 90% of the orders',
        `${ofOrders(71)}%`,
        percentOf(ofOrders(71), 90),
        'Counted since the first',
      ),
    ],
    texts: {
      main: { title: 'Shops with the status stand first in the list and pay two per cent less.' },
      stats: { title: 'What it takes, and how far you are' },
      penalty: {
        title: 'You lose the status for a month when',
        items: [
          'more than three orders are cancelled by the shop',
          'a customer gets flowers that are not fresh',
          'chats stay without an answer for a day',
        ],
      },
    },
  });
}

const describeSettings = (shopId: number) => {
  const { isSuperstore: _own, ...settings } = salesSettingsOf(shopId);
  return ok(settings);
};

const setPercentage =
  (name: 'commission' | 'bonuses') =>
  ({ user, number }: ApiRequest) => {
    const percentage = salesSettingsOf(user.shopId)[name];
    const value = number('value');
    if (value < percentage.minValue || value > percentage.maxValue) {
      return fail(`Choose from ${percentage.minValue} to ${percentage.maxValue} per cent`);
    }
    percentage.currentValue = value;
    return describeSettings(user.shopId);
  };

export const progress: Feature = (api) => {
  api.post('main', 'progress/', ({ user }) => {
    const [month] = sellSteps(user.shopId, 1, 'months');
    const reviews = reviewsOf(user.shopId);
    return ok({
      average_city_rating: CITY_RATING,
      conversion: 6.4,
      finance: {
        earned: earnedThisMonth(financeOf(user.shopId)).toFixed(2),
        currency: shops[user.shopId].currency,
        month_description: 'this month',
      },
      opal_programm_profit: 0,
      reward_points: 340,
      rating: reviews.length ? averageMark(reviews.map(({ mark }) => mark)) : null,
      stats: {
        should_show_products_alert: false,
        orders_per_month: month.orders,
        views_per_month: month.orders * 31,
      },
      training_completed: 80,
      news_feed: NEWS,
    });
  });
  api.post('main', 'progress/superstore/', describeProgramme);
  api.post('main', 'progress/updateSuperstore/', (request) => {
    salesSettingsOf(request.user.shopId).isSuperstore = request.text('isActive') === 'true';
    return describeProgramme(request);
  });

  api.get('main', 'progress/rating/', listRating);
  api.post('main', 'progress/rating/', listRating);
  api.get('main', 'progress/ratingFeedback/', ({ user, number }) => {
    const reviews = reviewsOf(user.shopId).filter(({ mark }) => mark === number('rating'));
    const from = number('offset');
    return ok({
      items: reviews
        .slice(from, from + (number('limit') || REVIEWS_ON_PAGE))
        .map(describeReview(user.shopId)),
    });
  });

  api.post('main', 'progress/salesSettings/', ({ user }) => describeSettings(user.shopId));
  api.post('main', 'distribution/updateCommission/', setPercentage('commission'));
  api.post('main', 'progress/updateBonuses/', setPercentage('bonuses'));
  api.post('main', 'progress/updateOvanti/', ({ user, text }) => {
    salesSettingsOf(user.shopId).ovanti.isActive = text('isActive') === 'true';
    return describeSettings(user.shopId);
  });

  api.post('main', 'progress/rulesAndStandards/', () => ok({ rules: RULES, standards: STANDARDS }));
  api.post('main', 'progress/statsPerDay/', describeYesterday);
  api.post('main', 'progress/salesStats/', describeSales);
};
