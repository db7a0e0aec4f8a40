import { markOf } from '@/store/changes/defineChange';
import { KEPT_CHANGES } from '@/store/changes/keptChanges';
import { getOpenChange } from '@/store/changes/selectors';
import { promoCode } from '@/store/ordersNew/promoCode';
import { readKept } from '@/store/readKept';
import { sliceReducers } from '@/store/sliceReducers';
import type { RootState } from '@/store/types';
import { getWorkplace } from '@/store/workplace/selectors';
import { EXAMPLES } from '@/test/changeExamples';
import { freshShop } from '@/test/freshShop';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));
// The film player exists only on phones and in browsers.
jest.mock('@/platform/video/VideoSurface', () => ({ VideoSurface: () => null }));

const shop = freshShop();

/** What phones hold of changes under way. */
const KEPT_MARKS = {
  payout: '100',
  'promo code': { id: 50380, sum: '10' },
  'packaging order': { recipient_name: 'Leo', items: [{ merch_product_id: 11, quantity: '1' }] },
  'new product': { work: 'new', name: 'Roses', cost: 40 },
  'product video': { productID: 5031, work: 'item/5031' },
  'order step': { orderUID: { id: 50415, type: 'crm' }, reached: { courierID: 103 } },
  'order photo': { orderUID: { id: 50410, type: 'crm' } },
  exception: { fields: { reason: 'Party', days: { from: '2099-05-01', to: '2099-05-01' }, times: [] } },
  chatText: { chatID: 11, author: 101, text: 'Hello' },
};

/** By these names phones hold what was typed into forms. */
const KEPT_FORMS = [
  ...['about shop', 'employee', 'exception', 'main data', 'opening hours', 'packaging', 'profile'],
  ...['requisites', 'shop profile', 'trade register'],
];

test('what phones hold goes by the same names and forms, or a step of readKept.ts rewrites it', () => {
  const kept = EXAMPLES.filter(({ change }) => KEPT_CHANGES.includes(change));
  const marks = kept.map(({ change, sent }) => [change.name, markOf(change, shop.read(sent))]);
  expect(JSON.parse(JSON.stringify(Object.fromEntries(marks)))).toEqual(KEPT_MARKS);
  expect(EXAMPLES.map(({ change }) => change.name)).toEqual(expect.arrayContaining(KEPT_FORMS));
});

const rename = (from: string, to: string) => (kept: Record<string, unknown>) => {
  const { [from]: value, ...others } = kept;
  return { ...others, [to]: value };
};
const fail = () => {
  throw new Error('unforeseen');
};

test.each([
  [
    'an early version takes all steps, and one that fails costs nothing else',
    -1,
    { hidden: [1] },
    { late: [1] },
  ],
  ['a later version takes those that came since', 2, { put: [1] }, { late: [1] }],
  ['a newer version is read as it is', 9, { late: [1], unheard: 1 }, { late: [1] }],
  [
    'a slice that can’t be one starts anew',
    3,
    { late: 'odd', unfinished: null, workplace: 1 },
    { workplace: 1 },
  ],
])('%s', (_name, version, kept, expected) => {
  const steps = [rename('hidden', 'put'), fail, rename('put', 'late')];
  const { _persist, ...slices } = readKept({ ...kept, _persist: { version } }, sliceReducers, steps);
  expect(slices).toEqual(expected);
});

test('a promo code that the version before has sent is still under way', () => {
  const workplace = shop.read(getWorkplace);
  const open = { id: 'x', workplace, name: 'promo code', matter: 'promo code 50412' };
  const { changes } = readKept({ changes: { x: open } }, sliceReducers);
  expect(getOpenChange({ ...shop.read((state) => state), changes } as RootState, promoCode)).toBeDefined();
});
