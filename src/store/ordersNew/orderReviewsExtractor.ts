import type { OrderReview, RawOrder } from '@/store/ordersNew/orderTypes';
import { TYPES } from '@/store/ordersNew/reviewTypes';
import { toBlock, toInteger } from '@/store/readRaw';

function extractReview(value: unknown): OrderReview {
  const raw = toBlock(value);
  return {
    type: raw.type === 'receiver' ? TYPES.RECIPIENT : TYPES.SENDER,
    complianceRate: toInteger(raw.compliance_rate),
    flowRate: toInteger(raw.flow_rate),
    courierRate: toInteger(raw.courier_rate),
    communicationRate: toInteger(raw.shop_rate),
    id: toInteger(raw.id),
    name: raw.name as string | undefined,
    dt: raw.dt as number | undefined,
    answer: raw.answer as string | undefined,
    text: raw.text as string | undefined,
  };
}

export const extract = (raw: RawOrder): OrderReview[] =>
  Object.values(toBlock(raw.reviews)).filter(Boolean).map(extractReview);
