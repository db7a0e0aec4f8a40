import { leadingInteger } from '@/core/answers/readers';
import { DEFAULT_OFFSET, unixFromServerDayAndTime } from '@/core/time/time';
import { DELIVERY_TIME_TYPES } from '@/store/ordersNew/orderConstants';
import type { OrderTime, RawOrder } from '@/store/ordersNew/orderTypes';

const TYPES_BY_CODE: Record<string, OrderTime['type']> = {
  0: DELIVERY_TIME_TYPES.RECEIVER,
  1: DELIVERY_TIME_TYPES.FASTEST,
  2: DELIVERY_TIME_TYPES.GENERAL,
};

function toUnix(text: unknown, offset: number, pattern?: string): number | undefined {
  // The server's way to write no date is a year of zeros.
  if (!text || String(text).startsWith('0000')) return undefined;
  const unix = unixFromServerDayAndTime(String(text), offset, pattern);
  return unix > 0 ? unix : undefined;
}

/** An order of a shop's own books has one moment in place of a window. */
function getMoment({ day, deliverytime }: RawOrder, offset: number) {
  const moment = day ? toUnix(`${day} ${deliverytime}`, offset, 'DD.MM.YYYY HH:mm:ss') : undefined;
  return { from: moment, to: moment, type: DELIVERY_TIME_TYPES.GENERAL };
}

export function extract(raw: RawOrder): OrderTime {
  const offset = leadingInteger(raw.dt_offset) || DEFAULT_OFFSET;
  const { from, to, type } =
    raw.type === 'crm-standalone'
      ? getMoment(raw, offset)
      : {
          from: toUnix(raw.dt_from, offset),
          to: toUnix(raw.dt_to, offset),
          type: TYPES_BY_CODE[String(raw.dt_type)],
        };
  const time: OrderTime = { offset };
  if (from) time.from = from;
  if (to) time.to = to;
  if (type) time.type = type;
  return time;
}
