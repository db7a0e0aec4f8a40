import {
  either,
  flag,
  integer,
  into,
  list,
  listed,
  needed,
  number,
  or,
  part,
  record,
  text,
  type Content,
  type Reader,
} from '@/core/answers/readers';

/** A figure as the server words it; none where its sums have gone wrong. */
const figure: Reader<string> = into(text, (value) =>
  value === '' || /^-?(Infinity|NaN)$/.test(value) ? undefined : value,
);

/** A group whose fields are all read by themselves: an answer without the group has it empty. */
const group = <T extends object>(read: Reader<T>) => or(read, read({}) as T);

const newsItem = record({ title: or(text, ''), img: text, link: text });
export type NewsItem = Content<typeof newsItem>;

export const progressMain = record({ rating: or(number, null), news_feed: or(list(newsItem), []) });
export type ProgressMain = Content<typeof progressMain>;

/** What the quality status programme asks of the shop, and how far the shop is. */
const requirement = record({
  title: or(text, ''),
  desc: or(text, ''),
  value: figure,
  percentage: or(number, 0),
  mainColor: text,
  infoText: text,
});
export type ProgrammeRequirement = Content<typeof requirement>;

const passage = group(record({ title: or(text, '') }));
export const programmeTexts = record({
  main: passage,
  stats: passage,
  penalty: group(record({ title: or(text, ''), items: or(list(text), []) })),
});

/** An answer to a change may hold only some of it. */
export const superstoreDetails = part(
  record({
    isActive: flag,
    isSuperStoreCompleted: flag,
    requirements: list(requirement),
    texts: programmeTexts,
  }),
);

/** What is known of the programme so far. */
export interface Superstore {
  isActive?: boolean;
  isSuperStoreCompleted?: boolean;
  requirements: ProgrammeRequirement[];
  texts: Content<typeof programmeTexts>;
}

/** Set for a recipient's review; a customer's otherwise. */
const isByRecipient = either(
  into(number, (type) => type !== 0),
  flag,
);

const ratingReview = record({
  orderId: needed(integer),
  orderType: or(text, ''),
  name: text,
  /** Withheld until the shop has reviewed the customer. */
  hidden: flag,
  type: isByRecipient,
  text,
  storeServiceRating: number,
  freshnessFlowersRating: number,
  courierRating: number,
  complianceRating: number,
});
export type RatingReview = Content<typeof ratingReview>;

export type Mark = 1 | 2 | 3 | 4 | 5;

const reviewRatings = record({
  1: number,
  2: number,
  3: number,
  4: number,
  5: number,
  count: number,
  orders_count_1: number,
  orders_count_2: number,
  orders_count_3: number,
  orders_count_4: number,
  orders_count_5: number,
});
/** A mark that nobody has given may be left out. */
export type ReviewRatings = Content<typeof reviewRatings>;

export const ratingResult = record({
  rating: number,
  rating_for_city: figure,
  review_list: listed(ratingReview),
  review_ratings: reviewRatings,
});

export const markReviews = record({ items: listed(ratingReview) });

export interface RatingDetails {
  /** 0 as long as there are too few reviews. */
  rating: number;
  ratingForCity?: string;
  /** Reviews by mark; 0 holds those of all marks. */
  reviewList: Record<Mark | 0, RatingReview[]>;
  /** How many the marketplace has sent for each list: of one order it may count several. */
  received: Record<Mark | 0, number>;
  reviewRatings: ReviewRatings;
}

const percentage = record({
  currentValue: needed(number),
  minValue: or(number, 0),
  maxValue: or(number, 100),
});
export type Percentage = Content<typeof percentage>;

/** An answer to a change may hold only some of it. */
export const salesDetails = part(
  record({
    ovanti: record({ isActive: or(flag, false), isSwitchDisabled: or(flag, false) }),
    commission: percentage,
    bonuses: percentage,
    acquiring: percentage,
  }),
);
export type SalesDetails = Content<typeof salesDetails>;

/** A short article, with a link to a screen of the app where it has one. */
const rule = record({ title: or(text, ''), desc: or(text, ''), navTitle: text, navLink: text });
export type Rule = Content<typeof rule>;

export const rulesAndStandardsLists = record({ rules: list(rule), standards: list(rule) });

/** Against the day before. */
const dayChange = record({ isPositive: or(flag, false), value: figure });
export type DayChange = Content<typeof dayChange>;

export const prevDayStats = record({
  categories: or(
    list(record({ name: or(text, ''), items: or(list(record({ name: or(text, ''), value: figure })), []) })),
    [],
  ),
  main: group(record({ currency: text, day: text, diff: group(dayChange), sum: figure })),
});
export type PrevDayStats = Content<typeof prevDayStats>;

const statsSeries = group(
  record({
    value: figure,
    comparison: group(
      record({
        is_available: flag,
        is_positive: flag,
        value: figure,
        percentage: figure,
        period: or(text, ''),
      }),
    ),
    data: or(list(record({ value: or(number, 0), short_date: or(text, ''), full_date: or(text, '') })), []),
  }),
);
export type StatsSeries = Content<typeof statsSeries>;

/** The sales figures of one period. */
export const periodStats = record({
  average_mark: figure,
  completed_orders_count: figure,
  canceled_orders_count: figure,
  revenue: statsSeries,
  average_check: statsSeries,
  conversion: group(
    record({
      /** A 0 that is no text stands for none. */
      percentage: (raw) => (raw === 0 ? undefined : figure(raw)),
      list_views: figure,
      shop_views: figure,
      products_views: figure,
      selected_products: figure,
      payed_products: figure,
    }),
  ),
  clients: group(
    record({
      all: figure,
      new: figure,
      second_purchase: figure,
      third_purchase: figure,
      regular: figure,
    }),
  ),
  repeated_purchases: group(record({ count: figure, revenue: figure, conversion: figure })),
});
export type PeriodStats = Content<typeof periodStats>;

export type StatsPeriod = 'week' | 'month' | 'threeMonths' | 'year';

export interface StatsDetails {
  filterMode: StatsPeriod;
  /** The periods that have been read. */
  data: Partial<Record<StatsPeriod, PeriodStats>>;
}
