import { ORDERS_FETCH_ALL, STAFF_FETCH, STAFF_SAVE } from '@/core/store/actionTypes';
import { fulfilled } from '@/core/store/reducerToolkit';
import type { AppAction } from '@/core/store/types';
import { staff } from '@/store/staff/reducer';

const answer = (type: string, result: unknown): AppAction => ({
  type: fulfilled(type),
  payload: { data: { status: 1, result } },
});

const take = (...actions: AppAction[]) => actions.reduce(staff, staff(undefined, { type: '' })).items;

const LEO = { id: 103, name: ' Leo ', phone: '34600', role: '6', photo: '//x.example/leo.jpg' };
const listed = answer(STAFF_FETCH, {
  staff: [
    { ...LEO, orders_count: { current_day_first_half: 2 } },
    { id: 105, name: '   ', phone: '7', role: 7 },
  ],
});

test('people get regular names, roles and photos', () => {
  expect(take(listed)).toMatchObject({
    103: { name: 'Leo', role: 6, photo: 'https://x.example/leo.jpg' },
    105: { name: '7' },
  });
});

test('a courier with two orders is one person, and keeps what the staff list said', () => {
  const items = take(
    listed,
    answer(ORDERS_FETCH_ALL, { actual: [{ courier: LEO }, { courier: LEO, florist: null }] }),
  );
  expect(Object.keys(items)).toEqual(['103', '105']);
  expect(items[103]).toMatchObject({ name: 'Leo', orders_count: { current_day_first_half: 2 } });
  expect(items[103]).not.toHaveProperty('outsource');
});

test('a courier from outside goes by the digits of the phone', () => {
  const taxi = { id: '', name: 'Taxi', phone: '+7 (900) 123-45-67' };
  const items = take(answer(ORDERS_FETCH_ALL, { actual: [{ courier: taxi, florist: { id: 0 } }] }));
  expect(Object.values(items)).toMatchObject([{ id: 79001234567, name: 'Taxi', outsource: true }]);
});

test('answers without people change nothing', () => {
  const before = take(listed);
  const empty = [
    answer(STAFF_FETCH, null),
    answer(STAFF_SAVE, {}),
    answer(ORDERS_FETCH_ALL, { actual: null }),
  ];
  expect(take(listed, ...empty)).toEqual(before);
});
