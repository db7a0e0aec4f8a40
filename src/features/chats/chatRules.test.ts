import type { ChatMessage } from '@/store/chats/chatRecords';
import { TYPES } from '@/store/chats/chatTypes';
import { SERVER_STATUS, STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord, OrderStatus } from '@/store/ordersNew/orderTypes';

import { canBegin, canCallAbout, describeUnread, isQuestionComplete, mayHaveEarlier } from './chatRules';

test.each([
  ['with its last message', TYPES.CLIENT, false, 1, 0, true],
  ['with nothing', TYPES.CLIENT, false, 0, 0, false],
  ['with a few unread', TYPES.CLIENT, false, 1, 4, true],
  ['with many unread', TYPES.CLIENT, false, 1, 5, false],
  ['once the user is in it', TYPES.CLIENT, true, 0, 5, true],
  ['with the last message of the support', TYPES.SUPPORT, false, 1, 0, false],
  ['with two messages of the support', TYPES.SUPPORT, false, 2, 0, true],
])('a chat is shown %s', (_name, type, isOnline, count, unread, isShown) => {
  const messages = Array.from({ length: count }, () => ({}) as ChatMessage);
  expect(canBegin({ type, isOnline, messages, new_messages_count: unread })).toBe(isShown);
});

test('a full page of messages may have others before it', () =>
  expect([19, 20, 21].map((count) => mayHaveEarlier(count, 20))).toEqual([false, true, true]));

test.each<[string, number, OrderStatus, boolean]>([
  ['accepted', SERVER_STATUS.ACCEPTED, STATUS.ACCEPTED, true],
  ['on its way', SERVER_STATUS.IN_DELIVERY, STATUS.DELIVERY_COURIER, true],
  ['done', SERVER_STATUS.DONE, STATUS.COMPLETED, false],
  ['refused', SERVER_STATUS.NEW, STATUS.REFUSED, false],
  ['passed on', SERVER_STATUS.NEW, STATUS.MISSED_TRANSFER, false],
])('the customer can be called about an order that is %s', (_name, status, inAppStatus, canCall) => {
  expect(canCallAbout({ id: 5, status, inAppStatus } as OrderRecord)).toBe(canCall);
  expect(canCallAbout(undefined)).toBe(false);
});

test('a question to the support has ten letters at least', () =>
  expect(['Where is m', ' Where is '].map(isQuestionComplete)).toEqual([true, false]));

test.each([
  [0, undefined],
  [1, '1'],
  [99, '99'],
  [100, '99+'],
])('the badge of %i unread messages says %s', (count, text) => expect(describeUnread(count, 99)).toBe(text));
