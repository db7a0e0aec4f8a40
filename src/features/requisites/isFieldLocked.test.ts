import type { RootState } from '@/store/types';

import { isFieldLocked } from './isFieldLocked';
import { SAME_FULL_NAME } from './tables/euBlocks';

const [RUSSIA, UKRAINE, KAZAKHSTAN, BRAZIL, SPAIN, TURKEY] = [1, 2, 4, 43, 87, 200];

const shop = (country: number, held: object, shouldUseNewFlow = false) =>
  ({
    shop: { country: { id: country } },
    financeNew: { account: { basicValue: held }, ruSelfemployed: { shouldUseNewFlow } },
  }) as RootState;

const CASES: [string, RootState, string, string, isEditMode: boolean, isLocked: boolean][] = [
  ['held, in the settings', shop(UKRAINE, { ipn: '12' }), 'ipn', '1', true, true],
  ['held, in the registration', shop(UKRAINE, { ipn: '12' }), 'ipn', '1', false, false],
  ['not held yet', shop(UKRAINE, { ipn: '' }), 'ipn', '1', true, false],
  ['never locked', shop(UKRAINE, { iban: 'UA' }), 'iban', '1', true, false],
  ['founders', shop(KAZAKHSTAN, { founders: [{}] }), 'founders', '2', true, true],
  ['no founders yet', shop(KAZAKHSTAN, { founders: [] }), 'founders', '2', true, false],
  ['told by the tax service', shop(RUSSIA, {}), 'legal_name', '6', false, true],
  ['the tax number in the new flow only', shop(RUSSIA, {}), 'inn', '6', false, false],
  ['the tax number in the new flow', shop(RUSSIA, {}, true), 'inn', '6', false, true],
  ['a Russian bank may change', shop(RUSSIA, { bik: '04' }), 'bik', '0', true, false],
  ['a Brazilian account may change', shop(BRAZIL, { bank_account: '1' }), 'bank_account', '1', true, false],
  ['a person’s tax number in Spain', shop(SPAIN, { vat_country: '1' }), 'vat_country', '1', true, false],
  ['a person’s tax number in Turkey', shop(TURKEY, { vat_country: '1' }), 'vat_country', '1', true, true],
  ['a person’s birthplace in Spain', shop(SPAIN, { birthplace: 'V' }), 'birthplace', '1', true, true],
  ['an owner’s birthplace in Spain', shop(SPAIN, { birthplace: 'V' }), 'birthplace', '3', true, false],
];

test.each(CASES)('%s', (_name, state, name, businessForm, isEditMode, isLocked) => {
  expect(isFieldLocked(state, { name }, { businessForm, isEditMode })).toBe(isLocked);
});

test('a name that is only said again can’t be changed there', () =>
  expect(isFieldLocked(shop(SPAIN, {}), SAME_FULL_NAME, { businessForm: '1', isEditMode: false })).toBe(
    true,
  ));
