import type { RootState } from '@/store/types';

import { getEmptyReason, type EmptyReason } from './getEmptyReason';

const ROLE = { director: 3, courier: 6 };

interface Shop {
  role?: number;
  moderationStatus?: number;
  products?: number;
  day?: number;
  status?: number;
  search?: string;
}

const stateOf = ({ role = ROLE.director, moderationStatus = 2, products = 15, ...filter }: Shop) =>
  ({
    role: { role },
    shop: {
      newReg: { moderationStatus },
      moderation: { wasModerationFetched: true, isModerationFetching: false, onModeration: false },
      address: { value: { addresses: {} } },
    },
    ordersNew: { filter: { day: 0, status: 0, important: '', search: '', ...filter } },
    products: {
      list: { items: new Map(Array.from({ length: products }, (_, id) => [id, { id }])) },
    },
    ...{ auth: { id: 1 }, workplace: 0, changes: {}, unfinished: {} },
  }) as unknown as RootState;

test.each<[Shop, EmptyReason]>([
  [{ role: ROLE.courier, moderationStatus: -1 }, 'courier'],
  [{ moderationStatus: 1, search: '5' }, 'none'],
  [{ search: '5', day: 1 }, 'search'],
  [{ day: 1 }, 'filters'],
  [{ day: -1 }, 'filters'],
  [{ status: 3 }, 'filters'],
  [{ products: 14 }, 'products'],
  [{}, 'orders'],
])('the list of %p is empty because of: %s', (shop, expected) => {
  expect(getEmptyReason(stateOf(shop))).toBe(expected);
});
