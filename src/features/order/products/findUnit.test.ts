import type { OrderProduct } from '@/store/ordersNew/orderTypes';

import { countMarked, findUnit, type ScanTask } from './findUnit';

const product = (id: number, cnt: number, codes: number, isMarked = true): OrderProduct => ({
  id,
  photo: '',
  order_item_id: 70 + id,
  cnt,
  is_code_nomenclature: isMarked,
  code_nomenclature: Array.from({ length: codes }, (_, index) => ({ id: index, code: `${index}` })),
});

const card = product(1, 1, 0, false);
const set: ScanTask = { mode: 'set' };
const ofSecond: ScanTask = { mode: 'setOne', order_item_id: 72 };
const change: ScanTask = { mode: 'change', order_item_id: 72, activeCnt: 1 };

test.each<[string, OrderProduct[], ScanTask, [id: number, unit: number] | undefined]>([
  ['the first missing code', [card, product(2, 2, 0), product(3, 1, 0)], set, [2, 1]],
  ['the second unit', [card, product(2, 2, 1)], set, [2, 2]],
  ['the next product', [card, product(2, 2, 2), product(3, 1, 0)], set, [3, 1]],
  ['nothing when all are there', [card, product(2, 2, 2)], set, undefined],
  ['nothing for more codes than units', [product(2, 1, 2)], set, undefined],
  ['the product behind one with too many codes', [product(2, 1, 2), product(3, 1, 0)], set, [3, 1]],
  ['the named line only', [product(3, 1, 0), product(2, 3, 1)], ofSecond, [2, 2]],
  ['nothing when the named line is complete', [product(3, 1, 0), product(2, 1, 1)], ofSecond, undefined],
  ['the code to replace', [product(2, 2, 2)], change, [2, 2]],
  ['nothing for a line that is gone', [card], change, undefined],
])('the scanner wants %s', (_what, products, task, expected) => {
  const found = findUnit(products, task);
  expect(found && [found.product.id, found.unit]).toEqual(expected);
});

test('only marked products are counted', () => {
  const second = product(3, 1, 0);
  expect(countMarked([product(2, 1, 1), card, second], second)).toEqual({ place: 2, count: 2 });
  expect(countMarked([second], card)).toEqual({ place: 0, count: 1 });
});
