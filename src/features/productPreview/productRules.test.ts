import {
  canBeAmongBest,
  canChangeStar,
  canChangeVisibility,
  countStarsLeft,
  describePrice,
} from './productRules';

test.each([
  ['0', '5', false],
  ['0.00', '5', false],
  ['0.01', '5', true],
  ['40', '0', false],
  ['40', '', true],
])('a product for %s, of which there are "%s", can be shown and hidden: %s', (cost, count, canChange) =>
  expect(canChangeVisibility({ cost, availability_count: count })).toBe(canChange),
);

test.each([
  ['a regular one that was approved', { product_type: 1, approved: 1 }, true],
  ['one under moderation', { product_type: 1, approved: 0 }, false],
  ['a refused one', { product_type: 1, approved: 2 }, false],
  ['a ready-made one', { product_type: 2, approved: 1 }, false],
  ['an add-on', { product_type: 3, approved: 1 }, false],
])('among the best may be %s: %s', (_name, product, canBe) => expect(canBeAmongBest(product)).toBe(canBe));

test.each([
  [0, 18, true],
  [17, 1, true],
  [18, 0, false],
  [19, 0, false],
])('with %i products starred, %i more can be: %s', (starred, left, canStar) => {
  expect(countStarsLeft(starred)).toBe(left);
  expect([canChangeStar(left, false), canChangeStar(left, true)]).toEqual([canStar, true]);
});

test.each([
  ['15', { price: '34', oldPrice: '40', discount: '-15%' }],
  ['', { price: '40' }],
])('with a discount of "%s" customers pay the lower price', (discount, expected) => {
  expect(describePrice({ cost: '40', final_cost: '34', discount })).toEqual(expected);
});
