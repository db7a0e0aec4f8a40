import { getDeliveryType, getStatus, isOutcomeDelivery, isOutcomeRefund } from './disputeState';

const accepted = { shop_agreed: '1' };
const declined = { shop_agreed: '2' };
const solved = { shop_solved: '1' };
const delivered = { deliver: '1' };

test.each([
  ['0', {}, 'IN_PROCESS'],
  ['0', solved, 'WAITING'],
  ['0', accepted, 'IN_PROCESS'],
  ['1', {}, 'NEW'],
  ['1', solved, 'NEW'],
  ['7', accepted, 'DELIVERY'],
  ['7', { ...accepted, ...solved }, 'DELIVERY'],
  ['9', { ...accepted, ...delivered }, 'WAITING'],
  ['1', declined, 'IN_PROCESS'],
  ['1', { ...declined, ...delivered }, 'IN_PROCESS'],
  ['1', { ...declined, ...solved }, 'WAITING'],
  ['3', {}, 'NEW'],
  ['3', accepted, 'IN_PROCESS'],
  ['8', { ...accepted, ...solved }, 'WAITING'],
  ['10', {}, 'NEW'],
  [10, accepted, 'IN_PROCESS'],
  [10, solved, 'WAITING'],
  ['11', accepted, 'NEW'],
  ['11', { ...accepted, ...solved }, 'NEW'],
  ['11', { ...accepted, cash: '1' }, 'IN_PROCESS'],
  ['11', { ...accepted, cash: 0 }, 'NEW'],
  [undefined, solved, 'NEW'],
  // Only texts are codes.
  [1, accepted, 'NEW'],
  [0, {}, 'NEW'],
  // The customer's answer shows in what the server does to the other fields.
  ['3', { ...accepted, client_solved: '2' }, 'IN_PROCESS'],
  ['3', { closed: '1', ...accepted }, 'CLOSED'],
  ['3', { closed: undefined }, 'CLOSED'],
])('a dispute for %j with %j is %s', (outcomeInt, record, status) => {
  expect(getStatus({ closed: '0', outcomeInt, ...record })).toBe(status);
});

test('a chat without a record', () => {
  expect([getStatus(null), getStatus({})]).toEqual(['LEGACY', 'CLOSED']);
});

test.each([
  ['0', 'NONE', false],
  ['1', 'REPLACEMENT', false],
  ['2', 'NONE', true],
  ['6', 'NONE', true],
  ['7', 'COMPLIMENT', false],
  ['8', 'NONE', true],
  ['9', 'REPLACEMENT', false],
  ['10', 'NONE', false],
  [1, 'NONE', false],
  [2, 'NONE', false],
])('the outcome %j', (outcomeInt, type, isRefund) => {
  expect([
    getDeliveryType({ outcomeInt }),
    isOutcomeDelivery(outcomeInt),
    isOutcomeRefund(outcomeInt),
  ]).toEqual([type, type !== 'NONE', isRefund]);
});
