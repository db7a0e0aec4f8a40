import { insist } from '@/core/request/insist';
import { dialogs } from '@/platform/dialogs';
import {
  accountAutocompleteApply,
  accountAutocompleteFetch,
  accountSet,
  accountUpdate,
  cardUpdate,
  chosenUpdate,
  cleanWithdrawLimitError,
  fetchAccountExtended,
  fetchAdditional,
  fetchAll,
  fetchBRAddressesList,
  fetchBRBankList,
  paypalUpdate,
  requisitesOf,
  updateAccountExtended,
  withdrawSum,
} from '@/store/financeNew/financeActions';
import { methodChoice } from '@/store/financeNew/payoutMethodChanges';
import { requisitesForm } from '@/store/financeNew/requisitesForms';
import {
  ruSelfEmployed_checkBanStatus,
  ruSelfEmployed_checkStatus,
  ruSelfEmployed_fetchApprovePage,
  ruSelfEmployed_notifDelete,
  ruSelfEmployed_notifFetch,
  ruSelfEmployed_notifGetUnreadCount,
  ruSelfEmployed_notifRead,
  ruSelfEmployed_resetStatus,
  ruSelfEmployed_sendRequest,
} from '@/store/financeNew/ruSelfemployedActions';
import {
  getEuPartnershipCountries,
  getFinanceAccount,
  getFinanceAccountAutocompleteData,
  getFinanceAccountBasic,
  getFinanceAccountExtendedFields,
  getFinanceAccountFetchStatus,
  getFinanceAccountUpdateStatus,
  getFinanceBRAddressAutocomplete,
  getFinanceBRBanksList,
  getFinanceCard,
  getFinanceChosen,
  getFinanceDetails,
  getFinanceHistory,
  getFinancePaymentTypes,
  getFinancePaypal,
  getRuSEData,
  getRuSENotifItem,
  getRuSENotifList,
  getRuSENotifUnreadCount,
  getRuSETicketPageData,
  hasFinanceData,
  isFinanceHistoryFetching,
} from '@/store/financeNew/selectors';
import type { FounderRecord } from '@/store/financeNew/types';
import { send } from '@/store/changes/changeActions';
import { getTouched, putTogether } from '@/store/unfinished/unfinishedWork';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';
import { requestOf } from '@/test/requestOf';
import { until } from '@/test/until';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();
const { read } = shop;

const readTyped = (form?: string) =>
  read((state) => putTogether(getFinanceAccount(state), getTouched(state, requisitesOf(form))));

const PAGE = { order: 'asc', limit: '14' };

test('the finance record comes with a page of history, then page by page until it ends', async () => {
  expect(await requestOf(() => shop.dispatch(fetchAll()))).toEqual({
    to: 'GET main finance/',
    query: { offset: '0', order: 'asc', limit: '1' },
    body: {},
  });
  expect(read(getFinanceHistory)).toMatchObject({ isFull: false, items: [{ details: expect.anything() }] });

  expect(await requestOf(() => shop.dispatch(fetchAll(true)))).toMatchObject({
    query: { offset: '0', ...PAGE },
  });
  expect(read(getFinanceDetails)).toMatchObject({ balance: '1284.60', withdrawLimit: 1000 });
  expect(read(getFinancePaymentTypes)[0]).toMatchObject({ nav: 'FinanceAccount', business_form: '1' });
  expect(read(getFinanceAccount)).toEqual(read(getFinanceAccountBasic));
  expect(read(getEuPartnershipCountries)).toHaveProperty('87', 'Spain');
  expect(read(hasFinanceData)).toBe(true);

  expect(await requestOf(() => shop.dispatch(fetchAdditional(14)))).toEqual({
    to: 'POST main finance/',
    query: { offset: '14', ...PAGE },
    body: {},
  });
  expect(read(getFinanceHistory)).toMatchObject({ isFull: false, items: { length: 28 } });
  await shop.dispatch(fetchAdditional(28));
  expect(read(getFinanceHistory)).toMatchObject({ isFull: true, items: { length: 38 } });
});

