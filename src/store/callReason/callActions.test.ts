import { callPhone } from '@/platform/links/callPhone';
import * as callActions from '@/store/callReason/callActions';
import type { Callee } from '@/store/callReason/callActions';
import { fetchOne } from '@/store/ordersNew/orderActions';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));
jest.mock('@/platform/links/callPhone', () => ({ callPhone: jest.fn() }));

beforeAll(marketplace.start);
afterAll(marketplace.stop);
beforeEach(() => jest.mocked(callPhone).mockClear());

const ORDER = 50412;
const PHONE = 'order/getContactPhone/';

async function call(who: Callee, id: number | string, plan = {}) {
  await marketplace.control({ reset: true });
  const store = await openShop();
  await store.dispatch(fetchOne({ id: ORDER, type: 'crm' }));
  await marketplace.control({ ...plan, forgetRequests: true });
  const outcome = await store.dispatch(callActions.call(who, { id }));
  return { outcome, dialled: jest.mocked(callPhone).mock.calls.flat() };
}

test.each<[string, Callee, number | string, object, string[]]>([
  ['the customer', 'sender', ORDER, {}, ['+34611250412']],
  // Chats know an order by a text.
  ['the recipient', 'receiver', String(ORDER), {}, ['+34611350412']],
  [
    'an inland number',
    'sender',
    ORDER,
    { next: { endpoint: PHONE, result: '88001234567' } },
    ['88001234567'],
  ],
  ['nobody of an unknown order', 'sender', 1, {}, []],
  ['nobody without a number', 'sender', ORDER, { next: { endpoint: PHONE, refuse: { msg: 'No' } } }, []],
  ['nobody when the number is lost', 'sender', ORDER, { next: { endpoint: PHONE, drop: true } }, []],
])('a call reaches %s', async (_whom, who, id, plan, numbers) => {
  const { outcome, dialled } = await call(who, id, plan);
  expect(dialled).toEqual(numbers);
  expect(outcome).toEqual(numbers.length ? {} : { error: id === 1 ? 'No order' : 'No phone' });
});

test('the marketplace is told of the call, and the number is not asked for twice', async () => {
  await marketplace.control({ reset: true });
  const store = await openShop();
  await store.dispatch(fetchOne({ id: ORDER, type: 'crm' }));
  await store.dispatch(callActions.call('receiver', { id: ORDER }));
  await store.dispatch(callActions.call('receiver', { id: ORDER }));
  const requests = await marketplace.control({});
  expect(requests.filter(({ endpoint }) => endpoint === PHONE)).toHaveLength(1);
  expect(requests.find(({ endpoint }) => endpoint === 'order/callReason/')).toMatchObject({
    query: { order: String(ORDER) },
    body: { client_type: '2', order_id: String(ORDER) },
  });
  expect(callPhone).toHaveBeenCalledTimes(2);
});
