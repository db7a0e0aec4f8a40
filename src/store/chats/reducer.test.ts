import {
  CHATS_APIS_CENT_EVENT_CHAT_DISPUTE_UPDATE,
  CHATS_APIS_CENT_EVENT_CHAT_REMOVED,
  CHATS_APIS_CENT_EVENT_NEW_MESSAGE,
  CHATS_APIS_CHAT_ARCHIVE,
  CHATS_APIS_FETCH_CHAT,
  CHATS_APIS_FETCH_CHATS_LIST,
  CHATS_APIS_FETCH_CHAT_ARCHIVED_MESSAGES,
  CHATS_APIS_FETCH_UNREAD_COUNTS,
  CHATS_APIS_SET_CHAT_ONLINE_STATUS,
  CHATS_APIS_CHANGE_TAB,
  SHOP_FETCH,
} from '@/core/store/actionTypes';
import { part } from '@/core/answers/readers';
import { fulfilled, pending, rejected } from '@/core/store/reducerToolkit';
import type { AppAction } from '@/core/store/types';
import {
  disputeRecord,
  extractChat_APIS,
  extractMessage_APIS,
  serverChat,
  type ServerChat,
  type ServerMessage,
} from '@/store/chats/chatRecords';
import { chatKey, chatRecord, chatsPage } from '@/store/chats/chatRequests';
import { chats } from '@/store/chats/reducer';
import {
  getArchiveChatExtractingErrorMsg,
  getChatArchiveInfo_APIS,
  getChatDispute_APIS,
  getChatItemFirstMessage_APIS,
  getChatItemLastMessage_APIS,
  getChatItem_APIS,
  getChatsSortedLength_APIS,
  getChatsSorted_APIS,
  getChatsUnreadCount_APIS,
  getChatWholeMessages_APIS,
  hasChatsUnread_APIS,
  isChatsListBehind,
} from '@/store/chats/selectors';
import type { RootState } from '@/store/types';
import { answerTo } from '@/test/answerTo';
import { measureNews } from '@/test/measureNews';

const START = { type: 'start' };
const play = (...actions: AppAction[]) =>
  ({ chats: actions.reduce(chats, chats(undefined, START)) }) as unknown as RootState;

const answer = (type: string, result: unknown, meta?: object): AppAction => ({
  type: fulfilled(type),
  payload: { data: { status: 1, result }, config: {} },
  ...(meta && { meta: meta as AppAction['meta'] }),
});

const message = (id: number, more: Partial<ServerMessage> = {}): ServerMessage => ({
  message_id: id,
  type: 'text',
  text: `message ${id}`,
  date: -id,
  ...more,
});

const list = (chatList: object[], more: object = {}): AppAction[] => {
  const meta = { type: 'all', page: 1, limit: 15, ...more };
  return [
    { type: pending(CHATS_APIS_FETCH_CHATS_LIST), meta },
    answer(CHATS_APIS_FETCH_CHATS_LIST, { chats: chatList }, meta),
  ];
};

const client = (id: number, more: object = {}) => ({ id, type: 'shop_client', ...more });
const ids = (state: RootState) => getChatsSorted_APIS(state).map(({ id }) => id);

const say = (chatID: number | string, said: ServerMessage) => ({
  type: CHATS_APIS_CENT_EVENT_NEW_MESSAGE,
  payload: { chat_id: chatID, message: said },
});

test('a list from before a chat was opened, or went to the archive, says nothing of it', () => {
  const at = (asked: number, answered: number, action: AppAction) => ({
    ...action,
    turn: { asked, answered },
  });
  const unread = [1, 2, 3].map((id) => client(id, { new_messages_count: 4 }));
  const askForList = (asked: number, answered: number) =>
    at(asked, answered, answerTo(chatsPage, { chats: unread }, { type: 'all', page: 1, limit: 15 }));
  const opening = answerTo(chatRecord, client(1, { new_messages_count: 0 }), { chatId: 1, isOnline: false });
  const archived = {
    type: CHATS_APIS_CENT_EVENT_CHAT_REMOVED,
    payload: { chatID: 2 },
    news: { of: 'chat', ids: () => [chatKey(2, false)], isGone: true },
  };
  const actions = [askForList(1, 2), at(4, 5, opening), at(6, 6, archived), askForList(3, 7)];
  const state = play(...actions.map(measureNews()));
  expect(ids(state)).toEqual([1, 3]);
  expect(getChatItem_APIS(state, 1)?.new_messages_count).toBe(0);
  expect(getChatItem_APIS(state, 3)?.new_messages_count).toBe(4);
});

