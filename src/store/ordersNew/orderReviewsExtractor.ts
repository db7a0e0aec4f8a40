import { integer, leadingInteger, text, untouched, type RawRecord } from '@/core/answers/readers';
import type { OrderReview, RawOrder } from '@/store/ordersNew/orderTypes';
import { TYPES } from '@/store/ordersNew/reviewTypes';

const extractReview = (raw: RawRecord): OrderReview => ({
  type: raw.type === 'receiver' ? TYPES.RECIPIENT : TYPES.SENDER,
  complianceRate: leadingInteger(raw.compliance_rate),
  flowRate: leadingInteger(raw.flow_rate),
  courierRate: leadingInteger(raw.courier_rate),
  communicationRate: leadingInteger(raw.shop_rate),
  id: leadingInteger(raw.id),
  name: text(raw.name),
  dt: integer(raw.dt),
  answer: text(raw.answer),
  text: text(raw.text),
});

export const extract = (raw: RawOrder): OrderReview[] =>
  Object.values(untouched(raw.reviews) ?? {}).flatMap((review) => {
    const known = untouched(review);
    return known ? extractReview(known) : [];
  });
