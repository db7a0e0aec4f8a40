import type { ShownProduct } from '@/store/products/types';
import { colors } from '@/ui/theme/theme';

import { describeRow, type RowView } from './describeRow';

const on = { available: true };
const off = { available: false };
const figures = { views_in_catalog: 900, views_of_product: 80, orders: 4, conversion: 5 };
const sold: ShownProduct = {
  moderation_status: 1,
  catalog_availability: on,
  availability_count: '5',
  cost: '40',
  final_cost: '40',
  statistics: { ...figures, recommendations: undefined },
};

const describe = (change: ShownProduct, isShopClosed = false) =>
  describeRow({ ...sold, ...change }, 'EUR', isShopClosed);
const refusal = (reason: string) => ({
  moderation_status: 2,
  not_approved_reason: { reason, description: '' },
});
const draft: ShownProduct = {
  isTemporary: true,
  moderation_status: undefined,
  catalog_availability: undefined,
};

test.each<[string, ShownProduct, string, string | undefined]>([
  ['no discount', {}, '€ 40', undefined],
  ['a discount', { final_cost: '39.99' }, '€ 39.99', '€ 40'],
  ['the same sum written otherwise', { final_cost: '40.00' }, '€ 40', undefined],
  ['no price', { final_cost: '', cost: '0' }, '€ 0', undefined],
  ['a draft, which has no final price yet', { ...draft, final_cost: '0' }, '€ 40', undefined],
  ['a draft without a price', { ...draft, cost: '' }, '', undefined],
])('the prices of a row with %s', (_name, product, price, oldPrice) => {
  const view = describe(product);
  expect([view.price, view.oldPrice]).toEqual([price, oldPrice]);
});

test.each<[string, ShownProduct, RowView['visibility']]>([
  ['on while customers see it', {}, { isOn: true, isLocked: false }],
  ['off when it is hidden', { catalog_availability: off }, { isOn: false, isLocked: false }],
  ['off when nothing is known', { catalog_availability: undefined }, { isOn: false, isLocked: false }],
  [
    'locked when sold out',
    { availability_count: '0', catalog_availability: off },
    { isOn: false, isLocked: true },
  ],
  ['free when made to order', { availability_count: '' }, { isOn: true, isLocked: false }],
  ['absent for a draft', draft, undefined],
])('the switch is %s', (_name, product, visibility) => {
  expect(describe(product).visibility).toEqual(visibility);
});

test.each<[string, ShownProduct, boolean, RegExp | undefined]>([
  ['a draft', draft, false, /have not filled in/],
  ['what is on sale with changes to come', { ...draft, isReal: true }, false, /not saved/],
  ['one being looked at', { moderation_status: 0 }, false, /under moderation/],
  ['a refused one', refusal(''), false, /failed moderation/],
  ['one of a closed shop', { moderation_status: 3, availability_count: '0' }, true, /Open your shop/],
  ['one of a banned shop', { moderation_status: 3 }, false, /Request shop moderation/],
  ['a sold out one', { availability_count: '0' }, false, /out of stock/],
  ['one without a stock', { availability_count: '' }, false, undefined],
  ['a hidden one', { catalog_availability: off }, false, /^You have hidden this item$/],
])('%s says why it isn’t seen', (_name, product, isClosed, text) => {
  const { status } = describe(product, isClosed);
  if (text) expect(status?.text).toMatch(text);
  else expect(status).toBeUndefined();
});

test('a refusal says its reason', () => {
  expect(describe(refusal('Blurred')).status?.more).toBe('Blurred');
});

test.each<[ShownProduct, string | undefined]>([
  [{ availability_count: '3' }, colors.error],
  [{ availability_count: '4' }, colors.greenText],
  // After a change of its stock the count is a number.
  [{ availability_count: 4 as never }, colors.greenText],
  [{ catalog_availability: off }, colors.quietText],
  [{ availability_count: '' }, undefined],
  [refusal(''), undefined],
  [draft, undefined],
])('the stock of %j is drawn in its colour', (product, color) => {
  expect(describe(product).stock?.color).toBe(color);
});

const confirmed = { need_confirmation: false, confirmation_ts: 1.7e9 };

test.each<[string, ShownProduct, boolean, boolean]>([
  ['one that customers see', confirmed, true, true],
  ['one whose stock is to be confirmed anew', { ...confirmed, need_confirmation: true }, true, false],
  ['a hidden one', { ...confirmed, catalog_availability: off }, false, false],
  ['an addition', { ...confirmed, product_type: 3 }, false, true],
  ['one being looked at', { ...confirmed, moderation_status: 0 }, false, false],
  ['one of a banned shop', { ...confirmed, moderation_status: 3 }, false, false],
  ['a draft', { ...confirmed, ...draft }, false, false],
])('%s has a star and a confirmed stock, or not', (_name, product, hasStar, isConfirmed) => {
  const { canBeStarred, confirmation = '' } = describe(product);
  expect([canBeStarred, /^Stock confirmed on/.test(confirmation)]).toEqual([hasStar, isConfirmed]);
});

test.each<[string, ShownProduct, boolean, unknown]>([
  ['its last month', {}, false, [900, 80, 4, '5%']],
  [
    'advice in place of the last figure',
    { statistics: { ...figures, recommendations: ['photo'] } },
    false,
    [900, 80, 4],
  ],
  ['that they are being gathered', { moderation_status: 0 }, false, expect.stringMatching(/^Gathering/)],
  ['that it has to be in stock', { catalog_availability: off }, false, expect.stringMatching(/in stock$/)],
  [
    'that it has to be in the catalogue',
    { catalog_availability: off },
    true,
    expect.stringMatching(/catalogue$/),
  ],
  ['the same for a banned shop', { moderation_status: 3 }, false, expect.stringMatching(/catalogue$/)],
  ['nothing for an addition', { product_type: 3 }, false, undefined],
  ['nothing beside unsaved changes', { ...draft, isReal: true }, false, undefined],
])('the figures of a row tell %s', (_name, product, isClosed, expected) => {
  const { figures: told } = describe(product, isClosed);
  expect(Array.isArray(told) ? told.map(({ value }) => value) : told).toEqual(expected);
});
