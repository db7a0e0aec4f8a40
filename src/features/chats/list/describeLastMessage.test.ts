import type { ChatMessage } from '@/store/chats/chatRecords';

import { describeSender } from './describeLastMessage';

test.each<[string, object | undefined, string]>([
  ['a customer', { name: 'Vera' }, 'Vera'],
  ['the marketplace', { name: 'Ann', isFB: true, type: 'admin' }, 'Support'],
  ['a colleague of the marketplace', { name: 'Ann', isFB: true, type: 'manager' }, 'Ann'],
  ['an admin of somebody else', { name: 'Leo', type: 'admin' }, 'Leo'],
  ['a ticket', { name: 'Ann', type: 'ticket' }, ''],
  ['nobody', undefined, ''],
])('the sender of a message: %s', (_who, user, expected) =>
  expect(describeSender({ user } as unknown as ChatMessage)).toBe(expected),
);