test('a shop without a city asks for nothing', async () => {
  await shop.enterAs('newDirector');
  expect(await requestOf(() => shop.dispatch(fetchAll(true)))).toBeUndefined();
  expect(await requestOf(() => shop.dispatch(fetchAdditional(1)))).toBeUndefined();
});

test('a finance record that does not arrive ends the loading and changes nothing else', async () => {
  await shop.dispatch(fetchAll(true));
  const before = read(({ financeNew }) => financeNew);
  await marketplace.control({ next: { endpoint: 'finance/', drop: true } });
  await expect(shop.dispatch(fetchAll())).rejects.toThrow();
  expect(read(({ net }) => net.status)).not.toBe('OFFLINE');
  expect(read(getFinanceAccountFetchStatus).isLoading).toBe(false);
  expect(read(({ financeNew }) => financeNew)).toEqual({
    ...before,
    historyFetchStatus: { isLoading: false, isMissing: true },
  });
});

test('"Show more" pressed twice brings the same days once, and the newest day alone takes none away', async () => {
  await shop.dispatch(fetchAll(true));
  const pages = [fetchAdditional(14), insist(fetchAdditional(14))].map((page) => shop.dispatch(page));
  expect(read(isFinanceHistoryFetching)).toBe(true);
  await Promise.all(pages);
  await shop.dispatch(fetchAll());
  expect(read(getFinanceHistory).items).toHaveLength(28);
  expect(read(isFinanceHistoryFetching)).toBe(false);
});

test('a page of history that is on its way comes also when another screen asks for the newest day', async () => {
  await Promise.all([shop.dispatch(fetchAll(true)), shop.dispatch(fetchAll())]);
  expect(read(getFinanceHistory).items).toHaveLength(14);
});

test('what was asked for before a change does not bring the former state back', async () => {
  await shop.dispatch(fetchAll());
  await marketplace.control({
    next: { endpoint: 'finance/', result: { types: { chosenType: 'rs' } }, delay: 300 },
  });
  const reading = shop.dispatch(fetchAll());
  await shop.dispatch(send(methodChoice, 'card'));
  expect(await reading).toMatchObject({ isOutdated: true });
  expect(read(getFinanceChosen)).toBe('card');
});

test('a payout that got lost fails', async () => {
  await marketplace.control({ next: { endpoint: 'finance/withdraw/', drop: true } });
  await expect(shop.dispatch(withdrawSum('400'))).rejects.toBeDefined();
  expect(dialogs.getQueue()).toHaveLength(0);
});

test('a payout method is entered and chosen', async () => {
  const card = { number: '4111111111111111', card_holder: 'OLIVIA MARSH' };
  expect(await requestOf(() => shop.dispatch(cardUpdate(card)))).toEqual({
    to: 'POST main finance/addCard/',
    query: {},
    body: card,
  });
  expect([read(getFinanceCard), read(getFinanceChosen)]).toEqual(['1111', 'card']);

  expect(await requestOf(() => shop.dispatch(paypalUpdate('a+b@shop.example')))).toEqual({
    to: 'POST main finance/addPaypal/',
    query: {},
    body: { paypal: 'a+b@shop.example' },
  });
  expect([read(getFinancePaypal), read(getFinanceChosen)]).toEqual(['a+b@shop.example', 'paypal']);

  expect(await requestOf(() => shop.dispatch(chosenUpdate('rs')))).toEqual({
    to: 'POST main finance/changeWithdrawalMethod/',
    query: {},
    body: { method: 'rs' },
  });
  expect(read(getFinanceChosen)).toBe('rs');
});

