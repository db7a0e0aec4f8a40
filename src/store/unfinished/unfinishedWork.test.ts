import { logout } from '@/store/auth/sessionActions';
import { fetch, switchFilial } from '@/store/shop/shopActions';
import { forget, getTouched, keep, listSubjects, putTogether } from '@/store/unfinished/unfinishedWork';
import type { Touched } from '@/store/unfinished/reducer';
import { freshShop } from '@/test/freshShop';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();
const held = { price: '10', name: 'Roses', tags: ['red'] };
const shown = (current: object = held, subject = 'item') =>
  shop.read((state) => putTogether(current, getTouched(state, subject)));

test('only what was touched lies over what the marketplace holds, unless that has changed since', () => {
  shop.dispatch(keep('item', { price: '12', tags: ['red', 'tall'] }, held));
  expect(shown()).toEqual({ price: '12', name: 'Roses', tags: ['red', 'tall'] });
  expect(shown({ ...held, price: '11', name: 'Red roses' })).toEqual({
    price: '11',
    name: 'Red roses',
    tags: ['red', 'tall'],
  });
});

test('a field that is again as it was has never been touched', () => {
  shop.dispatch(keep('item', { price: '12' }, held));
  shop.dispatch(keep('item', { price: '10' }, held));
  expect(shown()).toBe(held);
  expect(shop.read((state) => listSubjects(state, 'item'))).toEqual([]);
});

test('a field that held nothing and is emptied again has never been touched', () => {
  const empty = { price: null as string | null };
  shop.dispatch(keep('item', { price: '12' }, empty));
  expect(shown(empty)).toEqual({ price: '12' });
  shop.dispatch(keep('item', { price: '' }, empty));
  expect(shown(empty)).toBe(empty);
});

test('what had no value before is still known to have had none after a restart', () => {
  const empty = { days: { from: undefined, to: undefined } as { from?: string; to?: string } };
  const days = { from: '2026-12-31' };
  shop.dispatch(keep('item', { days }, empty));
  const touched = JSON.parse(JSON.stringify(shop.read((state) => getTouched(state, 'item')))) as Touched;
  expect(putTogether(empty, touched).days).toEqual({ from: '2026-12-31' });
});

test('what was typed while the rest was being sent stays', () => {
  shop.dispatch(keep('item', { price: '12', name: 'Ros' }, held));
  const sent = shown();
  shop.dispatch(keep('item', { name: 'Rosebuds' }, held));
  shop.dispatch(forget('item', sent));
  const saved = { ...held, ...sent };
  expect(shown(saved)).toEqual({ ...saved, name: 'Rosebuds' });
});

test('what was typed before the branch was known belongs to that branch', async () => {
  shop.dispatch(keep('item', { price: '12' }, held));
  await shop.dispatch(fetch());
  expect(shown()).toMatchObject({ price: '12' });
  await shop.dispatch(switchFilial(shop.read((state) => state.workplace) + 1));
  expect(shown()).toBe(held);
});

test('it waits for its user in its branch, and nobody else ever sees it', async () => {
  await shop.dispatch(fetch());
  shop.dispatch(keep('item', { price: '12' }, held));
  const branch = shop.read((state) => state.workplace);
  await shop.dispatch(switchFilial(branch + 1));
  expect(shown()).toBe(held);
  await shop.dispatch(switchFilial(branch));
  expect(shown()).toMatchObject({ price: '12' });
  await shop.dispatch(logout());
  expect(shown()).toBe(held);
  expect(JSON.stringify(shop.read((state) => state.unfinished))).toContain('12');
});
