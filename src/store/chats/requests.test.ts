import { WebSocket } from 'ws';

import { NavigationService } from '@/core/navigation/NavigationService';
import { STATUS } from '@/core/request/netStatus';
import { realtimeClient } from '@/core/request/realtimeClient';
import { timers } from '@/core/time/timers';
import * as sessionActions from '@/store/auth/sessionActions';
import {
  awaitNews,
  CHATS_APIS_chatArchive,
  CHATS_APIS_chatExtract,
  CHATS_APIS_fetchChat,
  CHATS_APIS_fetchChatArchivedMessages,
  CHATS_APIS_sendImage,
  CHATS_APIS_sendMessage,
  CHATS_APIS_setChatOnlineStatus,
  fetchChatReport,
  sendTypingStatus,
} from '@/store/chats/chatActions';
import { initChatsClient, resetChats } from '@/store/chats/chatsClientActions';
import {
  CHATS_APIS_changeTab,
  CHATS_APIS_fetchChatsList,
  CHATS_APIS_fetchUnreadCounts,
  onSearchInput,
} from '@/store/chats/chatsListActions';
import {
  getArchiveChatExtractingErrorMsg,
  getChatArchiveInfo_APIS,
  getChatBotID,
  getChatHelpID,
  getChatItemLastMessage_APIS,
  getChatItem_APIS,
  getChatsSortedLength_APIS,
  getChatsSorted_APIS,
  getChatsUnreadCount_APIS,
  getChatWholeMessages_APIS,
  getTicketData,
  hasChatsUnread_APIS,
  isChatsListFull_APIS,
} from '@/store/chats/selectors';
import { createTicket, rateTicket, reopenTicket } from '@/store/chats/ticketActions';
import type { AppStore } from '@/store/createAppStore';
import { fetchAllToChat, fetchOneToChat, onSearchInChat, sendRating } from '@/store/faq/faqActions';
import { getFaqItemsList, getFaqSingleItem } from '@/store/faq/selectors';
import { getNetStatus } from '@/store/net/selectors';
import * as settingActions from '@/store/setting/settingActions';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';
import { until } from '@/test/until';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const EMMA = 11;
const CAFE = 12;
const FINISHED = 15;

let store: AppStore;

beforeAll(async () => {
  Object.assign(globalThis, { WebSocket });
  await marketplace.start();
});
afterAll(marketplace.stop);

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  await marketplace.control({ reset: true });
  store = await openShop();
  await store.dispatch(settingActions.fetchInfo());
});
afterEach(() => {
  store.dispatch(resetChats());
});

const read = <T>(select: (state: ReturnType<AppStore['getState']>) => T): T => select(store.getState());

async function connect() {
  const last = realtimeClient.client;
  store.dispatch(initChatsClient());
  await until(() => realtimeClient.client !== last && realtimeClient.subStatus === 'subscribed');
}

const newestText = (chatID: number) => read((state) => getChatItemLastMessage_APIS(state, chatID))?.text;

const publishMessage = (text: string) =>
  marketplace.control({
    publish: {
      event: 'message-create',
      payload: {
        chat_id: EMMA,
        message: { message_id: text, type: 'text', text, date: -1, sender_type: 'client' },
      },
    },
  });

// Each line: what is dispatched, and the request as it has to arrive.
test.each<[string, () => unknown, object]>([
  [
    'chat/createMessage/',
    () => CHATS_APIS_sendMessage(EMMA, 'a&b=c #1'),
    { body: { chatId: '11', text: 'a&b=c #1' } },
  ],
  ['chat/typing/', () => sendTypingStatus(EMMA, 'He'), { body: { chat_id: '11', value: 'He' } }],
  [
    'chat/info/',
    () => CHATS_APIS_fetchChat('a/b&c#d'),
    { method: 'GET', query: { chat_id: 'a/b&c#d', is_preview: 'true', sort: 'desc' } },
  ],
  [
    'chat/setManagerOffline/',
    () => CHATS_APIS_setChatOnlineStatus(EMMA, false),
    { query: { chat_id: '11' }, body: {} },
  ],
  ['chat/archive/', () => CHATS_APIS_chatArchive(FINISHED), { query: { chat_id: '15' }, body: {} }],
  ['chat/unzip/', () => CHATS_APIS_chatExtract(FINISHED), { query: { chat_id: '15' }, body: {} }],
  [
    'shopChat/reportMessage/',
    () => fetchChatReport(EMMA, 2),
    { base: 'main', body: { chat_id: '11', reason_id: '2' } },
  ],
  [
    'ticket/create/',
    () => createTicket(1, 'Where is my courier?'),
    { body: { message: 'Where is my courier?', question_type: '1' } },
  ],
  ['ticket/reopen/', () => reopenTicket(7301), { method: 'PUT', query: { ticketId: '7301' } }],
  [
    'ticket/addRating/',
    () => rateTicket(7301, 5),
    { method: 'PUT', query: { ticketId: '7301', rating: '5' } },
  ],
  ['faq/setUseful/', () => sendRating(101, 1), { base: 'main', body: { value: '1', id: '101' } }],
])('%s arrives as agreed', async (endpoint, create, request) => {
  await (store.dispatch as (action: unknown) => unknown)(create());
  expect(await marketplace.received(endpoint)).toMatchObject({ method: 'POST', base: 'second', ...request });
});