test('requisites are stored, or come back with what is wrong with each field', async () => {
  shop.dispatch(accountSet('legal_name', 'Fern & Co'));
  shop.dispatch(accountSet('email', 'nobody'));
  const founders = [{ full_name: 'Ada' }, { full_name: 'Bo' }] as FounderRecord[];
  const typed = () => readTyped();
  expect(await requestOf(() => shop.dispatch(accountUpdate({ ...typed(), founders })))).toMatchObject({
    to: 'POST main finance/addLegalInfo/',
    body: { legal_name: 'Fern & Co', founders, kpp: '', nao: '0' },
  });
  expect(read(getFinanceAccountUpdateStatus)).toEqual({
    isFetching: false,
    hasError: true,
    isSuccessful: false,
    errorsFields: { email: 'This is no email address' },
  });
  // Nobody is told of a name that the marketplace hasn't taken.
  expect(read(getFinanceAccount).legal_name).not.toBe('Fern & Co');

  shop.dispatch(accountSet('email', 'hello@fern.example'));
  expect(read(getFinanceAccountUpdateStatus)).toMatchObject({ hasError: false, errorsFields: { email: '' } });
  await shop.dispatch(accountUpdate(typed()));
  expect(read(getFinanceAccountBasic)).toMatchObject({
    legal_name: 'Fern & Co',
    email: 'hello@fern.example',
  });
  expect(read(getFinanceAccountUpdateStatus)).toEqual({
    isFetching: false,
    hasError: false,
    isSuccessful: true,
  });
});

test('what was typed outlives a new reading, until it is saved or the marketplace knows better', async () => {
  await shop.dispatch(fetchAll());
  shop.dispatch(accountSet('rs', '40702810'));
  shop.dispatch(accountSet('bank', 'Mine'));
  await shop.dispatch(fetchAll());
  expect(read(getFinanceAccount)).not.toMatchObject({ rs: '40702810' });
  expect(readTyped()).toMatchObject({ rs: '40702810', bank: 'Mine' });
  // Another form of business has other fields.
  expect(readTyped('6')).toBe(read(getFinanceAccount));

  // The support has entered the right number meanwhile.
  await shop.dispatch(accountUpdate({ ...read(getFinanceAccount), rs: '777' }));
  expect(readTyped()).toMatchObject({ rs: '777', bank: 'Mine' });
  await shop.dispatch(send(requisitesForm, { about: undefined, fields: { bank: 'Mine' } }));
  expect(read(getFinanceAccount)).toMatchObject({ rs: '777', bank: 'Mine' });
  expect(readTyped()).toBe(read(getFinanceAccount));
});

test('requisites go out with what the support has entered, also while somebody else reads them', async () => {
  await shop.dispatch(fetchAll());
  const held = read(getFinanceAccount);
  const colleague = await openShop();
  await colleague.dispatch(accountUpdate({ ...held, rs: '777' }));
  await marketplace.control({ next: { endpoint: 'finance/' } });
  await marketplace.control({ next: { endpoint: 'finance/', delay: 300 } });
  const saving = shop.dispatch(send(requisitesForm, { about: '1', fields: { bank: 'Mine' } }));
  const reading = shop.dispatch(fetchAll());
  await Promise.all([saving, reading]);
  expect(await marketplace.received('finance/addLegalInfo/')).toMatchObject({
    body: { rs: '777', bank: 'Mine', business_form: '1' },
  });
});

test('a way to be paid whose answer is lost shows as the marketplace has it', async () => {
  await shop.dispatch(fetchAll());
  // The server does it, and then the connection breaks.
  await marketplace.control({ next: { endpoint: 'finance/changeWithdrawalMethod/', body: '' } });
  const choosing = shop.dispatch(send(methodChoice, 'card'));
  await until(async () => !!(await marketplace.received('finance/changeWithdrawalMethod/')));
  await shop.dispatch(chosenUpdate('card'));
  expect(await choosing).toMatchObject({ status: 'done' });
  expect(read(getFinanceChosen)).toBe('card');
});

