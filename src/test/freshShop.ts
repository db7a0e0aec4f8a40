import type { AppStore } from '@/store/createAppStore';
import type { AppDispatch, RootState } from '@/store/types';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';

/**
 * A marketplace and a shop's store that start anew for each test of the file.
 *
 *     const shop = freshShop();
 *     test('…', async () => {
 *       await shop.dispatch(fetchAll());
 *       expect(shop.read(getOrders)).toHaveLength(20);
 *     });
 */
export function freshShop() {
  let store: AppStore;
  beforeAll(marketplace.start);
  afterAll(marketplace.stop);
  beforeEach(async () => {
    jest.spyOn(console, 'log').mockImplementation(() => undefined);
    await marketplace.control({ reset: true });
    store = await openShop();
  });
  return {
    dispatch: ((action: never) => store.dispatch(action)) as AppDispatch,
    read: <T>(select: (state: RootState) => T): T => select(store.getState()),
    /** Goes on as somebody else, whose role the number's last digit chooses. */
    async enterAs(phone: string) {
      store = await openShop(phone);
    },
  };
}