describe('records', () => {
  test.each<[Omit<ServerChat, 'id'>, object]>([
    [
      { type: 'orders', client: { name: 'Emma' } },
      { type: 'client', title: 'Emma' },
    ],
    [
      { type: 'shop_client', client: { name: '' } },
      { type: 'client', title: 'Customer' },
    ],
    [{ type: 'shop_client_archive' }, { type: 'shop_client_archive', title: 'Customer' }],
    [{ type: 'shop_bots' }, { type: 'shop_bots', title: 'Notifications' }],
    [{ type: 'news' }, { type: 'news', title: '' }],
    [{ type: 'client', last_message: { message_id: 1, type: 'text' } }, { messages: [] }],
    [{ type: 'client', last_message: message(5) }, { messages: [{ message_id: 5 }] }],
  ])('a chat %j', (chat, record) => {
    expect(extractChat_APIS({ id: 1, ...chat }, false)).toMatchObject(record);
  });

  test('a chat that is written loosely reads the same as one in order', () => {
    const user = { id: '7', type: 'client', name: null, photo: null, isFB: '0' };
    const written = {
      id: '11',
      type: 'shop_client',
      client: [],
      orders: { 1: '50412' },
      messages: { 1: { message_id: '5', type: 'text', text: 4242, date: '-60', user }, 2: { text: 'Lost' } },
      dispute: null,
      is_can_archive: '0',
      new_messages_count: '2',
    };
    expect(serverChat(written)).toEqual({
      id: 11,
      type: 'shop_client',
      client: {},
      orders: [50412],
      messages: [
        {
          message_id: 5,
          type: 'text',
          text: '4242',
          date: -60,
          user: { id: 7, type: 'client', isFB: false },
        },
      ],
      is_can_archive: false,
      new_messages_count: 2,
    });
  });

  test('a message keeps the sign of its stamp but not of its time', () => {
    const record = extractMessage_APIS(message(1000));
    expect(record).toMatchObject({ timestamp: -1000, createdAt: new Date(1_000_000) });
    expect(record.date.unix()).toBe(1000);
  });

  test('a dispute without reasons and photos', () => {
    const record = extractMessage_APIS(
      message(1, { type: 'dispute', text: undefined, dispute_text: 'Answer soon' }),
    );
    expect(record).toMatchObject({ reason: null, autoMsg: 'Answer soon' });
    expect(record).not.toHaveProperty('gallery');
  });
});

describe('lists', () => {
  const BOT = { id: 2, type: 'shop_bots', timestamp: -1 };

  test('the bot comes first, then the newest; a chat without messages counts by its own time', () => {
    const state = play(
      ...list([
        client(11, { timestamp: -50 }),
        client(12, { last_message: message(90) }),
        client(13, { timestamp: -70 }),
        BOT,
      ]),
    );
    expect(ids(state)).toEqual([2, 12, 13, 11]);
  });

  test('a first page replaces the chats but for the bot, a further one adds to them', () => {
    const first = list([BOT, client(11)]);
    const meta = { chatBotID: '2' };
    expect(ids(play(...first, ...list([client(12)], { page: 2 })))).toEqual([2, 11, 12]);
    expect(ids(play(...first, ...list([client(12)], meta)))).toEqual([2, 12]);
  });

  test('a further page says nothing of what was written since the first one came', () => {
    const page = (number: number, all: number) =>
      answer(CHATS_APIS_FETCH_CHATS_LIST, { chats: [], counters: { all } }, { type: 'all', page: number });
    expect(isChatsListBehind(play(page(1, 5), page(2, 6)))).toBe(true);
    expect(isChatsListBehind(play(page(1, 5), page(2, 6), page(1, 6)))).toBe(false);
  });

  test('the archive shows and counts no bot', () => {
    const state = play(...list([BOT, client(11)], { type: 'archive' }), {
      type: CHATS_APIS_CHANGE_TAB,
      payload: { tab: 3 },
    });
    expect(ids(state)).toEqual([11]);
    expect(getChatsSortedLength_APIS(state)).toBe(1);
  });

  test('a page takes nothing from the chat that the user is in, and an older one no newer message', () => {
    const open = answer(CHATS_APIS_FETCH_CHAT, client(11, { messages: [message(2), message(1)] }), {
      isOnline: true,
    });
    const held = list([client(13, { last_message: message(3), new_messages_count: 1 })]);
    const state = play(
      ...held,
      open,
      say(13, message(4, { sender_type: 'client' })),
      ...list([client(11, { last_message: message(2) }), client(13, { last_message: message(3) })]),
      ...list([client(12)]),
    );
    expect(getChatItem_APIS(state, 11)).toMatchObject({ isOnline: true, messages: [{}, {}] });
    expect(getChatItem_APIS(state, 13)).toBeUndefined();
    const before = play(...held, say(13, message(4, { sender_type: 'client' })), ...held);
    expect(getChatItem_APIS(before, 13)).toMatchObject({ new_messages_count: 2 });
    expect(getChatItemLastMessage_APIS(before, 13)?.message_id).toBe(4);
  });

  test('the sorted list stays the same object while nothing in it changes', () => {
    const state = play(...list([client(11)]));
    const later = { ...state, chats: chats(state.chats, { type: pending(CHATS_APIS_CHAT_ARCHIVE) }) };
    expect(getChatsSorted_APIS(later)).toBe(getChatsSorted_APIS(state));
  });
});

