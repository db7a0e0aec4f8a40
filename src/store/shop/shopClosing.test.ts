import { dialogs } from '@/platform/dialogs';
import * as sessionActions from '@/store/auth/sessionActions';
import { send } from '@/store/changes/changeActions';
import { isShopBanned, isShopClosed } from '@/store/shop/selectors';
import { shopClosing } from '@/store/shop/shopClosing';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();
const DIRECTOR = 101;

test.each([
  ['closes', true],
  ['opens', false],
])(
  'a shop that the marketplace has hidden %s also when the first request is lost',
  async (_does, isClosed) => {
    const hidden = { ban: true, selfBan: false, canUnban: 1 } as const;
    await marketplace.control({ change: { user: DIRECTOR, shop: hidden } });
    if (!isClosed) await shop.dispatch(sessionActions.read());
    await marketplace.control({ next: { endpoint: 'manager/updateSettings/', drop: true } });
    expect(await shop.dispatch(send(shopClosing, isClosed))).toMatchObject({ status: 'done' });
    expect([shop.read(isShopClosed), shop.read(isShopBanned)]).toEqual([isClosed, isClosed]);
    expect(dialogs.getQueue()).toEqual([]);
  },
);
