import {
  FINANCE_FETCH,
  FINANCE_FETCH_ADDITIONAL,
  FINANCE_FETCH_BR_BANK_LIST,
  FINANCE_RU_SELFEMPLOYED_CHECK_BAN_STATUS,
  FINANCE_RU_SELFEMPLOYED_CHECK_STATUS,
  FINANCE_RU_SELFEMPLOYED_NOTIF_READ,
  FINANCE_RU_SELFEMPLOYED_SEND_REQUEST,
} from '@/core/store/actionTypes';
import { fulfilled, pending, rejected } from '@/core/store/reducerToolkit';
import type { AppAction } from '@/core/store/types';
import { financeRecord, withdrawal } from '@/store/financeNew/financeRequests';
import { financeNew } from '@/store/financeNew/reducer';
import { hasFinanceAccount, hasFinanceData } from '@/store/financeNew/selectors';
import type { RootState } from '@/store/types';
import { answerTo } from '@/test/answerTo';
import { measureNews } from '@/test/measureNews';

const start = financeNew(undefined, { type: '' });
const after = (...actions: AppAction[]) => actions.reduce(financeNew, start);
const answer = (type: string, result: unknown, meta = {}) => ({
  type: fulfilled(type),
  payload: { data: { result } },
  meta,
});

test.each([
  [{ document_type: '' }, { document_type: '1' }],
  [{ document_type: '3' }, { document_type: '3' }],
  [{ inn: '7' }, { inn: '7' }],
])('a form with the requisites %j begins with %j', (requisites, shown) => {
  const { account } = after(answer(FINANCE_FETCH, { requisites }));
  // What the marketplace doesn't hold isn't closed to the user.
  expect([account.value, account.basicValue]).toEqual([shown, requisites]);
});

test.each([
  [14, false],
  [13, true],
  [0, true],
])('a further page of %i days ends the history: %s', (length, isFull) => {
  const history = Array.from({ length }, (_, date) => ({ date, details: [] }));
  const { history: kept } = after(
    answer(FINANCE_FETCH, { history: [{ date: 99 }] }),
    answer(FINANCE_FETCH_ADDITIONAL, { history }, { offset: 1 }),
  );
  expect([kept.isFull, kept.items.length]).toEqual([isFull, length + 1]);
});

const page = (...dates: number[]) => ({ history: dates.map((date) => ({ date, details: [] })) });

test.each([
  ['the next day', [9, 8], [10, 9], [10, 9, 8]],
  ['weeks later', [9, 8], [31, 30], [31, 30]],
  ['weeks later, when the newest day has come before', [31, 9, 8], [31, 30], [31, 30]],
  ['as the newest day alone', [9, 8], [10], [10, 9, 8]],
])('a history that is read again %s hides no day', (_when, held, read, shown) => {
  const { history } = after(answer(FINANCE_FETCH, page(...held)), answer(FINANCE_FETCH, page(...read)));
  expect(history.items.map(({ date }) => date)).toEqual(shown);
});

test('a first page that comes late leaves the further ones', () => {
  const first = answer(FINANCE_FETCH, page(9, 8));
  const { history } = after(first, answer(FINANCE_FETCH_ADDITIONAL, page(7), { offset: 2 }), first);
  expect(history).toEqual({ isFull: true, items: page(9, 8, 7).history });
  // Whether there is more behind a first page of other days is unknown.
  const begun = financeNew(
    after(first, answer(FINANCE_FETCH_ADDITIONAL, page(7), { offset: 2 })),
    answer(FINANCE_FETCH, page(7)),
  );
  expect(begun.history).toEqual({ isFull: false, items: page(7).history });
});

