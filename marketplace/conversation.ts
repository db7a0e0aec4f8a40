import { now } from './clock';
import { live } from './live';
import { endDispute } from './orderDesk';
import { nextMessageID, chats } from './state/chats';
import type { Chat, Dispute, Message, Person } from './state/Chat';
import { TICKET_INFO } from './state/demoChats';

/** Long enough to put the phone down, short enough to see the answer arrive. */
const ANSWER_AFTER = 1800;
const TICKET_ANSWERED_AFTER = 4000;

const PRAISE = ['That looks gorgeous!', 'Oh, how beautiful! Thank you for the picture.'];

/** Adds a message and shows it to the shop's apps. */
export function say(chat: Chat, user: Person, text: string, type: Message['type'] = 'text') {
  const message: Message = {
    message_id: nextMessageID(),
    type,
    text,
    date: -now(),
    sender_type: user.type,
    user,
  };
  chat.recent.unshift(message);
  if (user.type !== 'manager' && !chat.isOpen) chat.unread += 1;
  live.publish(chat.shopId, 'message-create', { chat_id: chat.id, message });
}

const waiting = new WeakMap<Chat, NodeJS.Timeout>();

/** One thing at a time for each chat; nothing happens to a chat that a reset has replaced. */
function soon(chat: Chat, delay: number, work: () => void) {
  clearTimeout(waiting.get(chat));
  const timer = setTimeout(() => {
    if (chats.includes(chat)) work();
  }, delay);
  waiting.set(chat, timer.unref());
}

function endQuestion(chat: Chat) {
  if (chat.ticket?.status !== 'open') return;
  chat.ticket = { ...chat.ticket, status: 'answered' };
  say(chat, TICKET_INFO, 'The question has been answered');
  live.publish(chat.shopId, 'ticket-update', { ticket: chat.ticket });
}

/** The other side writes back a moment after the shop's last message. */
export function answerSoon(chat: Chat, toPicture = false) {
  soon(chat, ANSWER_AFTER, () => {
    const lines = toPicture && chat.partner.type === 'client' ? PRAISE : chat.replies;
    const text = lines.shift()!;
    lines.push(text);
    say(chat, chat.partner, text);
    if (chat.type === 'shops') soon(chat, TICKET_ANSWERED_AFTER, () => endQuestion(chat));
  });
}

export function updateDispute(chat: Chat, change: Dispute) {
  chat.dispute = { ...chat.dispute, ...change };
  live.publish(chat.shopId, 'dispute-update', { chat_id: chat.id, dispute: chat.dispute });
}

/** The customer confirms what the shop has reported, or doubts it, and the shop reports anew. */
export function judgeSoon(chat: Chat) {
  soon(chat, ANSWER_AFTER, () => {
    const isContent = chat.doubts === 0;
    if (!isContent) chat.doubts -= 1;
    say(chat, chat.partner, isContent ? 'That settles it. Thank you!' : 'Nothing has reached me so far.');
    updateDispute(
      chat,
      isContent
        ? { client_solved: '1', closed: '1' }
        : { client_solved: '2', shop_solved: '0', deliver: '0' },
    );
    if (isContent) endDispute(chat.shopId, Number(chat.dispute?.order_id));
  });
}
