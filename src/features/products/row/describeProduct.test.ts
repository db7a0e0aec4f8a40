import type { ShownProduct } from '@/store/products/types';
import { colors } from '@/ui/theme/theme';

import {
  canBeStarred,
  describeConfirmation,
  describeStatus,
  describeStock,
  findMissingFigures,
} from './describeProduct';

const on = { available: true };
const off = { available: false };
const sold: ShownProduct = { moderation_status: 1, catalog_availability: on, availability_count: '5' };

test.each<[string, ShownProduct, boolean, RegExp | undefined]>([
  ['a draft', { isTemporary: true }, false, /have not filled in/],
  ['one being looked at', { ...sold, moderation_status: 0 }, false, /under moderation/],
  ['a refused one', { ...sold, moderation_status: 2 }, false, /failed moderation/],
  [
    'one of a closed shop',
    { ...sold, moderation_status: 3, availability_count: '0' },
    true,
    /Open your shop/,
  ],
  ['one of a banned shop', { ...sold, moderation_status: 3 }, false, /Request shop moderation/],
  ['a sold out one', { ...sold, availability_count: '0' }, false, /out of stock/],
  ['one without a stock', { ...sold, availability_count: '' }, false, undefined],
  ['a hidden one', { ...sold, catalog_availability: off }, false, /^You have hidden this item$/],
])('%s says why it isn’t seen', (_name, product, isClosed, text) => {
  const status = describeStatus(product, isClosed);
  if (text) expect(status?.text).toMatch(text);
  else expect(status).toBeUndefined();
});

test.each<[ShownProduct, string | undefined]>([
  [{ ...sold, availability_count: '3' }, colors.error],
  [{ ...sold, availability_count: '4' }, colors.greenText],
  // After a change of its stock the count is a number.
  [{ ...sold, availability_count: 4 as never }, colors.greenText],
  [{ ...sold, catalog_availability: off }, colors.quietText],
  [{ ...sold, availability_count: '' }, undefined],
  [{ ...sold, moderation_status: 2 }, undefined],
])('the stock of %j is drawn in its colour', (product, color) => {
  expect(describeStock(product)?.color).toBe(color);
});

test('only a product that customers see has a star, a confirmed stock and figures', () => {
  const confirmed = { ...sold, need_confirmation: false, confirmation_ts: 1.7e9 };
  const hidden = { ...confirmed, catalog_availability: off };
  expect([confirmed, hidden].map(canBeStarred)).toEqual([true, false]);
  expect(canBeStarred({ ...confirmed, product_type: 3 })).toBe(false);
  const underModeration = [0, 1, 2, 3].map((status) => ({ ...confirmed, moderation_status: status }));
  expect(underModeration.map(canBeStarred)).toEqual([false, true, false, false]);
  expect(describeConfirmation(confirmed)).toMatch(/^Stock confirmed on/);
  expect(describeConfirmation({ ...confirmed, need_confirmation: true })).toBeUndefined();
  expect(describeConfirmation(hidden)).toBeUndefined();
  expect([confirmed, hidden].map((product) => findMissingFigures(product, false))).toEqual([
    undefined,
    'product_in_list.statistics_in_available',
  ]);
});
