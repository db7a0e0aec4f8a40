import { describeParcelDays } from './describeParcelDays';

test.each([
  ['5 March', '7 March', '5-7 March'],
  ['30 March', '2 April', '30 March-2 April'],
  [undefined, '2 April', '2 April'],
])('a parcel expected from %s to %s comes in %s', (date_from, date_to, text) => {
  expect(describeParcelDays({ date_from, date_to })).toBe(text);
});
