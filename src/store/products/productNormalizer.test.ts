import { lay } from '@/core/answers/lay';
import { extractSentFields, newExtractProduct, replaceProduct } from '@/store/products/productNormalizer';
import { changedProduct, productAnswer } from '@/store/products/types';

const read = (answer: object) => newExtractProduct(productAnswer(answer)!);

test.each([
  [
    { range_group_id: '12', type: '7' },
    { group: 12, type: 7 },
  ],
  [
    { range_group_id: 0, type: '0' },
    { group: 0, type: 0 },
  ],
  [{}, { group: 1, type: 1, cost: '0', status: undefined, thematic_category: { id: 0, state: 0 } }],
  [
    { discount: '0', cost: 0 },
    { discount: '', cost: '0' },
  ],
  [
    { availability_count: 5, year: 0 },
    { availability_count: '5', year: '' },
  ],
  // Sold out is something else than not counted.
  [{ availability_count: '0' }, { availability_count: '0' }],
  [{ availability_count: 0 }, { availability_count: '' }],
  [{ thematic_category: { id: 4, state: true } }, { thematic_category: { id: 4, state: 1 } }],
  [{ hide: 0 }, { status: false }],
  [{ catalog_availability: { available: 1 } }, { status: true }],
  [{ moderation_status: '0' }, { moderation_status: 0, approved: 0 }],
  [
    { color: 0, images: { 1: { path: 'a' }, 2: {} } },
    { color: '', images: [{ path: 'a' }] },
  ],
  [{ hide: 0, catalog_availability: { available: true } }, { status: true }],
  [{ manufacturer_country: 87 }, { manufacturer_country: { name: '', id: 87 } }],
  [
    { product_type: 3, moderation_status: 2 },
    { isAdditional: true, approved: 2 },
  ],
])('%j becomes %j', (answer, record) =>
  expect(read({ id: '5', ...answer })).toMatchObject({ id: 5, ...record }),
);

test('an answer to a change empties what it names as nothing, but for what it leaves empty without meaning it', () => {
  const held = read({
    id: 5,
    availability_count: '3',
    description: 'Red',
    volume: { val: '2' },
    video: { url: 'a' },
    consist: [{ name: 'Rose' }],
    can_additional: true,
  });
  const answer = { id: 5, video: [], consist: [], volume: [], availability_count: null, description: null };
  const { volume: _volume, ...kept } = held;
  expect(lay(held, extractSentFields(changedProduct(answer)!))).toEqual({
    ...kept,
    availability_count: '',
    description: '',
  });
});

test('a whole answer empties what it leaves out, but for what no form can empty', () => {
  const held = read({
    id: 5,
    is_delivery_post: 1,
    width: { val: '3', measure: 1 },
    statistics: { orders: 2 },
  });
  const whole = replaceProduct(held, read({ id: 5, cost: '7' }));
  expect(whole).toMatchObject({ cost: '7', statistics: { orders: 2 } });
  expect([whole.is_delivery_post, whole.width]).toEqual([undefined, undefined]);
});