test('the list grows by pages, and a tab or a search starts it again', async () => {
  await store.dispatch(CHATS_APIS_fetchChatsList());
  expect(read(getChatsSortedLength_APIS)).toBe(15);
  expect(read(getChatsSorted_APIS)[0].id).toBe(read(getChatBotID));
  expect(read(isChatsListFull_APIS)).toBe(false);
  expect(read(hasChatsUnread_APIS)).toBe(true);

  await store.dispatch(CHATS_APIS_fetchChatsList());
  expect(await marketplace.received('chat/list/')).toMatchObject({
    query: { type: 'all', page: '2', limit: '15' },
  });
  expect(read(getChatsSortedLength_APIS)).toBeGreaterThan(15);
  expect(read(isChatsListFull_APIS)).toBe(true);

  await marketplace.control({ forgetRequests: true });
  '5-0 4o12'
    .split('')
    .forEach((_, index, letters) => store.dispatch(onSearchInput(letters.slice(0, index + 1).join(''))));
  await until(() => read(getChatsSortedLength_APIS) < 15);
  const searches = (await marketplace.control({})).filter(({ endpoint }) => endpoint === 'chat/list/');
  expect(searches.map(({ query }) => query)).toMatchObject([{ type: 'all', page: '1', query: '50412' }]);
  expect(read(getChatsSorted_APIS).map(({ id }) => id)).toContain(EMMA);

  store.dispatch(onSearchInput(''));
  store.dispatch(CHATS_APIS_changeTab(3));
  await until(() => read(getChatsSortedLength_APIS) > 0);
  expect(await marketplace.received('chat/list/')).toMatchObject({ query: { type: 'archive', page: '1' } });
  expect(read(getChatsSorted_APIS).every(({ isArchive }) => isArchive)).toBe(true);
});

test('a chat that can’t be read doesn’t hide the next page', async () => {
  const chats = Array.from({ length: 15 }, (_, index) => ({
    id: index ? 900 + index : null,
    type: 'client',
  }));
  await marketplace.control({ next: { endpoint: 'chat/list/', result: { chats } } });
  await store.dispatch(CHATS_APIS_fetchChatsList());
  expect(read(getChatsSortedLength_APIS)).toBe(14);
  await store.dispatch(CHATS_APIS_fetchChatsList());
  expect(await marketplace.received('chat/list/')).toMatchObject({ query: { page: '2' } });
});

test('at a start the first page is asked for once more only when something was said meanwhile', async () => {
  const countLists = async () =>
    (await marketplace.control({})).filter(({ endpoint }) => endpoint === 'chat/list/').length;
  await store.dispatch(CHATS_APIS_fetchChatsList());
  await connect();
  await until(() => marketplace.received('chat/newMessagesCount/'));
  // The counts have to arrive, and would lead to another request.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(await countLists()).toBe(1);

  store.dispatch(resetChats());
  await store.dispatch(CHATS_APIS_fetchChatsList());
  await marketplace.control({ say: { chatId: EMMA, text: 'Anybody there?' } });
  await connect();
  await until(() => newestText(EMMA) === 'Anybody there?');
  expect(await countLists()).toBe(3);
});

