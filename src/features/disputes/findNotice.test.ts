import { findNotice } from './findNotice';

test.each([
  ['a new bouquet', { outcomeInt: '1' }, 'DISPUTE_REPLACE'],
  ['something on top', { outcomeInt: '7' }, 'DISPUTE_COMPL'],
  ['money back', { outcomeInt: '2' }, 'DISPUTE_ACCEPT_CASH'],
  ['money back, in cash', { outcomeInt: '2', cash: '1' }, undefined],
  ['something else', { outcomeInt: '10' }, undefined],
])('after agreeing to %s', (_name, dispute, notice) => {
  expect(findNotice(dispute)).toBe(notice);
});
