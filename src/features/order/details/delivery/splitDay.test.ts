import { splitDay } from './splitDay';

test.each([
  ['5 March (today)', { date: '5 March', mark: 'Today' }],
  ['5 March', { date: '5 March', mark: '' }],
  ['6 марта (завтра)', { date: '6 марта', mark: 'Завтра' }],
  ['', { date: '', mark: '' }],
])('the day "%s" is split', (day, parts) => {
  expect(splitDay(day)).toEqual(parts);
});
