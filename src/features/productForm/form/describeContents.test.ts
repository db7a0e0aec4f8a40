import type { ProductFields } from '@/store/products/types';

import { createFormState } from './createFormState';
import { describeContents } from './describeContents';
import { toRules } from './toRules';

const row = (name: string, quantity: string) => ({ name, quantity, measure: 3 });
const consist = { required: true, measure: [{ id: 3, name: 'pcs' }] };

test.each<[string, ProductFields, Record<string, unknown>, string | undefined]>([
  [
    'a composition',
    { composition: {}, material: {} },
    { composition: ' Flour ', material: ['Silk'] },
    'Flour',
  ],
  ['rows', { consist }, { consist: [row('Rose', '3'), row('Ribbon', '1')] }, 'Rose 3 pcs,Ribbon 1 pcs'],
  ['a wrong row', { consist }, { consist: [row('Rose', '')] }, undefined],
  [
    'what is filled in',
    { consist: { ...consist, required: false }, material: {} },
    { material: ['', 'Silk'] },
    'Silk',
  ],
  ['materials', { material: {} }, { material: ['Silk', 'Wool'] }, 'Silk,Wool'],
  ['nothing typed', { material: {} }, {}, undefined],
  ['no such field', { name: {} }, { name: 'Roses' }, undefined],
])('a description is written from %s', (_name, infos, known, expected) => {
  const form = createFormState({ infos, isDirty: false, rules: toRules(infos, known) });
  expect(describeContents(form, infos)).toBe(expected);
});
