import { storage } from '@/platform/storage';
import type { AppStore } from '@/store/createAppStore';
import type { AppDispatch, RootState } from '@/store/types';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';

import type { CountryName } from '../../marketplace/countries/Country';
import { phoneOf, type Role } from '../../marketplace/phoneOf';

/**
 * A marketplace and a shop's store that start anew for each test of the file. It is the director's in Spain
 * unless somebody else is named: `freshShop('manager', 'Brazil')`.
 *
 *     const shop = freshShop();
 *     test('…', async () => {
 *       await shop.dispatch(fetchAll());
 *       expect(shop.read(getOrders)).toHaveLength(20);
 *     });
 */
export function freshShop(role?: Role, place?: CountryName) {
  let store: AppStore;
  beforeAll(marketplace.start);
  afterAll(marketplace.stop);
  beforeEach(async () => {
    jest.spyOn(console, 'log').mockImplementation(() => undefined);
    await marketplace.control({ reset: true });
    await storage.removeItem('root');
    store = await openShop(phoneOf(role, place));
  });
  return {
    dispatch: ((action: never) => store.dispatch(action)) as AppDispatch,
    read: <T>(select: (state: RootState) => T): T => select(store.getState()),
    /** Goes on as somebody else. */
    async enterAs(nextRole: Role, nextPlace = place) {
      store = await openShop(phoneOf(nextRole, nextPlace));
    },
  };
}
