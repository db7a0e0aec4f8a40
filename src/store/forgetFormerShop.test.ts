import {
  AUTH_LOGIN,
  AUTH_LOGOUT,
  CHATS_TICKET_UPDATE,
  FINANCE_FETCH,
  LATE_HIDE,
  SETTING_INIT_FETCH,
  SHOP_FILIAL_SWITCH,
  STAFF_FETCH,
  TRAINING_UPDATE,
} from '@/core/store/actionTypes';
import { fulfilled, pending, rejected } from '@/core/store/reducerToolkit';
import type { AppAction } from '@/core/store/types';
import { auth } from '@/store/auth/reducer';
import { forgetFormerShop, owner } from '@/store/forgetFormerShop';
import { net } from '@/store/net/reducer';
import { getShopOffertaLink, getShopPrivacyLink } from '@/store/shop/selectors';
import { sliceReducers } from '@/store/sliceReducers';
import type { RootState } from '@/store/types';

const reduce = forgetFormerShop({ auth, net, owner, ...sliceReducers }) as unknown as (
  state: unknown,
  action: AppAction,
) => RootState;

const answer = (type: string, result: unknown): AppAction => ({
  type: fulfilled(type),
  payload: { data: { status: 1, result }, config: {} },
});
const login = (id: number) => answer(AUTH_LOGIN, { m_id: id, token: 't', name: `User ${id}`, shop: { id } });
const after = (state: unknown, ...actions: AppAction[]) =>
  actions.reduce((current, action) => reduce(current, action), state) as RootState;

const used = after(
  undefined,
  login(5),
  answer(FINANCE_FETCH, { requisites: { inn: '7' }, balance: 12 }),
  answer(STAFF_FETCH, { staff: [{ id: 8, name: 'Max', role: 7 }], roles: [] }),
  { type: CHATS_TICKET_UPDATE, payload: { data: { ticket_id: 5, status: 'open' } } },
  { type: LATE_HIDE, payload: { id: 50 } },
  { type: TRAINING_UPDATE, payload: { section: 'showFaqHelper' } },
);

test('whoever logs in next finds nothing of the user before, also after a session that was merely lost', () => {
  const fresh = after(undefined, login(6));
  for (const state of [after(used, login(6)), after(used, answer(AUTH_LOGOUT, {}), login(6))]) {
    const { training, ...rest } = state;
    expect(training.showFaqHelper).toBe(false);
    expect({ ...rest, auth: fresh.auth }).toEqual({ ...fresh, training: undefined });
  }
});

test('the terms that a login agrees to are those that the app names afterwards', () => {
  const settings = answer(SETTING_INIT_FETCH, { offerta_link: 'offer', privacy_link: 'privacy' });
  const withLink = (id: number, offerta_link: string) =>
    answer(AUTH_LOGIN, { m_id: id, token: 't', shop: { id, offerta_link } });
  const linksOf = (state: RootState) => [getShopOffertaLink(state), getShopPrivacyLink(state)];
  const first = after(undefined, settings, withLink(5, ''));
  expect(linksOf(first)).toEqual(['offer', 'privacy']);
  const second = after(first, withLink(5, 'own offer'));
  expect(linksOf(second)).toEqual(['own offer', 'privacy']);
  expect(linksOf(after(second, answer(AUTH_LOGOUT, {}), withLink(6, '')))).toEqual(['offer', 'privacy']);
});

test('the same user finds everything again, and what was put away stays away', () => {
  expect(after(used, login(5)).financeNew).toBe(used.financeNew);
  expect(after(used, answer(AUTH_LOGOUT, {})).late).toEqual([50]);
});

test('a logout empties nothing before it has succeeded', () => {
  const refused = after(used, { type: pending(AUTH_LOGOUT) }, { type: rejected(AUTH_LOGOUT), payload: {} });
  expect(refused).toEqual(used);
});

test('another branch has its own money, and the same people', () => {
  const other = after(used, answer(SHOP_FILIAL_SWITCH, { id: 2, name: 'North' }));
  expect(other.financeNew).not.toEqual(used.financeNew);
  expect(other.userNew).toEqual(used.userNew);
  expect(other.staff.items).toEqual(used.staff.items);
});
