import type { FinanceAccount } from '@/store/financeNew/types';
import type { RootState } from '@/store/types';

import { azFields_1 } from './azerbaijan';
import { byFields_1 } from './belarus';
import { esFields_2 } from './spain';
import { euFields_2 } from './europeanUnion';
import { findRequisitesTable } from './findRequisitesTable';
import { kz_paypal_Fields_2, kzFields_2 } from './kazakhstan';
import type { RequisitesTable } from './RequisitesTable';
import { russianFields_0 } from './russia';
import { uaFields_1 } from './ukraine';
import { usaFields_2 } from './usa';

const shopIn = (id: number) => ({ shop: { country: { id } } }) as RootState;

const [RUSSIA, UKRAINE, KAZAKHSTAN, SPAIN, GERMANY, USA] = [1, 2, 4, 87, 65, 199];

const FOUND: [string, number, string | undefined, FinanceAccount, RequisitesTable | undefined][] = [
  ['Spain has its own, though it is in the European Union', SPAIN, '2', {}, esFields_2],
  ['the European Union', GERMANY, '2', {}, euFields_2],
  ['Kazakhstan, paid to a bank', KAZAKHSTAN, '2', {}, kzFields_2],
  ['Kazakhstan, paid by PayPal without an account yet', KAZAKHSTAN, '2', { pay_pal: '' }, kz_paypal_Fields_2],
  ['a country without a table, whatever its form', USA, '1', { pay_pal: '' }, usaFields_2],
  ['a form of business that the country lacks', UKRAINE, '0', {}, undefined],
  ['no form of business', RUSSIA, undefined, {}, undefined],
];

test.each(FOUND)('%s', (_name, country, form, account, table) => {
  expect(findRequisitesTable(shopIn(country), form, account)).toBe(table);
});

const choicesOf = (table: RequisitesTable, name: string, held: string | number | undefined) =>
  table.flatMap(({ items }) => items).find((item) => item.name === name)!.getItems!(held)
    .filter(({ hide }) => !hide)
    .map(({ value, active }) => (active ? `${value}!` : value));

const CHOICES: [string, RequisitesTable, string, string | number | undefined, string[]][] = [
  ['the general system hides the rates of the simplified one', uaFields_1, 'pdv', '20', ['20!', '0']],
  ['a chosen rate stays with its system', uaFields_1, 'pdv', '14', ['20', '14!', '0', '14!']],
  ['nothing chosen is the simplified system', uaFields_1, 'pdv', undefined, ['20', '0!', '0', '14']],
  ['a number counts where the server sends one', azFields_1, 'nds', 0, ['18', '0!']],
  ['a number doesn’t count elsewhere', russianFields_0, 'nds', 0, ['0', '5', '7', '10', '20']],
  ['one choice of two', byFields_1, 'face_type', '1', ['0', '1!']],
];

test.each(CHOICES)('%s', (_name, table, field, held, shown) => {
  expect(choicesOf(table, field, held)).toEqual(shown);
});
