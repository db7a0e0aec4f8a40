import { didSucceed } from '@/core/request/envelope';
import { CHATS_APIS_fetchChatArchivedMessages } from '@/store/chats/chatActions';
import { CHATS_APIS_fetchChatsList } from '@/store/chats/chatsListActions';
import { getChatArchiveInfo_APIS, isChatsListFull_APIS } from '@/store/chats/selectors';
import { fetchAdditional, fetchAll } from '@/store/financeNew/financeActions';
import { getFinanceHistory } from '@/store/financeNew/selectors';
import { fetchAll as fetchOrders } from '@/store/ordersNew/orderActions';
import { fetchRentData } from '@/store/products/rentActions';
import { getProductsRentData } from '@/store/products/selectors';
import { getRatingData } from '@/store/progress/progressActions';
import type { AppThunk, RootState } from '@/store/types';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';
import { ownQuery } from '@/test/ownQuery';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();

/** A page on which all entries but the first can be read. */
const page = (size: number, entry: object) =>
  Array.from({ length: size }, (_, index) =>
    index ? { ...entry, id: index, message_id: index, date: index } : {},
  );

const day = { details: [] };
const chat = { type: 'client' };
const message = { type: 'text', text: 'Hello' };

test.each<[string, string, () => unknown, object, (state: RootState) => boolean]>([
  ['chats', 'chat/list/', () => CHATS_APIS_fetchChatsList(), { chats: page(15, chat) }, isChatsListFull_APIS],
  [
    'earlier messages',
    'chat/archiveMessages/',
    () => CHATS_APIS_fetchChatArchivedMessages(11),
    { messages: page(20, message) },
    (state) => getChatArchiveInfo_APIS(state).isFull,
  ],
  [
    'days of the history',
    'finance/',
    () => fetchAdditional(0),
    { history: page(14, day) },
    (state) => getFinanceHistory(state).isFull,
  ],
  [
    'items for rent',
    'distribution/rent/',
    () => fetchRentData(),
    { items: page(15, { title: 'Peonies' }) },
    (state) => getProductsRentData(state).isFull,
  ],
])('a page of %s is not the last one because an entry can not be read', async (...args) => {
  const [, endpoint, ask, result, isFull] = args;
  await marketplace.control({ next: { endpoint, result } });
  expect(didSucceed(await shop.dispatch(ask() as AppThunk<Promise<object>>))).toBe(true);
  expect(shop.read(isFull)).toBe(false);
});

test('the page after one with an unreadable entry goes on from there', async () => {
  await marketplace.control({ next: { endpoint: 'chat/list/', result: { chats: page(15, chat) } } });
  await shop.dispatch(CHATS_APIS_fetchChatsList());
  await shop.dispatch(CHATS_APIS_fetchChatsList());
  expect(ownQuery((await marketplace.received('chat/list/'))!.query)).toMatchObject({ page: '2' });

  await shop.dispatch(fetchAll(true));
  const { items } = shop.read(getFinanceHistory);
  await marketplace.control({
    next: { endpoint: 'finance/', result: { history: [items.at(-1)!, { ...items[0], date: 5 }] } },
  });
  await shop.dispatch(fetchAdditional(items.length));
  expect(shop.read(getFinanceHistory).items.map(({ date }) => date)).toEqual([
    ...items.map(({ date }) => date),
    5,
  ]);
});

test.each<[string, string, () => unknown, object]>([
  ['reviews', 'progress/rating/', getRatingData, { review_list: [{}, {}] }],
  ['orders', 'order/', fetchOrders, { items: [{}, { id: 'none' }], total: { today: 2 } }],
])('%s of which none can be read are no empty list', async (_name, endpoint, ask, result) => {
  await marketplace.control({ next: { endpoint, result } });
  expect(didSucceed(await shop.dispatch(ask() as AppThunk<Promise<object>>))).toBe(false);
});
