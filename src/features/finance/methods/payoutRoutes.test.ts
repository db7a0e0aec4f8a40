import type { RootState } from '@/store/types';

import { findNextEntry, routeToMethod, routeToType } from './payoutRoutes';

const RUSSIA = 1;
const [ACCOUNT, CARD] = [{ type: 'rs' }, { type: 'card' }];

interface Shop {
  form?: string;
  name?: string;
  types?: object[];
  chosen?: string;
  city?: string;
}

const shop = ({ form = '', name = 'Peony', types = [], chosen = 'rs', city = 'Omsk' }: Shop) =>
  ({
    shop: { country: { id: RUSSIA }, address: { value: { city } } },
    financeNew: {
      ruSelfemployed: { shouldUseNewFlow: true, fns: { status: 'IN_PROGRESS' } },
      account: { value: { business_form: form, legal_name: name } },
      paymentTypes: types,
      chosen,
    },
  }) as unknown as RootState;

test.each([
  ['0', 'FinanceAccount', 'SettingsFinanceAccount', 'SettingsFinanceAccount', 'RegistrationFinanceAccount'],
  [
    '0',
    'FinanceCardInfo',
    'SettingsFinanceAccount',
    'SettingsFinanceCardInfo',
    'RegistrationFinanceCardInfo',
  ],
  // Nobody is paid as self-employed before the tax service knows of it.
  ['6', 'FinanceAccountSE', ...Array<string>(3).fill('RuSelfemployedTicket')],
])(
  'a shop of the form %s changes its account or its card, and enters %s',
  (form, nav, method, type, firstType) => {
    const state = shop({ form });
    expect([routeToMethod(state, 'rs'), routeToMethod(state, 'card')]).toEqual([
      method,
      'SettingsFinanceCard',
    ]);
    expect([routeToType(state, { nav }, false), routeToType(state, { nav }, true)]).toEqual([
      type,
      firstType,
    ]);
  },
);

test.each<[string, Shop, ReturnType<typeof findNextEntry>]>([
  ['has an account, and nothing else is offered', { types: [ACCOUNT] }, undefined],
  ['has an account, and a card is offered', { types: [ACCOUNT, CARD] }, 'another way'],
  ['is paid to a card', { types: [ACCOUNT], chosen: 'card' }, 'another way'],
  ['is to be paid to an account that it hasn’t', { types: [ACCOUNT], name: '' }, 'first account'],
  ['has no address', { city: '', name: '' }, 'address'],
])('what a shop enters next that %s', (_name, facts, next) => expect(findNextEntry(shop(facts))).toBe(next));