describe('messages', () => {
  const held = list([client(11, { last_message: message(1), new_messages_count: 1 })]);
  const online = answer(CHATS_APIS_FETCH_CHAT, client(11, { messages: [message(1)] }), { isOnline: true });

  test.each<[string, AppAction[], ServerMessage, number]>([
    ['from the customer', held, message(2, { sender_type: 'client' }), 2],
    ['from the shop', held, message(2, { sender_type: 'shop' }), 1],
    ['from a manager', held, message(2, { sender_type: 'manager' }), 1],
    ['in the open chat', [online], message(2, { sender_type: 'client' }), 0],
  ])('a message %s', (_, before, said, unread) => {
    const state = play(...before, say('11', said));
    expect(getChatItemLastMessage_APIS(state, 11)?.message_id).toBe(2);
    expect(getChatItemFirstMessage_APIS(state, 11)?.message_id).toBe(1);
    expect(getChatItem_APIS(state, 11)?.new_messages_count).toBe(unread);
  });

  test('a message that is held already, or whose chat is not held, changes nothing', () => {
    const before = play(...held);
    const after = play(...held, say(11, message(1, { sender_type: 'client' })), say(99, message(2)));
    expect(getChatItem_APIS(after, 11)).toEqual(getChatItem_APIS(before, 11));
    expect(getChatItem_APIS(after, 99)).toBeUndefined();
  });

  test('a chat that was left stays held, and a late answer does not open it again', () => {
    const leave = { type: pending(CHATS_APIS_SET_CHAT_ONLINE_STATUS), meta: { status: false, chatId: 11 } };
    const ask = { type: pending(CHATS_APIS_FETCH_CHAT), meta: { chatId: 11, isOnline: true } };
    const record = client(11, { messages: [message(2), message(1)], new_messages_count: 2 });
    const open = answer(CHATS_APIS_FETCH_CHAT, record, ask.meta);
    const closed = {
      isOnline: false,
      messages: [{ message_id: 2 }, { message_id: 1 }],
      new_messages_count: 0,
    };
    expect(getChatItem_APIS(play(ask, open, leave), 11)).toMatchObject(closed);
    expect(getChatItem_APIS(play(ask, leave, open), 11)).toMatchObject(closed);
    expect(getChatItem_APIS(play(ask, leave, ask, open), 11)).toMatchObject({ isOnline: true });
  });

  test('an opened chat joins on to what is held of it, but not over a gap', () => {
    const open = (...numbers: number[]) =>
      answer(CHATS_APIS_FETCH_CHAT, client(11, { messages: numbers.map((number) => message(number)) }), {
        isOnline: true,
      });
    const numbers = (state: RootState) => getChatItem_APIS(state, 11)?.messages.map((one) => one.message_id);
    const first = open(3, 2, 1);
    expect(numbers(play(first, open(5, 4, 3)))).toEqual([5, 4, 3, 2, 1]);
    expect(numbers(play(first, say(11, message(4)), open(3, 2)))).toEqual([4, 3, 2, 1]);
    expect(numbers(play(first, open(9, 8)))).toEqual([9, 8]);
  });

  test.each([
    ['client', { all: 5, client: 4, dispute: 1 }, { all: 2, client: 1, dispute: 1 }],
    ['dispute', { all: 5, client: 4, dispute: 1 }, { all: 2, client: 4, dispute: 1 }],
    ['client', { all: 3, client: 3, dispute: 0 }, { all: 0, client: 0, dispute: 0 }],
    ['shops', { all: 2, client: 0, dispute: 0 }, { all: 2, client: 0, dispute: 0 }],
    ['shop_bots', { all: 5, client: 0, dispute: 0 }, { all: 5, client: 0, dispute: 0 }],
  ])('reading 3 messages of a chat of type %s', (type, before, after) => {
    const read = answer(CHATS_APIS_FETCH_CHAT, { id: 11, type, new_messages_count: 3 }, { isOnline: true });
    const state = play(answer(CHATS_APIS_FETCH_UNREAD_COUNTS, before), read);
    expect(getChatsUnreadCount_APIS(state)).toMatchObject(after);
    expect(hasChatsUnread_APIS(state)).toBe(after.all > 0);
  });

  test('a dispute update keeps the fields that it does not name', () => {
    const state = play(...list([client(31, { dispute: { closed: '0', deliver: '0' } })]), {
      type: CHATS_APIS_CENT_EVENT_CHAT_DISPUTE_UPDATE,
      payload: { chatID: '31', dispute: part(disputeRecord)({ deliver: '1' }) },
    });
    expect(getChatDispute_APIS(state, 31)).toEqual({ closed: '0', deliver: '1' });
  });
});

