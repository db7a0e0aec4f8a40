import { holdsField } from './holdsField';

test.each([
  ['production_time', { val: '', measure: 1 }, { val: '', measure: 2 }, true],
  ['production_time', { val: '3', measure: 2 }, { val: '', measure: 2 }, false],
  ['production_time', { val: '3', measure: 1 }, { val: '3', measure: 2 }, false],
  ['filling', ['Cherry'], ['Cherry', ''], true],
  ['filling', ['Cherry', 'Lemon'], ['Cherry', ''], false],
])('what is empty in a form never goes out: %s held as %j, wanted as %j', (name, held, wanted, isSaved) => {
  expect(holdsField({ [name]: held }, { [name]: wanted }, name, {})).toBe(isSaved);
});