test('the trade register entry is stored beside the requisites', async () => {
  const entry = { trade_number: '123/4', trade_date: '01.02.2020' };
  expect(await requestOf(() => shop.dispatch(updateAccountExtended(entry)))).toEqual({
    to: 'POST main finance/addShopLegalInfo/',
    query: {},
    body: entry,
  });
  expect(await requestOf(() => shop.dispatch(fetchAccountExtended()))).toMatchObject({
    to: 'GET main finance/getShopLegalInfo/',
  });
  expect(read(getFinanceAccountExtendedFields)).toEqual(entry);
});

test('requisites are suggested from the third character on', async () => {
  const ask = (text: string, mode: string) =>
    requestOf(() => shop.dispatch(accountAutocompleteFetch(text, mode)));

  expect(await ask('Bank & R', 'bank')).toMatchObject({
    to: 'POST main dictionary/autocompleteBankSuggestions/',
    query: { term: 'Bank & R' },
  });
  expect(await ask('7701234567', 'inn')).toMatchObject({
    to: 'POST main dictionary/autocompleteOrganization/',
    query: { inn: '7701234567' },
  });
  expect(read(getFinanceAccountAutocompleteData)).toMatchObject({
    mode: 'inn',
    items: [{ kpp: '770101001' }],
  });
  expect(await ask('peo', 'legal_name')).toMatchObject({
    to: 'POST main dictionary/autocompleteOrganizationSuggestions/',
    query: { term: 'peo' },
  });
  expect(read(getFinanceAccountAutocompleteData)).toMatchObject({ mode: 'legal_name', items: { length: 1 } });

  expect(await ask('pe', 'legal_name')).toBeUndefined();
  expect(read(getFinanceAccountAutocompleteData)).toEqual({ mode: '', items: [] });
  expect(await ask('12345', 'kpp')).toBeUndefined();

  shop.dispatch(accountAutocompleteApply({ inn: '1', legal_name: 'Fern' }));
  expect(readTyped()).toMatchObject({ inn: '1', legal_name: 'Fern' });
});

test('suggestions for an older text, or for a field that is empty again, are not shown', async () => {
  const endpoint = 'dictionary/autocompleteBankSuggestions/';
  const ask = (text: string) => shop.dispatch(accountAutocompleteFetch(text, 'bank'));
  await marketplace.control({ next: { endpoint, result: [{ value: 'Old' }], delay: 300 } });
  const older = ask('ban');
  await ask('bank');
  const { items } = read(getFinanceAccountAutocompleteData);
  await older;
  expect(read(getFinanceAccountAutocompleteData).items).toBe(items);
  expect(items).not.toContainEqual({ value: 'Old' });

  const late = ask('bank');
  ask('');
  await late;
  expect(read(getFinanceAccountAutocompleteData).items).toEqual([]);
});

test('a payout lowers the balance; a refusal is told, unless it is the card that is full', async () => {
  await shop.dispatch(fetchAll(true));
  expect(await requestOf(() => shop.dispatch(withdrawSum('400')))).toEqual({
    to: 'POST main finance/withdraw/',
    query: {},
    body: { sum: '400' },
  });
  expect(read(getFinanceDetails).balance).toBe('884.60');
  expect(read(getFinanceHistory).items[0].details[0]).toMatchObject({ sum: '400.00', status: 1, type: 0 });

  await shop.dispatch(withdrawSum('900'));
  expect(dialogs.getQueue()).toMatchObject([{ title: 'There is not so much on the balance' }]);
  expect(read(getFinanceDetails).balance).toBe('884.60');

  await shop.dispatch(chosenUpdate('card'));
  await shop.dispatch(withdrawSum('700'));
  expect(dialogs.getQueue()).toHaveLength(1);
  expect(read(getFinanceDetails).withdrawalCardLimitError).toBe(true);
  shop.dispatch(cleanWithdrawLimitError());
  expect(read(getFinanceDetails).withdrawalCardLimitError).toBe(false);
});

