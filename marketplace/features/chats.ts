import { fail, ok, type Answer, type ApiRequest, type Feature } from '../api';
import { answerSoon, say } from '../conversation';
import { live } from '../live';
import { chatsOf, countUnread, MESSAGES_PER_PAGE } from '../state/chats';
import type { Chat } from '../state/Chat';
import { COURIER } from '../state/staff';
import type { User } from '../state/users';

const typeOf = ({ isArchived, type }: Chat) => (isArchived ? 'shop_client_archive' : type);

const describe = (chat: Chat) => ({
  id: chat.id,
  type: typeOf(chat),
  client: chat.partner.type === 'client' ? { name: chat.partner.name, photo: chat.partner.photo } : undefined,
  orders: chat.orders,
  dispute: chat.dispute,
  new_messages_count: chat.unread,
  is_can_archive: chat.canArchive,
  timestamp: chat.recent[0]?.date ?? 0,
  ticket: chat.ticket,
});

const describeShortly = (chat: Chat) => ({ ...describe(chat), last_message: chat.recent[0] });

/** Answers with a chat of the user's shop. Couriers have no part in chats. */
const withChat = (answer: (chat: Chat, request: ApiRequest) => Answer) => (request: ApiRequest) => {
  if (request.user.role === COURIER) return fail('Couriers have no access to the chats');
  const id = request.number('chat_id') || request.number('chatId');
  const chat = chatsOf(request.user.shopId).find((candidate) => candidate.id === id);
  return chat ? answer(chat, request) : fail('We know no such chat', { hideError: true });
};

const LISTS: Record<string, (chat: Chat) => boolean> = {
  all: ({ isArchived }) => !isArchived,
  client: ({ isArchived, type }) => !isArchived && type === 'shop_client',
  dispute: ({ type }) => type === 'dispute',
  archive: ({ isArchived }) => isArchived,
};

function listChats({ user, text, number }: ApiRequest): Answer {
  if (user.role === COURIER) return fail('Couriers have no access to the chats');
  const list = LISTS[text('type')];
  if (!list) return fail('We know no such list');
  const digits = text('query');
  const limit = number('limit') || 15;
  const start = (Math.max(number('page'), 1) - 1) * limit;
  const found = chatsOf(user.shopId)
    .filter(list)
    .filter(({ orders }) => !digits || orders.some((order) => String(order).includes(digits)))
    .sort((a, b) => (a.recent[0]?.date ?? 0) - (b.recent[0]?.date ?? 0));
  return ok({
    chats: found.slice(start, start + limit).map(describeShortly),
    counters: countUnread(user.shopId),
  });
}

const sendInfo = withChat((chat, { text }) => {
  if (text('is_preview') !== 'false') return ok(describeShortly(chat));
  const answer = describe(chat);
  Object.assign(chat, { unread: 0, isOpen: !chat.isArchived });
  // What no longer fits goes to the earlier messages, so that their pages join on exactly. A dispute comes as a whole.
  if (!chat.dispute) chat.earlier.unshift(...chat.recent.splice(MESSAGES_PER_PAGE));
  return ok({ ...answer, messages: chat.recent });
});

const sendEarlier = withChat((chat, { number }) => {
  const limit = number('limit') || MESSAGES_PER_PAGE;
  const start = (Math.max(number('page'), 1) - 1) * limit;
  return ok({ messages: chat.earlier.slice(start, start + limit) });
});

const asPerson = ({ id, name, photo }: User) => ({ id, name, photo, type: 'manager' as const });

const isClosed = (chat: Chat) => chat.isArchived || chat.type === 'shop_bots' || chat.dispute?.closed === '1';

const takeMessage = withChat((chat, { user, text }) => {
  if (isClosed(chat)) return fail('Nobody reads this chat any more');
  if (!text('text').trim())
    return fail('Write something first', { fields: { text: 'Write something first' } });
  say(chat, asPerson(user), text('text'));
  answerSoon(chat);
  return ok();
});

const takePicture = withChat((chat, { user, files }) => {
  if (isClosed(chat)) return fail('Nobody reads this chat any more');
  if (!files[0]?.type.startsWith('image/'))
    return fail('Choose a photo', { fields: { file: 'Choose a photo' } });
  say(chat, asPerson(user), files[0].url, 'image');
  answerSoon(chat, true);
  return ok();
});

const putAway = withChat((chat) => {
  if (!chat.canArchive) {
    const reason = 'This chat belongs to an order that is not finished yet';
    return fail(reason, { fields: { chat_id: reason }, hideError: true });
  }
  Object.assign(chat, { isArchived: true, isOpen: false, unread: 0 });
  live.publish(chat.shopId, 'chat-archive', { chat_id: chat.id });
  return ok();
});

const bringBack = withChat((chat) => {
  chat.isArchived = false;
  live.publish(chat.shopId, 'chat-unzip', { chat_id: chat.id });
  return ok();
});

export const chats: Feature = (api) => {
  api.get('second', 'chat/list/', listChats);
  api.get('second', 'chat/newMessagesCount/', ({ user }) => ok(countUnread(user.shopId)));
  api.get('second', 'chat/info/', sendInfo);
  api.get('second', 'chat/archiveMessages/', sendEarlier);
  api.post('second', 'chat/createMessage/', takeMessage);
  api.post('second', 'chat/uploadImage/', takePicture);
  api.post(
    'second',
    'chat/setManagerOffline/',
    withChat((chat) => {
      chat.isOpen = false;
      return ok();
    }),
  );
  api.post(
    'second',
    'chat/typing/',
    withChat(() => ok()),
  );
  api.post('second', 'chat/archive/', putAway);
  api.post('second', 'chat/unzip/', bringBack);
  api.post(
    'main',
    'shopChat/reportMessage/',
    withChat(() => ok()),
  );
};
