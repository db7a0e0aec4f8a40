import type { AppAction } from '@/core/store/types';
import { ordersPage } from '@/store/ordersNew/orderRequests';
import { staff } from '@/store/staff/reducer';
import { savedMember, staffList } from '@/store/staff/staffRequests';
import { answerTo } from '@/test/answerTo';

const take = (...actions: AppAction[]) => actions.reduce(staff, staff(undefined, { type: '' })).items;

const LEO = { id: 103, name: ' Leo ', phone: '34600', role: '6', photo: '//x.example/leo.jpg' };
const listed = answerTo(staffList, {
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
    answerTo(ordersPage, { items: [], actual: [{ courier: LEO }, { courier: LEO, florist: null }] }),
  );
  expect(Object.keys(items)).toEqual(['103', '105']);
  expect(items[103]).toMatchObject({ name: 'Leo', orders_count: { current_day_first_half: 2 } });
  expect(items[103]).not.toHaveProperty('outsource');
});

test('a courier from outside goes by the digits of the phone', () => {
  const taxi = { id: '', name: 'Taxi', phone: '+7 (900) 123-45-67' };
  const items = take(answerTo(ordersPage, { items: [], actual: [{ courier: taxi, florist: { id: 0 } }] }));
  expect(Object.values(items)).toMatchObject([{ id: 79001234567, name: 'Taxi', outsource: true }]);
});

test('answers without people change nothing', () => {
  const before = take(listed);
  const empty = [
    answerTo(staffList, null),
    answerTo(savedMember, {}),
    answerTo(ordersPage, { items: [], actual: null }),
  ];
  expect(take(listed, ...empty)).toEqual(before);
});
