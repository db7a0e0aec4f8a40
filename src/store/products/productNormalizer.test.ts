import { newExtractProduct, overlayProduct } from '@/store/products/productNormalizer';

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
  [{ hide: 0 }, { status: 0 }],
  [{ hide: 0, catalog_availability: { available: true } }, { status: true }],
  [{ manufacturer_country: 87 }, { manufacturer_country: { name: '', id: 87 } }],
  [
    { product_type: 3, moderation_status: 2 },
    { isAdditional: true, approved: 2 },
  ],
])('%j becomes %j', (answer, record) =>
  expect(newExtractProduct({ id: '5', ...answer })).toMatchObject({ id: 5, ...record }),
);

test('a partial answer empties nothing of what only a full one carries', () => {
  const held = newExtractProduct({
    id: 5,
    video: { url: 'a' },
    consist: [{ name: 'Rose' }],
    can_additional: true,
    images: [{ path: 'p' }],
  });
  const newer = newExtractProduct({ id: 5, video: [], consist: [], name: 'New' });
  expect(newer).not.toHaveProperty('can_additional');
  expect(overlayProduct(held, newer)).toMatchObject({
    name: 'New',
    video: { url: 'a' },
    consist: [{ name: 'Rose' }],
    can_additional: true,
    images: [{ path: 'p' }],
  });
});
