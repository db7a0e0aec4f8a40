import { keep } from '../keep';
import { createOldOrder } from './demoOrders';
import { now } from '../clock';
import { findOrderOf } from './orders';
import type { Order } from './Order';
import { isDemoShop } from './shops';

type Part = 'storeServiceRating' | 'freshnessFlowersRating' | 'courierRating' | 'complianceRating';

export type Review = {
  orderId: number;
  orderType: string;
  name: string;
  /** Written by who got the flowers. */
  type: boolean;
  text: string;
  mark: number;
} & Partial<Record<Part, number>>;

const TEXTS: Record<number, string[]> = {
  5: [
    'The peonies opened over the weekend and filled the whole room. My mother rang twice to say so.',
    'Exactly like the picture, and ten minutes early.',
    '',
    'You saved my anniversary. The card was written beautifully.',
    'Still fresh after nine days!',
    'The florist rang to ask whether white ranunculus would do. It did more than that.',
  ],
  4: [
    'Lovely bouquet, though the ribbon was not the colour that I had asked for.',
    'Very pretty. The courier could not find the door at first.',
    '',
  ],
  3: ['Nice flowers, but two of the roses hung their heads on the next day.', 'It came an hour late.'],
  2: ['Much smaller than in the picture.'],
  1: ['It was meant for the morning and came in the evening. The party was over.'],
};

const MARKS = [
  5, 5, 4, 5, 5, 5, 3, 5, 5, 4, 5, 5, 2, 5, 5, 5, 4, 5, 1, 5, 5, 5, 4, 5, 5, 3, 5, 5, 5, 5, 4, 5, 5, 5,
];

/** Done, but the shop hasn't said yet what it thinks of the customer. */
const UNRATED_ORDER = 50380;
const NEWEST_OLD_ORDER = 50362;

const createReviews = (shopId: number): Review[] =>
  MARKS.map((mark, index) => {
    const texts = TEXTS[mark];
    const orderId = index === 0 ? UNRATED_ORDER : NEWEST_OLD_ORDER - index * 7;
    const order = findOrderOf(shopId, orderId) ?? createOldOrder(orderId);
    return {
      orderId,
      orderType: 'crm',
      // Some customers don't tell their name.
      name: index % 8 === 5 ? '' : String(order?.fields.custname).split(' ')[0],
      type: index % 5 === 3,
      text: texts[index % texts.length],
      mark,
      storeServiceRating: mark,
      freshnessFlowersRating: Math.min(5, mark + (index % 2)),
      ...(index % 3 > 0 && { courierRating: index % 4 ? 5 : 4 }),
      ...(index % 4 === 1 && { complianceRating: mark }),
    };
  });

const reviews = keep((): Record<number, Review[]> => ({}));

/** A review stays closed until the shop has rated the customer as well. */
export const isClosed = ({ orderId }: Review, shopId: number) => {
  const order = findOrderOf(shopId, orderId);
  return Boolean(order && !order.fields.hasUserReview);
};

/** Newest first. */
export const reviewsOf = (shopId: number): Review[] =>
  (reviews[shopId] ??= isDemoShop(shopId) ? createReviews(shopId) : []);

/** An order shows the review that the shop's rating holds of it. */
export function takeReview({ shopId, fields }: Order) {
  const found = reviewsOf(shopId).find(({ orderId }) => orderId === fields.id);
  if (!found || isClosed(found, shopId)) return;
  const type = found.type ? 'receiver' : 'sender';
  fields.reviews[type] = {
    ...(fields.reviews[type] ?? { id: found.orderId, dt: now(), answer: '' }),
    type,
    name: found.name,
    text: found.text,
    shop_rate: found.storeServiceRating,
    flow_rate: found.freshnessFlowersRating,
    courier_rate: found.courierRating,
    compliance_rate: found.complianceRating,
  };
}

export const averageMark = (marks: number[]) =>
  marks.length ? Math.round((marks.reduce((sum, mark) => sum + mark, 0) / marks.length) * 100) / 100 : 0;