describe('earlier messages', () => {
  const page = (chatId: string, number: number, count: number, first = number * 100): AppAction[] => {
    const meta = { chatId, page: number };
    const messages = Array.from({ length: count }, (_, index) => message(index + first));
    return [
      { type: pending(CHATS_APIS_FETCH_CHAT_ARCHIVED_MESSAGES), meta },
      answer(CHATS_APIS_FETCH_CHAT_ARCHIVED_MESSAGES, { messages }, meta),
    ];
  };

  test('belong to their chat alone', () => {
    const state = play(...page('11', 1, 20), ...page('11', 2, 5));
    expect(getChatArchiveInfo_APIS(state, 11)).toMatchObject({ isFull: true, perPage: 20 });
    expect(getChatWholeMessages_APIS(state, 11)).toHaveLength(25);
    expect(getChatArchiveInfo_APIS(state, 12)).toMatchObject({ isFull: false, items: [] });
    expect(getChatWholeMessages_APIS(state, 12)).toHaveLength(0);
  });

  test('come too late for a chat that has been left, and never twice', () => {
    const [ask, late] = page('11', 1, 20);
    const leave = { type: pending(CHATS_APIS_SET_CHAT_ONLINE_STATUS), meta: { status: false, chatId: 11 } };
    expect(getChatArchiveInfo_APIS(play(ask, leave, late)).items).toHaveLength(0);
    expect(getChatArchiveInfo_APIS(play(ask, ...page('12', 1, 3), late)).items).toHaveLength(3);
    expect(getChatArchiveInfo_APIS(play(ask, late, late)).items).toHaveLength(20);
    const pushedOn = page('11', 2, 20, 117);
    expect(getChatArchiveInfo_APIS(play(ask, late, ...pushedOn)).items).toHaveLength(37);
  });

  test('come in pages as long as the shop says', () => {
    const shop = answer(SHOP_FETCH, { misc: { chat: { chat_message_pagination: 30 } } });
    expect(getChatArchiveInfo_APIS(play(shop, ...page('11', 1, 25))).isFull).toBe(true);
  });
});

test.each([
  ['a text', { errors: [{ fields: 'Finish the order first' }] }, 'Finish the order first'],
  [
    'a record',
    { errors: [{ fields: { chat_id: 'Finish the order', order: ['Too new', 'Unpaid'] } }] },
    'Finish the order\nToo new\nUnpaid',
  ],
  ['no fields', { errors: [{ msg: 'No' }] }, 'Unhandled error'],
  ['no answer', undefined, 'Unhandled error'],
])('a refused archiving with %s', (_, data, text) => {
  const state = play({ type: rejected(CHATS_APIS_CHAT_ARCHIVE), payload: { data } });
  expect(getArchiveChatExtractingErrorMsg(state)).toBe(text);
});
