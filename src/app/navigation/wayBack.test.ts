import { createWayBack } from './wayBack';

const stack = (...keys: string[]) => ({ routes: keys.map((key) => ({ name: key, key })) });
/** Orders and chats with their screens; the named tab is shown. */
const at = (tab: 'Orders' | 'Chats', orders: string[], chats: string[]) => ({
  routes: [
    {
      name: 'Main',
      state: {
        index: tab === 'Orders' ? 0 : 1,
        routes: [
          { name: 'Orders', state: stack(...orders) },
          { name: 'Chats', state: stack(...chats) },
        ],
      },
    },
  ],
});
const ORDER = ['list', 'order'];

test('back from a linked chat leads to the order, from any other chat to the chats', () => {
  const way = createWayBack();
  way.take(at('Orders', ORDER, ['chats']));
  way.followLink();
  expect(way.take(at('Chats', ORDER, ['chats', 'chat']))).toBeUndefined();
  expect(way.take(at('Chats', ORDER, ['chats', 'chat', 'help']))).toBeUndefined();
  expect(way.take(at('Chats', ORDER, ['chats', 'chat']))).toBeUndefined();
  expect(way.take(at('Chats', ORDER, ['chats']))).toBe('Orders');

  way.take(at('Chats', ORDER, ['chats', 'other']));
  expect(way.take(at('Chats', ORDER, ['chats']))).toBeUndefined();
});

test('a notice that opens another order in the place of a linked one shows it, and back leads on as before', () => {
  const way = createWayBack();
  way.take(at('Chats', ['list'], ['chats', 'chat']));
  way.followLink();
  way.take(at('Orders', ['list', 'order'], ['chats', 'chat']));
  way.followLink();
  expect(way.take(at('Orders', ['list', 'other'], ['chats', 'chat']))).toBeUndefined();
  expect(way.take(at('Orders', ['list'], ['chats', 'chat']))).toBe('Chats');
});
