import { getOrders } from '@/store/ordersNew/selectors';
import { fetchAll } from '@/store/ordersNew/orderActions';
import { send } from '@/store/changes/changeActions';
import { payout } from '@/store/financeNew/payout';
import * as shopActions from '@/store/shop/shopActions';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';
import { until } from '@/test/until';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();
const workplace = () => shop.read((state) => state.workplace);

beforeEach(async () => void (await shop.dispatch(shopActions.fetch())));

test('a move whose answer is lost leaves nothing of the former branch, and the shop’s record tells where the user is', async () => {
  await shop.dispatch(fetchAll());
  await marketplace.control({ next: { endpoint: 'shop/switchFilial/', lose: true } });
  await shop.dispatch(shopActions.switchFilial(2)).catch(() => undefined);
  expect([workplace(), shop.read(getOrders)]).toEqual([0, []]);
  await shop.dispatch(shopActions.fetch());
  expect(workplace()).toBe(2);
});

test('what was asked in one branch doesn’t reach the next one, also when the first wasn’t known yet', async () => {
  await shop.enterAs('director');
  expect(workplace()).toBe(0);
  await marketplace.control({ next: { endpoint: 'order/', hold: true } });
  const asked = shop.dispatch(fetchAll());
  await until(async () => !!(await marketplace.received('order/')));
  await shop.dispatch(shopActions.switchFilial(2));
  await marketplace.control({ release: 'order/' });
  await asked;
  expect(shop.read(getOrders)).toEqual([]);
});

test('money is asked for in the branch in which it was pressed, and the move waits for that', async () => {
  await marketplace.control({ forgetRequests: true, next: { endpoint: 'finance/withdraw/', hold: true } });
  const paying = shop.dispatch(send(payout, '100'));
  await until(async () => !!(await marketplace.received('finance/withdraw/')));
  const moving = shop.dispatch(shopActions.switchFilial(2));
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(await marketplace.received('shop/switchFilial/')).toBeUndefined();
  await marketplace.control({ release: 'finance/withdraw/' });
  expect(await paying).toMatchObject({ status: 'done' });
  await moving;
  expect(workplace()).toBe(2);
});
