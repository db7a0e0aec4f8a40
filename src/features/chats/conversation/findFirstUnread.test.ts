import { findFirstUnread } from './findFirstUnread';

const messages = ['manager', 'client', 'shop', 'client', 'client'].map((sender_type, index) => ({
  message_id: 9 - index,
  sender_type,
}));

test.each([
  [0, undefined],
  [1, 8],
  [2, 6],
  [3, 5],
  [4, undefined],
])('of %i unread messages the first is %s', (unread, id) =>
  expect(findFirstUnread(messages, unread)).toBe(id),
);