test('what the marketplace has emptied is gone, and what it doesn’t name stays', () => {
  const held = {
    types: { card: '4821', paypal: 'a@b.c', chosenType: 'card' },
    restriction: { isActive: true, descText: 'Later' },
    balance: '5',
  };
  const emptied = { types: { card: null, chosenType: '' }, restriction: [], balance: '5' };
  const { card, paypal, chosen, restriction } = after(
    answerTo(financeRecord, held),
    answerTo(financeRecord, emptied),
  );
  expect([card.value, paypal.value, chosen, restriction.isActive]).toEqual(['', 'a@b.c', '', false]);
});

test('a record from before a payout doesn’t bring the old balance back', () => {
  const record = { ...answerTo(financeRecord, { balance: '90' }), turn: { asked: 1, answered: 4 } };
  const payout = {
    ...answerTo(withdrawal, { balance: '10' }),
    turn: { asked: 2, answered: 3, isOfChange: true },
  };
  expect(after(...[payout, record].map(measureNews())).details.balance).toBe('10');
});

test('whether the self-employed flow is used follows the newest requisites', () => {
  const flowAfter = (...results: object[]) =>
    after(...results.map((result) => answer(FINANCE_FETCH, result))).ruSelfemployed.shouldUseNewFlow;
  const used = { requisites: { fns_status: 'COMPLETED' } };
  expect([flowAfter(used), flowAfter(used, {}), flowAfter(used, { requisites: { inn: '7' } })]).toEqual([
    true,
    true,
    false,
  ]);
});

test('an empty list of banks keeps the known ones', () => {
  const banks = [{ COMPE: '001', ShortName: 'One' }];
  const { brBankList } = after(
    answer(FINANCE_FETCH_BR_BANK_LIST, banks),
    answer(FINANCE_FETCH_BR_BANK_LIST, []),
  );
  expect(brBankList.items).toEqual(banks);
});

test('a ban lasts until the shop asks anew or the check fails, and an error until it is replaced', () => {
  const banned = after(
    answer(FINANCE_RU_SELFEMPLOYED_CHECK_BAN_STATUS, { success: false, error: 14, title: 'Ended' }),
    answer(FINANCE_RU_SELFEMPLOYED_CHECK_STATUS, { request_status: 'FAILED', text: 'Refused' }),
    answer(FINANCE_RU_SELFEMPLOYED_CHECK_STATUS, { request_status: 'IN_PROGRESS' }),
  );
  expect(banned.ruSelfemployed.fns).toEqual({
    status: 'IN_PROGRESS',
    error: { title: '', msg: 'Refused' },
    hasBan: true,
    banStatus: 14,
    banTitle: 'Ended',
  });
  const endings = [
    pending(FINANCE_RU_SELFEMPLOYED_SEND_REQUEST),
    rejected(FINANCE_RU_SELFEMPLOYED_CHECK_BAN_STATUS),
  ];
  for (const type of endings) {
    expect(financeNew(banned, { type }).ruSelfemployed.fns).toMatchObject({ hasBan: false, banStatus: '' });
  }
});

test('no more notices are unread than there are', () => {
  const read = { type: pending(FINANCE_RU_SELFEMPLOYED_NOTIF_READ), meta: { id: 1 } };
  expect(after(read).ruSelfemployed.notifUnread).toBe(0);
});

test('whether the shop has said how it wants to be paid', () => {
  const state = (requisites: object) =>
    ({ financeNew: after(answer(FINANCE_FETCH, { requisites })) }) as unknown as RootState;
  const empty = { legal_name: '', legal_address: '', rs: '', face: '' };
  const cases: [object, boolean, boolean][] = [
    [empty, false, false],
    [{ ...empty, rs: '40802' }, true, true],
    [{ ...empty, face: 'Olivia' }, false, true],
    [{ legal_name: '', legal_address: '', rs: '' }, false, true],
  ];
  for (const [requisites, hasAccount, hasData] of cases) {
    expect([hasFinanceAccount(state(requisites)), hasFinanceData(state(requisites))]).toEqual([
      hasAccount,
      hasData,
    ]);
  }
});
