import type { ProductFields, ProductForm } from '@/store/products/types';
import type { Touched } from '@/store/unfinished/reducer';

import { findBlocks } from './findBlocks';
import { openForm, readHeld } from './openForm';

// The film player exists only on phones and in browsers.
jest.mock('@/platform/video/VideoSurface', () => ({ VideoSurface: () => null }));

const fields: ProductFields = { name: {}, cost: {}, availability_count: { required: true } };
const groups = [
  { name: 'NamePrice', title: '', type: 'base' as const },
  { name: 'Availability', title: '', type: 'base' as const },
];
const SOLD_OUT = { id: 5, name: 'Tulips', cost: '20', availability_count: '0' };

function open(known: object, isTemporary = false, typed: Touched = {}) {
  const initialFormData = known as ProductForm;
  const subject = {
    ...{ editMode: true, isTemporary, isAddOn: false, initialFormData, groups, fields },
    ...{ work: 'item/5', held: readHeld(fields, known), typed },
  };
  const form = openForm(subject, findBlocks(groups, fields), false);
  return { form, write: (key: string, value: string) => form.get().fields[key].setValue(value) };
}

test('a sold-out item can get a new price', () => {
  const { form, write } = open(SOLD_OUT);
  write('cost', '18');
  expect(form.checkAll()).toBe(true);
  // Whoever writes a number of pieces means some.
  write('availability_count', '00');
  expect(form.checkAll()).toBe(false);
  write('availability_count', '0');
  expect(form.checkAll()).toBe(true);
});

test('changes to a sold-out item that were refused can be sent once more', () => {
  const { form } = open(SOLD_OUT, false, { cost: { was: '20', now: '18' } });
  expect(form.getValues()).toMatchObject({ name: 'Tulips', cost: '18' });
  expect([form.get().told, form.get().isDirty]).toEqual([[], true]);
});

test('another kind of item that was chosen and not saved can be saved', () => {
  const { form } = open({ ...SOLD_OUT, type: 101 }, false, { type: { was: 101, now: 102 } });
  expect(form.get().isDirty).toBe(true);
});

test('a field that the marketplace has changed since shows its new value', () => {
  const typed = { cost: { was: '19', now: '18' }, name: { was: 'Tulips', now: 'Red tulips' } };
  expect(open(SOLD_OUT, false, typed).form.getValues()).toMatchObject({ name: 'Red tulips', cost: '20' });
});

test.each([
  ['what the server lacks', { ...SOLD_OUT, availability_count: '' }, false],
  ['what only the phone has', SOLD_OUT, true],
])('%s is checked', (_name, known, isTemporary) => {
  expect(open(known, isTemporary).form.get().told).toEqual(['availability_count']);
});
