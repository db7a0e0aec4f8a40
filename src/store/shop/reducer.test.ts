import * as types from '@/core/store/actionTypes';
import type { AppAction } from '@/core/store/types';
import { shop } from '@/store/shop/reducer';

type State = ReturnType<typeof shop>;

const answer = (type: string, result?: unknown, meta?: AppAction['meta']): AppAction => ({
  type: `${type}_FULFILLED`,
  payload: { config: {}, data: { status: 1, result } },
  meta,
});

const after = (...actions: AppAction[]) => actions.reduce<State | undefined>(shop, undefined) as State;

const login = (more: object, top: object = {}) => answer(types.AUTH_LOGIN, { ...top, shop: more });
const start = after({ type: 'none' });

test.each<[string, AppAction[], (state: State) => unknown, unknown]>([
  ['a country sent as text', [login({ country: '43' })], (s) => s.country.id, 43],
  ['no country', [login({ country: 43 }), login({})], (s) => s.country.id, 43],
  ['an empty link', [login({ offerta_link: '' })], (s) => s.offertaLink, start.offertaLink],
  ['no right to reopen', [login({ canUnban: '0' })], (s) => s.ban.canUnban, false],
  ['nothing about reopening', [login({})], (s) => s.ban.canUnban, true],
  ['a block that isn’t mentioned', [login({ ban: 1 }), login({})], (s) => s.ban.ban, true],
  [
    'an answer without a result',
    [login({ name: 'Ivy', ban: 1 }), answer(types.AUTH_CHECK)],
    (s) => [s.name.value, s.ban.ban],
    ['Ivy', true],
  ],
  [
    'no moderation',
    [login({}, { moderation: 0, moderation_requested: 0 })],
    (s) => s.moderation.wasModerationFetched,
    true,
  ],
  [
    'moderation to ask for',
    [login({}, { moderation: 1, moderation_requested: 0 })],
    (s) => s.moderation.wasModerationFetched,
    false,
  ],
  [
    'a refused request for moderation',
    [login({}, { moderation: 1 }), { type: `${types.SHOP_MODERATION_SEND_REQUEST}_REJECTED` }],
    (s) => s.moderation,
    { onModeration: true, isModerationFetching: false, wasModerationFetched: true },
  ],
  [
    'jobs without a link',
    [answer(types.SHOP_FETCH, { jobs: { shouldShow: true, link: '' } })],
    (s) => s.jobs,
    start.jobs,
  ],
  [
    'branches without an active one',
    [answer(types.SHOP_FETCH, { filial: { items: [{}] } })],
    (s) => s.filial.data.items,
    [],
  ],
  [
    'a shop without a guide',
    [answer(types.SHOP_FETCH, { moderationStatus: '0' })],
    (s) => s.newReg,
    { ...start.newReg, moderationStatus: 0 },
  ],
  ['a shop without a status', [answer(types.SHOP_FETCH, {})], (s) => s.newReg.moderationStatus, -1],
])('%s', (_, actions, read, expected) => {
  expect(read(after(...actions))).toEqual(expected);
});

test('the address that was sent stands beside the stored ones, until they are fetched anew', () => {
  const fetched = answer(types.SHOP_ADDRESS_FETCH, {
    city: { name: 'Torrent' },
    addresses: [{ id: 4, address: 'A' }],
  });
  const update = (address?: string) =>
    answer(types.SHOP_MAIN_DATA_UPDATE, { shop: { city: 'Valencia' } }, { address, is_pickup_delivery: 1 });
  const sent = after(fetched, update('B'));
  expect(sent.address.value).toEqual({
    city: 'Valencia',
    addresses: { 0: { address: 'B' }, 4: { id: 4, address: 'A' } },
  });
  expect(shop(sent, update()).address.value).toEqual(sent.address.value);
  expect(shop(sent, fetched).address.value).toEqual({
    city: 'Torrent',
    addresses: { 4: { id: 4, address: 'A' } },
  });
});
