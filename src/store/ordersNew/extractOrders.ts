import { leadingInteger } from '@/core/answers/readers';
import { isDeepEqual } from '@/core/store/isDeepEqual';
import * as orderAddressExtractor from '@/store/ordersNew/orderAddressExtractor';
import * as orderExtractor from '@/store/ordersNew/orderExtractor';
import * as orderReviewsExtractor from '@/store/ordersNew/orderReviewsExtractor';
import * as orderTimeExtractor from '@/store/ordersNew/orderTimeExtractor';
import type {
  ExtractedOrders,
  OrderAddress,
  OrderRecord,
  OrderReview,
  OrderTime,
  RawOrder,
} from '@/store/ordersNew/orderTypes';

interface Extraction {
  raw: RawOrder;
  order: OrderRecord;
  time: OrderTime;
  address: OrderAddress;
  reviews: OrderReview[];
}

/** What came of each order when it was last read, by id. */
export type Extractions = Map<number, Extraction>;

function extract(raw: RawOrder): Extraction {
  const time = orderTimeExtractor.extract(raw);
  return {
    raw,
    time,
    order: orderExtractor.extract(raw, time),
    address: orderAddressExtractor.extract(raw),
    reviews: orderReviewsExtractor.extract(raw),
  };
}

const isTold = (raw: RawOrder, ...fields: string[]) => fields.some((field) => raw[field] !== undefined);

/**
 * Brings the orders of an answer into the form that the store keeps. An empty record when there are none. The same
 * orders come all day, so that one which hasn't changed at the server since it was last read isn't read again.
 */
export function extractOrders(list: RawOrder[], last: Extractions = new Map()): Partial<ExtractedOrders> {
  const extracted: ExtractedOrders = { reviews: {}, address: {}, time: {}, orders: [] };
  for (const raw of list) {
    const id = leadingInteger(raw?.id);
    if (!id) continue;
    const known = last.get(id);
    const isSame = !!known && isDeepEqual(known.raw, raw);
    const found = isSame ? known : extract(raw);
    if (isSame) found.order = orderExtractor.renew(found.order, found.time);
    else last.set(id, found);
    // An answer to a step need not say again where and when.
    if (isTold(raw, 'reviews')) extracted.reviews[id] = found.reviews;
    if (isTold(raw, 'city_name', 'plain_address')) extracted.address[id] = found.address;
    if (isTold(raw, 'dt_from', 'dt_type', 'day')) extracted.time[id] = found.time;
    extracted.orders.push(found.order);
  }
  return extracted.orders.length > 0 ? extracted : {};
}
