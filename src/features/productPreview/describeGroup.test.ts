import type { ProductFields, ShownProduct } from '@/store/products/types';

import { describeGroup } from './describeGroup';

const units = [{ id: 1, name: 'cm', placeholder: 'Width' }];
const cm = (val: string) => ({ val, measure: 1 });
const countries = [{ id: 10, name: 'Belgium' }];

const fields: ProductFields = {
  width: { measure: units },
  height: { measure: [{ ...units[0], placeholder: 'Height' }] },
  consist: { measure: [{ id: 3, name: 'pcs' }] },
  production_time: { placeholder: 'Made in*', measure: [{ id: 9, name: 'days' }] },
  availability_count: { placeholder_count: 'Available, pcs' },
  is_delivery_post: { placeholder: 'By post' },
  nds: { values: [{ id: 2, name: '10%' }] },
  filter_tag: { values: [{ id: 1, name: 'For her' }] },
  thematic_selections: {
    values: [
      { id: 1, name: 'Easter' },
      { id: 2, name: 'Christmas' },
    ],
  },
  manufacturer_country: { values: countries },
  importer_name: { placeholder: 'Importer*' },
  proteins: { placeholder: 'Protein, g*' },
  approximate_weight: { items: [{ id: 1, name: 'Up to 1 kg' }] },
  post_width: { placeholder: 'Width', measure: units },
  post_height: { placeholder: 'Height' },
  post_length: { placeholder: 'Length' },
  post_weight: { placeholder: 'Weight', measure: [{ id: 4, name: 'kg' }] },
};

const parcel = (weight: string) => ({
  post_size_type: 2,
  post_width: cm('10'),
  post_height: cm('20'),
  post_length: cm('30'),
  post_weight: { val: weight, measure: 4 },
});

const time = { val: '2', measure: 9 };

test.each<[string, Partial<ShownProduct>, string[]]>([
  ['Description', { description: 'Fresh' }, ['Fresh']],
  ['Description', {}, []],
  ['Unheard-of', { description: 'Fresh' }, []],
  ['Dimensions', { width: cm('35'), height: cm('48') }, ['Width – 35 cm, Height – 48 cm']],
  ['Dimensions', { width: cm('35'), height: cm('') }, []],
  ['ProductionTime', { production_time: time }, ['2 days']],
  ['ProductionTime', { production_time: { val: '2', measure: 77 } }, []],
  [
    'Consist',
    {
      consist: [
        { name: 'Rose', quantity: '3', measure: '3' },
        { name: 'Fern', quantity: '', measure: '3' },
        { name: 'Moss', quantity: '1', measure: 77 },
      ],
    },
    ['Rose – 3 pcs', 'Fern'],
  ],
  ['Filling', { filling: ['Cherry', ''] }, ['• Cherry']],
  ['FilterTag', { filter_tag: [1, 77] }, ['For her']],
  ['ThematicSelections', { thematic_selections: [1, { id: 2 }] }, ['Easter, Christmas']],
  ['Nds', { nds: '2' }, ['10%']],
  ['Nds', {}, []],
  ['Availability', { availability_count: '4', production_time: time }, ['Available, pcs: 4']],
  ['Availability', { availability_count: '', production_time: time }, ['Made in: 2 days']],
  ['DeliveryMethod', { is_delivery_post: true }, ['By post: Yes']],
  [
    'ManufacturerExtended',
    { manufacturer_country: { id: 10, name: '' }, importer_name: 'Sweet Trade' },
    ['Belgium,\nImporter: Sweet Trade'],
  ],
  ['NutritionalValue', { proteins: '12' }, ['Protein, g: 12']],
  ['PostDimensions', { post_size_type: 1, approximate_weight: 1 }, ['Up to 1 kg']],
  ['PostDimensions', parcel('0,5'), ['Width - 10 cm', 'Height - 20 cm', 'Length - 30 cm', 'Weight - 0,5 kg']],
  ['PostDimensions', parcel('0'), []],
])('the block %s of %j', (name, product, lines) => {
  expect(describeGroup({ group: { name, type: 'base' }, fields, product })).toEqual(lines);
});
