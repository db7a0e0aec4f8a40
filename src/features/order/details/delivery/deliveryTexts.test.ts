import { describeDays, splitDay } from './deliveryTexts';

test.each([
  ['5 March (today)', { date: '5 March', mark: 'Today' }],
  ['5 March', { date: '5 March', mark: '' }],
  ['6 марта (завтра)', { date: '6 марта', mark: 'Завтра' }],
  ['', { date: '', mark: '' }],
])('the day "%s" is split', (day, parts) => {
  expect(splitDay(day)).toEqual(parts);
});

test.each([
  ['5 March', '7 March', '5-7 March'],
  ['30 March', '2 April', '30 March-2 April'],
  [undefined, '2 April', '2 April'],
])('a parcel expected from %s to %s comes in %s', (date_from, date_to, text) => {
  expect(describeDays({ date_from, date_to })).toBe(text);
});