test('opening a chat reads it, and its history comes page by page without a gap', async () => {
  await store.dispatch(CHATS_APIS_fetchUnreadCounts());
  const before = read(getChatsUnreadCount_APIS);
  await store.dispatch(CHATS_APIS_fetchChat(EMMA, { isPreview: false }));
  expect(read(getChatsUnreadCount_APIS)).toMatchObject({ all: before.all - 2, client: before.client - 2 });
  expect(read((state) => getChatItem_APIS(state, EMMA))).toMatchObject({
    isOnline: true,
    title: 'Emma Larsen',
  });

  await store.dispatch(CHATS_APIS_fetchChat(CAFE, { isPreview: false }));
  while (!read((state) => getChatArchiveInfo_APIS(state, CAFE)).isFull) {
    await store.dispatch(CHATS_APIS_fetchChatArchivedMessages(CAFE));
  }
  const messages = read((state) => getChatWholeMessages_APIS(state, CAFE));
  expect(new Set(messages.map(({ message_id: id }) => id)).size).toBe(messages.length);
  expect(messages).toHaveLength(66);
  expect(await marketplace.received('chat/archiveMessages/')).toMatchObject({
    query: { chat_id: '12', page: '3', limit: '20', sort: 'desc' },
  });
});

test('what the shop writes and photographs comes back over the live channel, with an answer', async () => {
  await connect();
  await store.dispatch(CHATS_APIS_fetchChat(EMMA, { isPreview: false }));
  await store.dispatch(CHATS_APIS_sendImage(EMMA, { path: 'a photo' }));
  expect(await marketplace.received('chat/uploadImage/')).toBeUndefined();
  await store.dispatch(CHATS_APIS_sendImage(EMMA, { path: 'a photo', mime: 'image/jpeg' }));
  expect(await marketplace.received('chat/uploadImage/')).toMatchObject({
    files: ['file'],
    body: { chatId: '11' },
  });
  await until(() => String(newestText(EMMA)).includes('/files/'));
  await store.dispatch(CHATS_APIS_sendMessage(EMMA, 'Green it is!'));
  await until(() => newestText(EMMA) === 'Green it is!');
  await until(() => newestText(EMMA) !== 'Green it is!');
  expect(read((state) => getChatItemLastMessage_APIS(state, EMMA))).toMatchObject({
    user: { name: 'Emma Larsen' },
  });
});

test('an event that is written loosely is read, and one that can not be read harms nothing', async () => {
  await connect();
  await store.dispatch(CHATS_APIS_fetchChat(EMMA, { isPreview: false }));
  const message = { message_id: '9001', type: 'text', text: 4242, date: '-1', user: { id: '5', name: null } };
  const publish = (event: string, payload: unknown) => marketplace.control({ publish: { event, payload } });
  for (const payload of [null, [], { chat_id: EMMA, message: [] }]) await publish('message-create', payload);
  await publish('dispute-update', { chat_id: EMMA, dispute: null });
  await publish('message-create', { chat_id: String(EMMA), message });
  await until(() => newestText(EMMA) === '4242');
  expect(read((state) => getChatItemLastMessage_APIS(state, EMMA))).toMatchObject({
    message_id: 9001,
    user: { id: 5 },
  });
});

test('what was sent shows also while the live channel is silent', async () => {
  await store.dispatch(CHATS_APIS_fetchChat(EMMA, { isPreview: false }));
  const expectNews = store.dispatch(awaitNews(EMMA));
  await store.dispatch(CHATS_APIS_sendMessage(EMMA, 'Anybody?'));
  expectNews();
  await until(() =>
    read((state) => getChatItem_APIS(state, EMMA))?.messages.some(({ text }) => text === 'Anybody?'),
  );
});

test('a refused archiving says why; a finished chat goes to the archive and comes back', async () => {
  await connect();
  await store.dispatch(CHATS_APIS_fetchChatsList());
  await store.dispatch(CHATS_APIS_chatArchive(EMMA));
  expect(read(getArchiveChatExtractingErrorMsg)).toBe(
    'This chat belongs to an order that is not finished yet',
  );

  await store.dispatch(CHATS_APIS_chatArchive(FINISHED));
  await until(() => !read((state) => getChatItem_APIS(state, FINISHED)));
  await store.dispatch(CHATS_APIS_fetchChat(FINISHED, { isArchive: true, isPreview: false }));
  expect(read((state) => getChatItem_APIS(state, FINISHED, true))).toMatchObject({ isArchive: true });
  await store.dispatch(CHATS_APIS_chatExtract(FINISHED));
  await until(() => !read((state) => getChatItem_APIS(state, FINISHED, true)));
});

