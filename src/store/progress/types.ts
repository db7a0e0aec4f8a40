export interface NewsItem {
  title: string;
  img?: string;
  link?: string;
}

export interface ProgressMain {
  average_city_rating: number | string;
  conversion: number | string;
  finance: { earned: string | number; currency: string; month_description: string };
  opal_programm_profit: number | string;
  reward_points: number;
  rating: number | string | null;
  stats: { should_show_products_alert: boolean; orders_per_month: number; views_per_month: number };
  training_completed: number;
  news_feed: NewsItem[];
}

/** What the quality status programme asks of the shop, and how far the shop is. */
export interface ProgrammeRequirement {
  title: string;
  desc: string;
  value: string;
  percentage: number;
  mainColor: string;
  infoText?: string;
}

export interface SuperstoreDetails {
  isActive: boolean;
  isSuperStoreCompleted: boolean;
  requirements: ProgrammeRequirement[];
  texts: { main: { title: string }; stats: { title: string }; penalty: { title: string; items: string[] } };
}

export interface RatingReview {
  orderId: number;
  orderType: string;
  name?: string;
  /** Withheld until the shop has reviewed the customer. */
  hidden?: boolean;
  /** Set for a recipient's review; a customer's otherwise. */
  type?: boolean | number;
  text?: string;
  storeServiceRating?: number;
  freshnessFlowersRating?: number;
  courierRating?: number;
  complianceRating?: number;
}

export type Mark = 1 | 2 | 3 | 4 | 5;

export type ReviewRatings = Record<Mark, number> & { count: number } & Record<`orders_count_${Mark}`, number>;

export interface RatingDetails {
  rating: number | string;
  ratingForCity: number | string;
  /** Reviews by mark; 0 holds those of all marks. */
  reviewList: Record<Mark | 0, RatingReview[]>;
  reviewRatings: ReviewRatings;
}

export interface RatingResult {
  rating: number | string;
  rating_for_city: number | string;
  review_list: RatingReview[];
  review_ratings: Partial<ReviewRatings>;
}

export interface Percentage {
  currentValue: number;
  minValue: number;
  maxValue: number;
}

export interface SalesDetails {
  ovanti: { isActive: boolean; isSwitchDisabled: boolean };
  commission: Percentage;
  bonuses: Percentage;
  acquiring: Percentage;
}

/** A short article, with a link to a screen of the app where it has one. */
export interface Rule {
  title: string;
  desc: string;
  navTitle?: string;
  navLink?: string;
}

export interface RulesAndStandards {
  rules: Rule[];
  standards: Rule[];
}

export interface PrevDayStats {
  categories: { name: string; items: { name: string; value: string | number }[] }[];
  main: {
    currency: string;
    day: string;
    diff: { isPositive: boolean; value: number | string };
    sum: string | number;
  };
}

export interface StatsSeries {
  value: string | number;
  comparison: {
    is_available: boolean;
    is_positive: boolean;
    value: string | number;
    percentage: string | number;
    period: string;
  };
  data: { value: number; short_date: string; full_date: string }[];
}

/** The sales figures of one period, as the server sends them. */
export interface PeriodStats {
  isFetched: boolean;
  average_mark: string | number;
  completed_orders_count: number;
  canceled_orders_count: number;
  revenue: StatsSeries;
  average_check: StatsSeries;
  conversion: {
    percentage: string | number;
    list_views: number;
    shop_views: number;
    products_views: number;
    selected_products: number;
    payed_products: number;
  };
  clients: { all: number; new: number; second_purchase: number; third_purchase: number; regular: number };
  repeated_purchases: { count: number; revenue: string | number; conversion: string | number };
}

export type StatsPeriod = 'week' | 'month' | 'threeMonths' | 'year';

export interface StatsDetails {
  filterMode: StatsPeriod;
  data: Record<StatsPeriod, PeriodStats>;
}
