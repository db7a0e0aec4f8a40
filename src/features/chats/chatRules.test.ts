import type { ChatItem, ChatMessage } from '@/store/chats/chatRecords';
import { TYPES } from '@/store/chats/chatTypes';
import { SERVER_STATUS, STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord, OrderStatus } from '@/store/ordersNew/orderTypes';

import { canBegin, describeUnread, findChatAction, isQuestionComplete, mayHaveEarlier } from './chatRules';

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

const order = (status: number, inAppStatus: OrderStatus) => ({ id: 5, status, inAppStatus }) as OrderRecord;
const UNDER_WAY = order(SERVER_STATUS.IN_DELIVERY, STATUS.DELIVERY_COURIER);
const DONE = order(SERVER_STATUS.DONE, STATUS.COMPLETED);

test.each<[string, ReturnType<typeof findChatAction>, OrderRecord | undefined, Partial<ChatItem>]>([
  ['about an order that is accepted', 'call', order(SERVER_STATUS.ACCEPTED, STATUS.ACCEPTED), {}],
  ['about an order on its way', 'call', UNDER_WAY, {}],
  ['about an order that is done', 'archive', DONE, {}],
  ['about a refused order', 'archive', order(SERVER_STATUS.NEW, STATUS.REFUSED), {}],
  ['about an order that was passed on', 'archive', order(SERVER_STATUS.NEW, STATUS.MISSED_TRANSFER), {}],
  ['about nothing', 'archive', undefined, {}],
  ['that the marketplace keeps', undefined, DONE, { is_can_archive: false }],
  ['that was put away', 'restore', DONE, { isArchive: true, is_can_archive: false }],
  ['about a contested order', 'help', UNDER_WAY, { type: TYPES.DISPUTE }],
])('a chat %s offers to %s', (_name, action, about, chat) => {
  const held = { type: TYPES.CLIENT, isArchive: false, is_can_archive: true, ...chat };
  expect(findChatAction(held, about, false)).toBe(action);
  // As long as its order is on its way it isn't known whether it is over.
  if (action === 'archive') expect(findChatAction(held, undefined, true)).toBeUndefined();
});

test('a question to the support has ten letters at least', () =>
  expect(['Where is m', ' Where is '].map(isQuestionComplete)).toEqual([true, false]));

test.each([
  [0, undefined],
  [1, '1'],
  [99, '99'],
  [100, '99+'],
])('the badge of %i unread messages says %s', (count, text) => expect(describeUnread(count, 99)).toBe(text));
