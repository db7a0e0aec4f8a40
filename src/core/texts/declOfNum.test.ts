import { declOfNum } from '@/core/texts/declOfNum';

test.each([
  ['one', [1, 21, 101, -1, -21]],
  ['few', [2, 4, 22, 24, 102, 104, -3]],
  ['many', [0, 5, 11, 12, 14, 20, 25, 30, 111, 112, -11]],
])('%s', (form, counts) => {
  expect(counts.map((count) => declOfNum(count, ['one', 'few', 'many']))).toEqual(counts.map(() => form));
});
