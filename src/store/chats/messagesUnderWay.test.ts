import { getAuthID } from '@/store/auth/selectors';
import { getOpenChange } from '@/store/changes/selectors';
import { CHATS_APIS_fetchChat } from '@/store/chats/chatActions';
import { write, writing } from '@/store/chats/chatChanges';
import { getChatDraft } from '@/store/chats/chatDraft';
import { dispatchChatEvent } from '@/store/chats/chatsClientActions';
import { getMessagesUnderWay } from '@/store/chats/messagesUnderWay';
import { getChatItemMessages_APIS } from '@/store/chats/selectors';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';
import { until } from '@/test/until';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const EMMA = 11;
const TEXT = 'At nine';
const SENDING = 'chat/createMessage/';

const shop = freshShop();
const open = () => shop.dispatch(CHATS_APIS_fetchChat(EMMA, { isPreview: false }));
const settle = () => until(() => !shop.read((state) => getOpenChange(state, writing, EMMA)));
/** How often the text stands in the conversation: under way, and as a message of the chat. */
const count = () =>
  [getMessagesUnderWay, getChatItemMessages_APIS].map(
    (select) => shop.read((state) => select(state, EMMA)).filter(({ text }) => text === TEXT).length,
  );
const bring = (id = 9999, text = TEXT, type = 'manager') => {
  const user = { id: shop.read(getAuthID), type };
  const message = { message_id: id, type: 'text', text, user, sender_type: type };
  shop.dispatch(dispatchChatEvent('message-create', { chat_id: EMMA, message }));
};

test.each([
  ['after', [1, 0]],
  ['before', [0, 1]],
])('a text is seen once, also when the live channel brings it %s the answer', async (order, answered) => {
  await open();
  await marketplace.control({ next: { endpoint: SENDING, hold: true } });
  shop.dispatch(write(EMMA, TEXT));
  expect(count()).toEqual([1, 0]);
  if (order === 'before') bring();
  expect(count()).toEqual(answered);
  await marketplace.control({ release: SENDING });
  await settle();
  expect(count()).toEqual(answered);
  // What the customer writes meanwhile isn't it.
  bring(9998, 'Are you there?', 'client');
  expect(count()).toEqual(answered);
  if (order === 'after') bring();
  expect(count()).toEqual([0, 1]);
});

test('a silent live channel leaves it in its place until the chat itself has it', async () => {
  await open();
  // What was asked for before doesn't know of it yet.
  const result = { id: EMMA, type: 'client', messages: [] };
  await marketplace.control({ next: { endpoint: 'chat/info/', hold: true, result } });
  const earlier = open();
  shop.dispatch(write(EMMA, TEXT));
  await settle();
  await marketplace.control({ release: 'chat/info/' });
  await earlier;
  expect(count()).toEqual([1, 0]);
  await until(() => count()[0] === 0);
  expect(count()).toEqual([0, 1]);
});

test('a refused text is in the field, and nowhere else', async () => {
  await open();
  await marketplace.control({ next: { endpoint: SENDING, refuse: { msg: 'Not now' } } });
  shop.dispatch(write(EMMA, TEXT));
  await settle();
  expect([count(), shop.read((state) => getChatDraft(state, EMMA))]).toEqual([[0, 0], TEXT]);
});