test('a support ticket lives through its question, answer and rating', async () => {
  await connect();
  await store.dispatch(
    CHATS_APIS_fetchChat(read(getChatHelpID), { watchChatDetails: true, isPreview: false }),
  );
  expect(read(getTicketData)).toEqual({ ticket_id: 7301, status: 'answered' });
  await store.dispatch(rateTicket(7301, 5));
  expect(read(getTicketData)).toEqual({});
  await store.dispatch(createTicket(0, 'How do I change my opening hours?'));
  await until(() => read(getTicketData).status === 'open');
});

test.each([
  ['before', true],
  ['after', false],
])('an open question outlives an outage when its chat is read %s the session', async (_name, isBefore) => {
  const readChat = () =>
    store.dispatch(CHATS_APIS_fetchChat(read(getChatHelpID), { watchChatDetails: true, isPreview: false }));
  const steps = [readChat, () => store.dispatch(sessionActions.check())];
  await readChat();
  for (const step of isBefore ? steps : steps.reverse()) {
    await step();
    expect(read(getTicketData)).toMatchObject({ status: 'answered' });
  }
  // Somebody else has settled it during another outage.
  await marketplace.control({
    next: { endpoint: 'chat/info/', result: { id: read(getChatHelpID), type: 'shops' } },
  });
  await readChat();
  expect(read(getTicketData)).toEqual({});
});

test('the help centre', async () => {
  expect(read((state) => getFaqItemsList(state, 'articles'))).not.toHaveLength(0);
  await store.dispatch(fetchAllToChat());
  const [section] = read((state) => getFaqItemsList(state, 'chat'));
  await store.dispatch(onSearchInChat('flower & "colour"'));
  expect(await marketplace.received('faq/find/')).toMatchObject({ query: { q: 'flower & "colour"' } });
  expect(read((state) => getFaqItemsList(state, 'chat'))).toEqual([]);
  await store.dispatch(fetchOneToChat(section.questions[0].id));
  expect(read(getFaqSingleItem)).toMatchObject(section.questions[0]);
});

test('the help shows what was asked for last, whatever is answered last', async () => {
  const shown = () => read((state) => getFaqItemsList(state, 'chat')).map(({ header }) => header);
  await marketplace.control({ next: { endpoint: 'faq/find/', delay: 150 } });
  const slow = store.dispatch(onSearchInChat('bank'));
  await store.dispatch(onSearchInChat('photo'));
  await slow;
  expect(shown()).toEqual(['Orders', 'Catalogue']);

  // Back to the whole list.
  await marketplace.control({ next: { endpoint: 'faq/find/', delay: 150 } });
  const search = store.dispatch(onSearchInChat('bank'));
  await store.dispatch(fetchAllToChat());
  await search;
  expect(shown()).toHaveLength(3);

  // A search that began before the whole list had come.
  await marketplace.control({ next: { endpoint: 'faq/index/', delay: 50 } });
  await marketplace.control({ next: { endpoint: 'faq/find/', delay: 150 } });
  const whole = store.dispatch(fetchAllToChat());
  await store.dispatch(onSearchInChat('invoice'));
  await whole;
  expect(shown()).toEqual(['Money']);
});

