import { newProduct } from '@/store/products/newProduct';
import type { ProductAnswer } from '@/store/products/types';

const mark = { work: 'new', name: 'Roses', cost: 12.5 };
const listed = (id: number, name = 'Roses ', cost = '12.50') => ({ id, name, cost }) as ProductAnswer;

test.each([
  ['is the newest one of that name and price', [listed(8), listed(7)], 8],
  ['is none that was there before', [listed(7)], undefined],
  ['has its own price', [listed(8, 'Roses', '12')], undefined],
  ['has its own name', [listed(8, 'Tulips')], undefined],
])('a product whose answer was lost %s', (_name, items, id) =>
  expect(newProduct.find({ items }, mark, 7)).toBe(id),
);
