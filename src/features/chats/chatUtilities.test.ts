import { dayjs } from '@/core/time/dayjs';

import {
  extractData,
  extractMessage,
  extractMessages,
  formatTimestampToHuman,
  getDefaultPhotoBySenderType,
  getTypeByID,
  isChatIDArchived,
  isChatMainByID,
} from './chatUtilities';

test.each([
  ['orders/5', 'orders', true, false],
  ['shops/5', 'shops', true, false],
  ['shop_bots/5', 'shop_bots', false, false],
  ['dispute/5', 'dispute', true, false],
  ['shop_client_archive/5', 'client', true, true],
  ['5/shop_client_archive', false, false, true],
  ['order/5', false, false, false],
  ['', false, false, false],
])('the chat %j', (id, type, isMain, isArchived) => {
  expect([getTypeByID(id), isChatMainByID(id), isChatIDArchived(id)]).toEqual([type, isMain, isArchived]);
});

test('a time is as short as it can be', () => {
  jest.useFakeTimers({ now: new Date(2026, 0, 2, 12) });
  const label = (...date: [number, number, number, number, number]) =>
    formatTimestampToHuman(dayjs(new Date(...date)));
  expect(label(2026, 0, 2, 0, 5)).toBe('00:05');
  expect(label(2026, 0, 1, 23, 59)).toBe('Yesterday');
  expect(label(2025, 11, 31, 23, 59)).toBe('31.12');
  expect(formatTimestampToHuman(1 as never)).toBe('');
  jest.useRealTimers();
});

test.each([
  ['orders/5', { name: '50412', meta: { client: { name: 'Emma' } } }, { title: 'Emma', orderID: '50412' }],
  ['shop_client/5', { is_archived: 1 }, { title: 'Customer', isArchive: true }],
  ['shops/5', {}, { title: 'Quenvar Support Team' }],
])('what stands over the chat %j', (id, data, header) => {
  expect(extractData(id, data)).toEqual({ id, type: getTypeByID(id), ...header });
});

test('messages come in the form of the conversation, the newest first', () => {
  const picture = { type: 'image', text: '//pictures/1.jpg', timestamp: '-180' } as const;
  const text = { type: 'text', text: 'Hello', timestamp: -120, senderType: 'client', senderId: 7 } as const;
  expect(extractMessages({ a: text, b: picture }, 'shop.example')).toMatchObject([
    { _id: 'b', text: '', image: 'https://pictures/1.jpg' },
    {
      _id: 'a',
      text: 'Hello',
      image: '',
      createdAt: new Date(120_000),
      user: { _id: 'client-7', avatar: 'https://shop.example/img/client/?id=7' },
    },
  ]);
  expect(extractMessage('b', picture).user._id).not.toBe(extractMessage('b', picture).user._id);
});

test('one has one’s own photo', () => {
  expect(getDefaultPhotoBySenderType('manager', 5, 'x', '5', 'own.jpg')).toBe('own.jpg');
  expect(getDefaultPhotoBySenderType('manager', 5, 'x', '5')).toBe('https://x/img/manager/?id=5');
  expect(getDefaultPhotoBySenderType('client')).toBeUndefined();
});
