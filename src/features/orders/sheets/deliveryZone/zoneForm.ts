import { isAmount } from '@/core/texts/isAmount';
import { readSum } from '@/core/texts/readSum';
import type { DeliveryZone } from '@/store/shop/updateShopDeliveryZoneUpdates';

export interface ZoneForm {
  /** Kilometres and the fee, as typed. */
  distance: string;
  price: string;
  /** One of `DELIVERY_TIMES`. */
  time?: number;
  /** Minutes after midnight, for a delivery on a later day; midnight counts as none. */
  startTime?: number;
}

/** A thousand stands for a day, anything less for minutes. */
const DAY = 1000;

/** How long a delivery takes, and the text for it. */
export const DELIVERY_TIMES = [
  [30, 'time_tag_1'],
  [60, 'time_tag_2'],
  [90, 'time_tag_3'],
  [120, 'time_tag_4'],
  [180, 'time_tag_5'],
  [240, 'time_tag_6'],
  [DAY, 'time_tag_7'],
  [2 * DAY, 'time_tag_8'],
  [3 * DAY, 'time_tag_9'],
] as const;

export const isOnLaterDay = (time = 0) => time >= DAY;

export const isComplete = ({ distance, price, time, startTime }: ZoneForm) =>
  isAmount(distance) && isAmount(price) && !!time && (!isOnLaterDay(time) || !!startTime);

export const toDeliveryZone = (shopID: number, form: ZoneForm): DeliveryZone => ({
  shop_id: shopID,
  radius_to: readSum(form.distance) ?? '',
  delivery_cost: readSum(form.price) ?? '',
  ...(isOnLaterDay(form.time)
    ? { delivery_day: form.time! / DAY, delivery_start_time: form.startTime }
    : { delivery_day: 0, delivery_time: form.time }),
});