describe('the live client', () => {
  beforeEach(async () => {
    await store.dispatch(CHATS_APIS_fetchChat(EMMA));
    await connect();
  });

  test('asks for a token again when it got none', async () => {
    const ask = jest.spyOn(timers, 'startTimeout').mockImplementation((_name, _delay, work) => {
      setTimeout(work, 10);
    });
    store.dispatch(resetChats());
    await marketplace.control({ next: { endpoint: 'chat/token/', refuse: {} } });
    store.dispatch(initChatsClient());
    await until(() => realtimeClient.status === 'connected');
    ask.mockRestore();
  });

  test('asks for a new token when the old one is refused', async () => {
    const next = { endpoint: 'chat/token/', hold: true };
    await marketplace.control({ endInvitations: true, forgetRequests: true, next });
    await until(() => realtimeClient.status !== 'connected');
    await marketplace.control({ release: next.endpoint });
    await until(() => realtimeClient.subStatus === 'subscribed');
    await publishMessage('after all');
    await until(() => newestText(EMMA) === 'after all');
    expect(await marketplace.received('chat/token/')).toBeDefined();
  });

  test('counts a message, and fetches its chat when that is not held', async () => {
    await marketplace.control({ say: { chatId: CAFE, text: 'Hello?' } });
    await until(() => newestText(CAFE) === 'Hello?');
    await until(() => read(getChatsUnreadCount_APIS).client > 4);
  });

  test('loses nothing that was said while the chat itself was on its way', async () => {
    const before = {
      id: CAFE,
      type: 'shop_client',
      messages: [{ message_id: 1, type: 'text', text: 'Hi!' }],
    };
    await marketplace.control({ next: { endpoint: 'chat/info/', hold: true, result: before } });
    const opening = store.dispatch(CHATS_APIS_fetchChat(CAFE, { isPreview: false }));
    await until(async () => (await marketplace.received('chat/info/'))?.query.chat_id === String(CAFE));
    await marketplace.control({ say: { chatId: CAFE, text: 'Hello?' } });
    await until(() => newestText(CAFE) === 'Hello?');
    await marketplace.control({ release: 'chat/info/' });
    await opening;
    await until(() => newestText(CAFE) === 'Hello?');
  });

  test('brings what was said while it was away', async () => {
    await store.dispatch(CHATS_APIS_fetchChat(EMMA, { isPreview: false }));
    await marketplace.control({ gone: true });
    await until(() => realtimeClient.status === 'connecting');
    await marketplace.control({ gone: false, say: { chatId: EMMA, text: 'Anybody there?' } });
    await until(() => newestText(EMMA) === 'Anybody there?');
  });

  test('survives a dropped connection', async () => {
    await marketplace.control({ gone: true });
    await until(() => realtimeClient.status === 'connecting');
    await marketplace.control({ gone: false });
    await until(() => realtimeClient.status === 'connected' && realtimeClient.subStatus === 'subscribed');
    await publishMessage('after the drop');
    await until(() => newestText(EMMA) === 'after the drop');
  });

  test('hears everything once after a second start, and only the new shop after another login', async () => {
    await connect();
    await publishMessage('once');
    await until(() => newestText(EMMA) === 'once');
    expect(read((state) => getChatItem_APIS(state, EMMA))?.new_messages_count).toBe(3);

    await store.dispatch(sessionActions.login('34600000009', '1234'));
    await connect();
    const ownChat = Number(read(getChatHelpID));
    await store.dispatch(CHATS_APIS_fetchChat(ownChat));
    await publishMessage('for the first shop');
    await store.dispatch(CHATS_APIS_sendMessage(ownChat, 'Hello!'));
    await until(() => newestText(ownChat) === 'Hello!');
    expect(read((state) => getChatItem_APIS(state, EMMA))).toBeUndefined();
  });

  test('is silent at once on logout, and no late token wakes it', async () => {
    await marketplace.control({ next: { endpoint: 'chat/token/', hold: true } });
    store.dispatch(initChatsClient());
    const navigate = jest.spyOn(NavigationService, 'navigate');
    const logout = store.dispatch(sessionActions.logout());
    expect(realtimeClient.status).toBe('disconnected');
    await logout;
    expect(navigate).toHaveBeenCalledWith('Loading');
    await marketplace.control({ release: 'chat/token/' });
    await store.dispatch(settingActions.fetchInfo());
    expect(realtimeClient).toMatchObject({ status: 'disconnected', ws: '' });
  });

  test('comes back when the logout failed', async () => {
    await marketplace.control({ next: { endpoint: 'manager/removeToken/', http: 500 } });
    await expect(store.dispatch(sessionActions.logout())).rejects.toBeDefined();
    await until(() => realtimeClient.status === 'connected');
  });
});

test('a lost sign of typing doesn’t send the app offline', async () => {
  await marketplace.control({ next: { endpoint: 'chat/typing/', drop: true } });
  await expect(store.dispatch(sendTypingStatus(EMMA, 'He'))).rejects.toThrow('chat/typing/');
  expect(read(getNetStatus)).toBe(STATUS.ONLINE);
});

test('a courier asks for no chats', async () => {
  store = await openShop('34600000006');
  await marketplace.control({ forgetRequests: true });
  await store.dispatch(CHATS_APIS_fetchChatsList());
  await store.dispatch(CHATS_APIS_fetchChat(EMMA));
  expect(await marketplace.control({})).toEqual([]);
});