test('Brazilian requisites find banks and streets', async () => {
  expect(await requestOf(() => shop.dispatch(fetchBRBankList()))).toMatchObject({
    to: 'GET second finance/brasilBankList/',
  });
  expect(read(getFinanceBRBanksList)[0]).toEqual({ COMPE: '001', ShortName: 'Banco do Jardim' });

  const ask = () => shop.dispatch(fetchBRAddressesList('01310-100&x=1'));
  expect(await requestOf(ask)).toMatchObject({
    to: 'GET second finance/getAddressByZipCode/',
    query: { zip: '01310-100&x=1' },
  });
  expect(read(getFinanceBRAddressAutocomplete)).toMatchObject([{ state: 'SP' }, { state: 'SP' }]);
  expect(await requestOf(ask)).toBeDefined();

  const endpoint = 'finance/getAddressByZipCode/';
  await marketplace.control({ next: { endpoint, result: [{ state: 'RJ' }], delay: 300 } });
  await Promise.all([shop.dispatch(fetchBRAddressesList('20040-002')), ask()]);
  expect(read(getFinanceBRAddressAutocomplete)).toMatchObject([{ state: 'SP' }, { state: 'SP' }]);
});

test('a self-employed shop is bound to the tax service', async () => {
  await shop.dispatch(ruSelfEmployed_sendRequest('12'));
  expect(read(getRuSEData).fns.error).toMatchObject({ link_title: 'Where do I find it?' });

  expect(await requestOf(() => shop.dispatch(ruSelfEmployed_sendRequest('770123456789')))).toEqual({
    to: 'POST main fns/sendFnsBindRequest/',
    query: {},
    body: { inn: '770123456789' },
  });
  expect(await requestOf(() => shop.dispatch(ruSelfEmployed_checkStatus()))).toMatchObject({
    to: 'POST main fns/checkFnsBindRequest/',
  });
  expect(await requestOf(() => shop.dispatch(ruSelfEmployed_checkBanStatus()))).toMatchObject({
    to: 'POST main fns/checkFnsBind/',
  });
  expect(read(getRuSEData).fns).toMatchObject({ status: 'IN_PROGRESS', error: null, hasBan: false });
  expect(await requestOf(() => shop.dispatch(ruSelfEmployed_fetchApprovePage()))).toMatchObject({
    to: 'POST main fns/approvePage/',
  });
  expect(read(getRuSETicketPageData).info).toHaveLength(3);
  shop.dispatch(ruSelfEmployed_resetStatus());
  expect(read(getRuSEData).fns.status).toBe('NOT_REQUESTED');
});

test('tax notices are read and deleted at once, and one that the server keeps comes back to its place', async () => {
  expect(await requestOf(() => shop.dispatch(ruSelfEmployed_notifGetUnreadCount()))).toMatchObject({
    to: 'GET main fnsNotification/haveUnread/',
  });
  expect(read(getRuSENotifUnreadCount)).toBe(1);
  expect(await requestOf(() => shop.dispatch(ruSelfEmployed_notifFetch()))).toMatchObject({
    to: 'GET main fnsNotification/',
  });
  const ids = () => read(getRuSENotifList).map((notice) => notice.notification_id);
  const [first, second, ...others] = ids();
  expect(read(getRuSENotifUnreadCount)).toBe(2);

  expect(await requestOf(() => shop.dispatch(ruSelfEmployed_notifRead(first)))).toEqual({
    to: 'POST main fnsNotification/ackNotifications/',
    query: {},
    body: { notificationIds: [String(first)] },
  });
  expect(read((state) => getRuSENotifItem(state, first))?.status).toBe('OLD');
  expect(read(getRuSENotifUnreadCount)).toBe(1);

  await marketplace.control({ next: { endpoint: 'fnsNotification/archNotifications/', refuse: {} } });
  const refused = shop.dispatch(ruSelfEmployed_notifDelete(second));
  expect(ids()).toEqual([first, ...others]);
  await refused;
  expect(ids()).toEqual([first, second, ...others]);

  await shop.dispatch(ruSelfEmployed_notifDelete(first));
  expect(ids()).toEqual([second, ...others]);
  await shop.dispatch(ruSelfEmployed_notifFetch());
  expect(ids()).toEqual([second, ...others]);
});
