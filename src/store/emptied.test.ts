import { insist } from '@/core/request/insist';
import { CHATS_APIS_fetchChat } from '@/store/chats/chatActions';
import { getChatDispute_APIS, getTicketData } from '@/store/chats/selectors';
import { fetchAll } from '@/store/financeNew/financeActions';
import {
  getFinanceCard,
  getFinanceHistory,
  getFinancePaypal,
  getFinanceRestrictionData,
} from '@/store/financeNew/selectors';
import { readProduct } from '@/store/products/productActions';
import { getProductById } from '@/store/products/selectors';
import * as shopActions from '@/store/shop/shopActions';
import { getShopEmailRef, getShopPhone } from '@/store/shop/selectors';
import { getTermsChangesAgreementExpireDate } from '@/store/termsChangesAgreement/selectors';
import * as termsActions from '@/store/termsChangesAgreement/termsChangesAgreementActions';
import type { AppThunk, RootState } from '@/store/types';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();

const finances = { endpoint: 'finance/', ask: () => fetchAll(true) };
const ownShop = { endpoint: 'shop/', ask: () => shopActions.fetch() };
const terms = { endpoint: 'manager/updatedDocuments/', ask: () => termsActions.fetch() };
const chat = {
  endpoint: 'chat/info/',
  ask: () => CHATS_APIS_fetchChat(31, { isPreview: false, watchChatDetails: true }),
};
const item = { endpoint: 'product/shopProductInfo/', ask: () => readProduct(5031) };

interface Matter {
  endpoint: string;
  ask: () => unknown;
}

const EMPTY = [null, [], {}];

test.each<[string, Matter, (told: unknown) => object, unknown, (state: RootState) => unknown, unknown]>([
  [
    'a restriction of payouts',
    finances,
    (restriction) => ({ restriction }),
    { isActive: 1, descText: 'On Fridays' },
    (state) => getFinanceRestrictionData(state).isActive,
    false,
  ],
  ['a card', finances, (card) => ({ types: { card } }), '4821', getFinanceCard, ''],
  ['a PayPal address', finances, (paypal) => ({ types: { paypal } }), 'a@b.example', getFinancePaypal, ''],
  [
    'the history',
    finances,
    (history) => ({ history }),
    [{ date: 5, details: [] }],
    (state) => getFinanceHistory(state).items,
    [],
  ],
  ['the phone of the shop', ownShop, (phone) => ({ phone }), '34600', getShopPhone, ''],
  ['the e-mail of the shop', ownShop, (email) => ({ email }), 'a@b.example', getShopEmailRef, ''],
  [
    'the delivery of a dispute',
    chat,
    (deliver) => ({ id: 31, type: 'dispute', dispute: { order_id: 7, deliver } }),
    '1',
    (state) => getChatDispute_APIS(state, 31)?.deliver,
    undefined,
  ],
  [
    'a question to the support',
    chat,
    (ticket) => ({ id: 31, type: 'shops', ticket }),
    { ticket_id: 5, status: 'answered' },
    (state) => getTicketData(state).status,
    undefined,
  ],
  [
    'a stock',
    item,
    (availability_count) => ({ id: 5031, availability_count }),
    '7',
    (state) => getProductById(state, 5031).availability_count,
    '',
  ],
  [
    'the day until which documents may wait',
    terms,
    (dismiss_expire_at) => ({ status: 2, dismiss_expire_at }),
    '1900000000',
    getTermsChangesAgreementExpireDate,
    undefined,
  ],
])(
  '%s that was taken away is gone on the phone',
  async (_name, { endpoint, ask }, tell, held, read, none) => {
    const take = async (told: unknown) => {
      await marketplace.control({ next: { endpoint, result: tell(told) } });
      await shop.dispatch(insist(ask() as AppThunk<Promise<unknown>>));
      return shop.read(read);
    };
    for (const empty of EMPTY) {
      expect(await take(held)).not.toEqual(none);
      expect(await take(empty)).toEqual(none);
    }
  },
);
