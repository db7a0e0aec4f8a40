import { checkForm, takeOffer, type DeliveryForm, type Offer } from './deliveryForm';

const slot = (from: string, to: string, valid = true) => ({
  value: `${from}${to}`,
  label: `${from} - ${to}`,
  valid,
  from: `2026-03-05 ${from}:00`,
  to: `2026-03-05 ${to}:00`,
});

const DAY = '05 03 2026';
const NEXT = '06 03 2026';
const offer: Offer = {
  date: DAY,
  dates: [
    { value: DAY, label: '5 March', valid: true },
    { value: NEXT, label: '6 March', valid: true },
    { value: '07 03 2026', label: '7 March', valid: false },
  ],
  intervals: [slot('10:00', '12:00'), slot('12:00', '14:00'), slot('14:00', '16:00', false)],
};
const form: DeliveryForm = {
  isDirty: true,
  isTimeOpen: true,
  address: 'Carrer de Colom, 7',
  addressAutocompleteDetails: { isClear: true },
  showAddressHints: false,
  addressDetails: '',
  customerComment: '',
  shopComment: '',
  day: DAY,
  time: { from: '12:00', to: '14:00', value: '12:0014:00' },
  timeDay: DAY,
  showIntervalMessage: false,
};
const late = { from: '14:00', to: '16:00', value: '14:0016:00' };

test.each<[string, Partial<DeliveryForm>, string]>([
  ['a changed comment', {}, ''],
  ['nothing changed', { isDirty: false }, 'nothing'],
  ['an empty address', { address: '  ' }, 'address'],
  ['a typed address', { addressAutocompleteDetails: {} }, 'address'],
  ['a found address', { addressAutocompleteDetails: { is_valid: true } }, ''],
  ['a street without a house', { addressAutocompleteDetails: { is_valid: false } }, 'address'],
  ['a day without deliveries', { day: '07 03 2026' }, 'day time'],
  ['a day whose times are still unknown', { day: NEXT }, 'time'],
  ['a time that has passed', { time: late }, 'time'],
  ['no time', { time: null }, 'time'],
  ['a comment to an order whose time has passed', { isTimeOpen: false, time: late }, ''],
])('%s', (_what, change, missing) => {
  const check = checkForm({ ...form, ...change }, offer, false);
  const found = [
    !check.isAddressValid && 'address',
    !check.isDayValid && 'day',
    !check.isTimeValid && 'time',
  ].filter(Boolean);
  expect(check.isFilled ? '' : found.join(' ') || 'nothing').toBe(missing);
});

test('an order to be picked up needs no address', () => {
  const check = checkForm({ ...form, address: '', addressAutocompleteDetails: {} }, offer, true);
  expect(check.isFilled).toBe(true);
});

test.each<[string, Partial<DeliveryForm>, string, boolean]>([
  ['a time that still holds is kept', {}, '12:0014:00', false],
  ['a time that has gone gives way to the nearest', { time: late }, '10:0012:00', true],
  ['the same hours of another day are chosen anew', { timeDay: NEXT }, '10:0012:00', true],
  ['an untouched time stays, whatever is offered', { isTimeOpen: false, time: late }, '14:0016:00', false],
  ['the times of another day change nothing', { day: NEXT, time: late }, '14:0016:00', false],
])('%s', (_what, change, value, hasMessage) => {
  const next = takeOffer({ ...form, ...change }, offer);
  expect([next.time?.value, next.showIntervalMessage]).toEqual([value, hasMessage]);
});

test('without any offered time nothing is chosen', () => {
  const empty = { ...offer, intervals: [] };
  expect(takeOffer({ ...form, timeDay: NEXT }, empty).time).toBe(form.time);
});
