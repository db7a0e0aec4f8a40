import type { ProductFields } from '@/store/products/types';

import { createFormState } from './createFormState';
import { describeSubmit } from './describeSubmit';
import type { ShownBlock } from './findBlocks';
import { toRules } from './toRules';

const fields: ProductFields = { name: {}, cost: { placeholder: 'Cost' }, brand: {} };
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

test.each([
  ['folded away', { brand: '' }, 'Fill in: Brand'],
  ['that alone is wrong', { cost: '2O' }, 'Check: Cost'],
  ['of a block in which nothing is right', { name: 'R', cost: '' }, 'Check: Name and price'],
  ['of a block in which all is missing', { name: '', cost: '' }, 'Fill in: Name and price'],
])('a field %s is named, whatever else is in the way', (_which, written, fault) => {
  const infos = { ...fields, brand: { required: true } };
  const known = { name: 'Roses', cost: '20', brand: 'Rosa' };
  const form = createFormState({ infos, isDirty: false, rules: toRules(infos, known) });
  Object.entries(written).forEach(([key, value]) => form.get().fields[key].setValue(value));
  expect(describeSubmit(blocks, form.get(), true)).toEqual({ fault, isOpen: true });
});
