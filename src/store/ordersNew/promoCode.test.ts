import { dialogs } from '@/platform/dialogs';
import { send } from '@/store/changes/changeActions';
import { promoCode } from '@/store/ordersNew/promoCode';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();
const endpoint = 'order/sendPromo/';
const give = (id = 50412) =>
  shop.dispatch(send(promoCode, { orderUID: { id, type: 'crm' }, sum: '10', currency: 'EUR' }));

afterEach(() => dialogs.getQueue().forEach(({ id }) => dialogs.close(id)));

test('a promo code whose answer is lost is known to have been made, or not, also beside an equal one', async () => {
  expect(await give()).toMatchObject({ status: 'done' });
  await marketplace.control({ next: { endpoint, drop: true } });
  expect(await give()).toEqual({ status: 'notDone' });
  await marketplace.control({ next: { endpoint, lose: true } });
  expect(await give()).toEqual({ status: 'done' });
});

test('of two that are alike for two customers one waits until the other is known to have been made', async () => {
  await marketplace.control({ next: { endpoint, drop: true } });
  const [first, second] = await Promise.all([give(), give(50380)]);
  expect([first, second]).toEqual([{ status: 'notDone' }, { status: 'notDone' }]);
  expect(await give(50380)).toMatchObject({ status: 'done' });
});

test('it shows in the balance where the history does not name it', () => {
  const sent = { id: 50412, sum: '10' };
  const before = { balance: '84.60', charges: [], payouts: [] };
  expect(promoCode.find({ balance: '74.60' }, sent, before)).toBe(true);
  expect(promoCode.find({ balance: '84.60' }, sent, before)).toBe(false);
  const paidOut = { sum: '10.00', type: 0, time: 5, title: '', currency: 'EUR' };
  const history = [{ date: 1, details: [paidOut] }];
  expect(promoCode.find({ balance: '74.60', history }, sent, before)).toBe(false);
});

test('who does not see the finances can give one, too', async () => {
  await marketplace.control({ next: { endpoint: 'finance/', refuse: { msg: 'Only for the director' } } });
  expect(await give()).toMatchObject({ status: 'done' });
});
