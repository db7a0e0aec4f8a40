import { NavigationService } from '@/core/navigation/NavigationService';
import { dialogs } from '@/platform/dialogs';
import { getAuthID } from '@/store/auth/selectors';
import * as sessionActions from '@/store/auth/sessionActions';
import { send } from '@/store/changes/changeActions';
import { lookAgain } from '@/store/changes/lookAgain';
import { getOpenChange } from '@/store/changes/selectors';
import {
  CHATS_APIS_fetchChat,
  CHATS_APIS_sendImage,
  CHATS_APIS_sendMessage,
  CHATS_APIS_setChatOnlineStatus,
} from '@/store/chats/chatActions';
import { photographing, write, writing } from '@/store/chats/chatChanges';
import { getChatDraft, keepDraft } from '@/store/chats/chatDraft';
import { CHATS_APIS_fetchChatsList, CHATS_APIS_fetchUnreadCounts } from '@/store/chats/chatsListActions';
import { getChatsUnreadCount_APIS } from '@/store/chats/selectors';
import { fetch } from '@/store/shop/shopActions';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';
import { until } from '@/test/until';

import { phoneOf } from '../../../marketplace/phoneOf';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

/** Another tab has everything in hand until then. */
let mockTurn: Promise<void> | undefined;
jest.mock('@/platform/alone', () => ({
  alone: (_name: string, work: () => Promise<unknown>) => (mockTurn ? mockTurn.then(work) : work()),
}));

const EMMA = 11;
const PHOTO = { path: 'a photo', mime: 'image/jpeg', size: 1, width: 1, height: 1 };

const shop = freshShop();
const draft = () => shop.read((state) => getChatDraft(state, EMMA));
const isOpen = (change: typeof writing | typeof photographing) =>
  !!shop.read((state) => getOpenChange(state, change, EMMA));
const settle = (change: typeof writing | typeof photographing) => until(() => !isOpen(change));
const open = () => shop.dispatch(CHATS_APIS_fetchChat(EMMA, { isPreview: false }));
const typeAndSend = (text: string) => {
  shop.dispatch(keepDraft(EMMA, text));
  shop.dispatch(write(EMMA, text));
};
const photograph = () =>
  shop.dispatch(send(photographing, { chatID: EMMA, author: shop.read(getAuthID), photo: PHOTO }));
/** Loses the next message or photo, or only its answer. */
const lose = (endpoint: string, isDone: boolean) =>
  marketplace.control({ next: { endpoint, ...(isDone ? { lose: true } : { drop: true }) } });
const told = () => dialogs.getQueue().map(({ message }) => message);
const sentPhotos = async () =>
  (await marketplace.control({})).filter(({ endpoint }) => endpoint === 'chat/uploadImage/').length;

afterEach(() => dialogs.getQueue().forEach(({ id }) => dialogs.close(id)));

test('a new text that begins like the one being sent stays whole', async () => {
  await open();
  typeAndSend('Ok');
  shop.dispatch(keepDraft(EMMA, 'Okay, we come at nine'));
  await settle(writing);
  expect(draft()).toBe('Okay, we come at nine');
});

test('a text stays in its field until it is on its way, and also the next one', async () => {
  await open();
  let begin = () => {};
  mockTurn = new Promise((resolve) => (begin = resolve));
  typeAndSend('At nine?');
  expect(draft()).toBe('At nine?');
  typeAndSend('Or at ten?');
  // That only tells in which branch the user is.
  await shop.dispatch(fetch());
  begin();
  mockTurn = undefined;
  await until(() => marketplace.received('chat/createMessage/'));
  await settle(writing);
  expect(draft()).toBe('Or at ten?');
  expect((await marketplace.received('chat/createMessage/'))?.body).toMatchObject({ text: 'At nine?' });
});

test('a text that was refused is there again, in front of what was typed since', async () => {
  await open();
  await marketplace.control({ next: { endpoint: 'chat/createMessage/', refuse: { msg: 'Not now' } } });
  typeAndSend('At nine?');
  shop.dispatch(keepDraft(EMMA, 'Or at ten?'));
  await settle(writing);
  expect(draft()).toBe('At nine?\nOr at ten?');
  expect(told()).toEqual(['Emma Larsen: Not now']);
});

test.each([
  ['has arrived', true, '', []],
  ['has not', false, 'At nine', [expect.stringContaining('Emma Larsen: ')]],
])('a text whose answer was lost %s, whatever a colleague writes', async (_name, isDone, left, words) => {
  await open();
  await lose('chat/createMessage/', isDone);
  typeAndSend('At nine');
  const colleague = await openShop(phoneOf('florist'));
  await colleague.dispatch(CHATS_APIS_sendMessage(EMMA, 'At nine'));
  await settle(writing);
  expect([draft(), told()]).toEqual([left, words]);
});

