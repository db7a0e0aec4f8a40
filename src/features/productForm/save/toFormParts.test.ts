import type { ProductFields, ProductPhoto } from '@/store/products/types';

import { toFormParts } from './toFormParts';

const photo = (path: string, more: Partial<ProductPhoto> = {}): ProductPhoto => ({ path, ...more });
const taken = { mime: 'image/jpeg', madeBy: 1 } as const;
const unit = (val: string) => ({ val, measure: 1 });

/** Each part as a short text, a file as its name and path. */
function send(values: Record<string, unknown>, hasDimensions = false) {
  const infos: ProductFields = Object.fromEntries(Object.keys(values).map((key) => [key, { field: key }]));
  return toFormParts(infos, values, hasDimensions).map((part) =>
    'file' in part ? `${part.name} < ${part.file.uri} ${part.file.name}` : `${part.name}=${part.value}`,
  );
}

test('photos keep their order, and each new file follows its description', () => {
  const images = [
    photo('a.jpg', { ...taken, filename: 'rose.jpg' }),
    photo('large.jpg', { ...taken, hasSizeError: true }),
    photo('/held.jpg', { id: 7 }),
    photo('b.jpg', { ...taken, madeBy: 0 }),
  ];
  expect(send({ images })).toEqual([
    'images[0]={"file":0,"image_made_by":1}',
    '0 < a.jpg rose.jpg',
    'images[1]={"id":7}',
    'images[2]={"file":1,"image_made_by":0}',
    '1 < b.jpg 2',
  ]);
});

test.each<[string, Record<string, unknown>, string[]]>([
  ['texts and numbers', { name: 'Roses', nds: 2 }, ['name=Roses', 'nds=2']],
  ['nothing of what is empty', { discount: '', original: 0, is_delivery_post: false, color: null }, []],
  [
    'a "no" that counts',
    { can_additional: false, is_post_delivery: 0, is_shop_produced_product: 0 },
    ['can_additional=false', 'is_post_delivery=0', 'is_shop_produced_product=0'],
  ],
  ['a price as the server reads it', { cost: '1 200,50' }, ['cost=1200.50']],
  ['a video apart', { video: { path: 'v.mp4' } }, []],
  [
    'filled entries of a list',
    { material: ['', 'Silk'], filter_tag: [0, 3] },
    ['material=["Silk"]', 'filter_tag=[3]'],
  ],
  ['no empty list', { material: [''] }, []],
  ['a number with its unit', { volume: unit('2'), height: unit('') }, ['volume={"val":"2","measure":1}']],
  [
    'whole rows of a composition',
    {
      consist: [
        { name: 'Rose', quantity: '3', measure: 3 },
        { name: 'Ribbon', quantity: '', measure: 3 },
      ],
    },
    ['consist=[{"name":"Rose","quantity":"3","measure":3}]'],
  ],
  ['no category that does not apply', { thematic_category: { id: 5, state: 0 } }, []],
  ['a category', { thematic_category: { id: 5, state: 1 } }, ['thematic_category={"id":5,"state":1}']],
  ['a country by its id', { manufacturer_country: { id: 20, name: 'Ecuador' } }, ['manufacturer_country=20']],
  ['no country', { manufacturer_country: { id: null, name: 'Ecu' } }, ['manufacturer_country=null']],
])('sends %s', (_name, values, expected) => {
  expect(send(values)).toEqual(expected);
});

test('a width goes only together with a height', () => {
  expect(send({ width: unit('3'), height: unit('') }, true)).toEqual([]);
  expect(send({ width: unit('3'), height: unit('4') }, true)).toHaveLength(2);
  expect(send({ height: unit('4') })).toHaveLength(1);
});
