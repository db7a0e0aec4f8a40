import type { ProductFields } from '@/store/products/types';

import { createFormState } from './createFormState';
import { describeSubmit } from './describeSubmit';
import type { ShownBlock } from './findBlocks';
import { toRules } from './toRules';

const fields: ProductFields = { name: {}, cost: {}, brand: {} };
const blocks = [
  { group: { name: 'NamePrice', title: 'Name and price', type: 'base' }, keys: ['name', 'cost'] },
  { group: { name: 'Brand', title: 'Brand', type: 'extended' }, keys: ['brand'] },
] as ShownBlock[];

test.each([
  ['as it was opened', {}, false, false],
  ['with something new', { name: 'Roses' }, false, true],
  ['with no photo that the marketplace takes', { name: 'Roses' }, true, false],
])('a form %s can be sent: %3$s', (_name, written, isHeldUp, isOpen) => {
  const form = createFormState({ infos: fields, isDirty: false, rules: toRules(fields, {}) });
  Object.entries(written).forEach(([key, value]) => form.get().fields[key].setValue(value));
  expect(describeSubmit(blocks, form.get(), isHeldUp)).toEqual({ fault: undefined, isOpen });
});

test('a wrong field is named, whatever else is in the way', () => {
  const infos = { ...fields, brand: { required: true } };
  const form = createFormState({ infos, isDirty: false, rules: toRules(infos, { brand: 'Rosa' }) });
  form.get().fields.brand.setValue('');
  expect(describeSubmit(blocks, form.get(), true)).toEqual({
    fault: expect.stringContaining('Brand'),
    isOpen: true,
  });
});