test.each([
  ['has arrived', true, ''],
  ['has not', false, 'Ok'],
])(
  'a text whose answer was lost %s, also when the same was sent right before',
  async (_name, isDone, left) => {
    await open();
    typeAndSend('Ok');
    await settle(writing);
    await lose('chat/createMessage/', isDone);
    typeAndSend('Ok');
    await settle(writing);
    expect(draft()).toBe(left);
  },
);

test('a text that shows already isn’t waited for when the same is sent again', async () => {
  await open();
  typeAndSend('Ok');
  await settle(writing);
  // The live channel is silent, and the list has it.
  await shop.dispatch(CHATS_APIS_setChatOnlineStatus(EMMA, false));
  await shop.dispatch(CHATS_APIS_fetchChatsList(true));
  await lose('chat/createMessage/', true);
  typeAndSend('Ok');
  await open();
  await settle(writing);
  expect([draft(), told()]).toEqual(['', []]);
});

test.each([
  ['has arrived', true, 0],
  ['has not', false, 1],
])('a photo whose answer was lost %s, whatever else was photographed', async (_name, isDone, alerts) => {
  await open();
  // The live channel is silent: this one doesn't show yet.
  await photograph();
  await lose('chat/uploadImage/', isDone);
  const sending = photograph();
  await until(async () => (await sentPhotos()) === 2);
  const colleague = await openShop(phoneOf('florist'));
  await colleague.dispatch(CHATS_APIS_sendImage(EMMA, PHOTO));
  await sending;
  expect(told()).toHaveLength(alerts);
});

test('a photo that was refused when its chat had been left says whose it was, and can be sent again', async () => {
  await open();
  await marketplace.control({ next: { endpoint: 'chat/uploadImage/', refuse: { msg: 'Too large' } } });
  await photograph();
  expect(told()).toEqual(['Emma Larsen: Too large']);
  const navigate = jest.spyOn(NavigationService, 'navigate');
  dialogs.getQueue()[0].buttons[1].onPress?.();
  expect(navigate).toHaveBeenCalledWith('PhotoForm', { chatID: EMMA, photo: PHOTO });
});

test('whoever has left a chat learns what became of a text without reading what came after it', async () => {
  await open();
  await shop.dispatch(CHATS_APIS_setChatOnlineStatus(EMMA, false));
  await lose('chat/createMessage/', true);
  await marketplace.control({ next: { endpoint: 'chat/info/', hold: true }, forgetRequests: true });
  typeAndSend('At nine');
  await until(() => marketplace.received('chat/info/'));
  await marketplace.control({ say: { chatId: EMMA, text: 'Hello?' } });
  await marketplace.control({ release: 'chat/info/' });
  await until(() => shop.read((state) => getOpenChange(state, writing, EMMA))?.isUnread);
  await shop.dispatch(CHATS_APIS_fetchUnreadCounts());
  expect(shop.read(getChatsUnreadCount_APIS).client).toBeGreaterThan(0);
  await open();
  lookAgain();
  await settle(writing);
  expect([draft(), told()]).toEqual(['', []]);
});

test('what was typed waits through a logout and another user on the phone', async () => {
  const enter = (role: 'director' | 'florist') => shop.dispatch(sessionActions.login(phoneOf(role), '1234'));
  shop.dispatch(keepDraft(EMMA, 'At nine'));
  await shop.dispatch(sessionActions.logout());
  await enter('florist');
  expect(draft()).toBe('');
  await shop.dispatch(sessionActions.logout());
  await enter('director');
  expect(draft()).toBe('At nine');
});

const mine = { message_id: 9, type: 'text', text: 'At nine', user: { id: 1, type: 'manager' } };
const [before, others] = [
  { ...mine, message_id: 5 },
  { ...mine, message_id: 7, text: 'Hello' },
];

test.each([
  ['the chat has it', { messages: [others, mine, before] }, true],
  ['the chat hasn’t', { messages: [others, before] }, false],
  ['nothing has come since', { last_message: before }, false],
  ['it came last', { last_message: mine }, true],
  ['something else came last', { last_message: others }, null],
])('whether a text has arrived when %s', (_name, chat, isFound) => {
  const sent = { chatID: EMMA, author: 1, text: 'At nine' };
  expect(writing.find({ id: EMMA, type: 'client', ...chat }, sent, { after: before.message_id })).toBe(
    isFound,
  );
});

test('an older text isn’t the new one in a chat of whose last message only the time was known', () => {
  const older = { ...before, date: -1_780_000_000 };
  const sent = { chatID: EMMA, author: 1, text: 'At nine' };
  const chat = { id: EMMA, type: 'client', messages: [older] };
  expect(writing.find(chat, sent, { after: older.date })).toBe(false);
});
