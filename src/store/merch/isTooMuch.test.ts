import { isTooMuch } from '@/store/merch/isTooMuch';
import type { MerchItem } from '@/store/merch/types';

test.each([
  [5, '4', false],
  [5, '5', false],
  [5, '6', true],
  [0, '1', true],
  [undefined, '1000', false],
])('with %s in stock, %s are too much: %s', (availableCount, quantity, isMore) =>
  expect(isTooMuch({ availableCount } as MerchItem, quantity)).toBe(isMore),
);
