import { isCategoryName } from './isCategoryName';

test('the shortest name of a category has three letters', () =>
  expect(['May', ' Ma '].map(isCategoryName)).toEqual([true, false]));
