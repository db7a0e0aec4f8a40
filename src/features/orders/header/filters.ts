import type { TextKey } from '@/core/texts/TextKey';
import { IMPORTANT_DAY } from '@/store/ordersNew/orderConstants';
import type { FontAwesomeName } from '@/ui/theme/iconNames';

interface Filter<Value> {
  value: Value;
  label: TextKey;
  /** The count of the list answer that belongs to it. */
  counter: string;
  /** Shown only while there is something to see. */
  isOptional?: boolean;
  icon?: FontAwesomeName;
}

export const DAYS: Filter<number>[] = [
  { value: IMPORTANT_DAY, label: 'orders.important_tab', counter: 'important', isOptional: true },
  { value: 1, label: 'common.today', counter: 'today' },
  { value: 2, label: 'common.tomorrow', counter: 'tomorrow' },
  { value: 0, label: 'common.all', counter: 'all' },
];

/** All statuses count what the chosen day holds. */
export const statusesOf = (day: number): Filter<number>[] => [
  { value: 0, label: 'orders.all_short', counter: DAYS.find(({ value }) => value === day)?.counter ?? 'all' },
  ...STATUSES,
];

const STATUSES: Filter<number>[] = [
  { value: 1, label: 'orders.new', counter: 'new' },
  { value: 2, label: 'orders.accepted', counter: 'accepted' },
  { value: 3, label: 'orders.photo', counter: 'ready' },
  { value: 4, label: 'orders.delivery', counter: 'delivery' },
  { value: 5, label: 'orders.done', counter: 'finished' },
];

const important = (value: string, label: TextKey, icon?: FontAwesomeName): Filter<string> => ({
  value,
  label,
  icon,
  counter: value,
  isOptional: true,
});

export const IMPORTANT_KINDS = [
  important('important', 'common.all'),
  important('expired', 'orders.order_late_filter', 'clock-o'),
  important('delivery_details', 'orders.specify_delivery_filter', 'map-marker'),
  important('await_courier', 'orders.courier_soon_filter', 'motorcycle'),
  important('hour_to_delivery', 'orders.shipping_soon_filter', 'hourglass-half'),
  important('need_feedback', 'orders.leave_review_filter', 'star'),
];
