import {
  anything,
  either,
  flag,
  id,
  integer,
  into,
  list,
  needed,
  or,
  record,
  text,
  type Content,
} from '@/core/answers/readers';
import { dayjs, type Dayjs } from '@/core/time/dayjs';
import { t } from '@/core/texts/i18n';
import { TYPES } from '@/store/chats/chatTypes';

/** Numbers in answers, texts in push messages and links. */
export type ChatID = number | string;

const chatUser = record({
  id,
  type: text,
  name: text,
  avatar: text,
  photo: text,
  /** The marketplace's own people and its bot. */
  isFB: flag,
});
export type ChatUser = Content<typeof chatUser>;

const message = record({
  message_id: id,
  /** "text", "dispute", or a picture. */
  type: needed(text),
  /** The text, the picture's address, or the reasons of a dispute. */
  text: either(text, list(record({ header: text, desc: text }))),
  user: chatUser,
  sender_type: text,
  comment: text,
  /** Unix seconds, mostly negated: the server keeps its chats in that order. */
  date: integer,
  gallery: list(text),
  gallery_header: text,
  dispute_text: text,
});

/** A message as the server sends it. The last one of a chat may come without its id: its time tells it from others. */
export const serverMessage = into(message, ({ message_id: known, ...rest }) => {
  const messageID = known ?? rest.date;
  return messageID === undefined ? undefined : { ...rest, message_id: messageID };
});
export type ServerMessage = Content<typeof serverMessage>;

export interface ChatMessage extends Omit<ServerMessage, 'date' | 'gallery'> {
  date: Dayjs;
  createdAt: Date;
  /** The server's stamp with its sign; the chats are sorted by it. */
  timestamp: number;
  /** Disputes only. */
  reason?: string | null;
  gallery?: { title?: string; images: string[] };
  autoMsg?: string;
}

/** The state of a dispute, in the server's own codes. */
export const disputeRecord = record({
  order_id: integer,
  closed: text,
  shop_agreed: text,
  shop_solved: text,
  deliver: text,
  client_solved: text,
  /** Its texts are codes; of the numbers only 10 is one. */
  outcomeInt: into(anything, (code) =>
    typeof code === 'string' || typeof code === 'number' ? code : undefined,
  ),
  /** Anything but nothing means yes, also the text "0". */
  cash: anything,
  comment: text,
});
export type DisputeRecord = Content<typeof disputeRecord>;

export const supportTicket = record({
  ticket_id: id,
  /** Empty while no question is open. */
  status: text,
});
export type SupportTicket = Content<typeof supportTicket>;

/** A chat as the server sends it: with its messages, newest first, or with the last one alone. */
export const serverChat = record({
  id: needed(id),
  type: or(text, ''),
  client: record({ name: text, photo: text }),
  orders: list(integer),
  dispute: disputeRecord,
  new_messages_count: integer,
  is_can_archive: flag,
  timestamp: integer,
  ticket: supportTicket,
  messages: list(serverMessage),
  last_message: serverMessage,
});
export type ServerChat = Content<typeof serverChat>;

export interface ChatItem extends Omit<ServerChat, 'messages' | 'last_message'> {
  title: string;
  isArchive: boolean;
  /** The user has the chat open. */
  isOnline: boolean;
  messages: ChatMessage[];
}

export function extractMessage_APIS(message: ServerMessage): ChatMessage {
  const { gallery, date: stamp = NaN, ...rest } = message;
  // Without a stamp it is no valid date, and none is shown.
  const date = dayjs.unix(Math.abs(stamp));
  const kept = { ...rest, date, createdAt: date.toDate(), timestamp: stamp || 0 };
  if (message.type !== 'dispute') return kept;
  return {
    ...kept,
    reason: (Array.isArray(message.text) && message.text[0]?.desc) || null,
    ...(gallery && { gallery: { title: message.gallery_header, images: gallery } }),
    autoMsg: message.dispute_text,
  };
}

/** An order's chat is a chat with its customer. */
const CLIENT_TYPES = ['shop_client', TYPES.ORDER, TYPES.CLIENT];

export const chatTypeOf = (type: string): string => (CLIENT_TYPES.includes(type) ? TYPES.CLIENT : type);

const nameOfClient = ({ client }: ServerChat) => client?.name || t('chats.client');

const TITLES: Record<string, (chat: ServerChat) => string> = {
  [TYPES.CLIENT]: nameOfClient,
  [TYPES.ARCHIVED]: nameOfClient,
  [TYPES.DISPUTE]: () => t('chats.dispute'),
  [TYPES.BOT]: () => t('chats.notif'),
  [TYPES.SUPPORT]: () => t('chats.admin_name'),
};

export function extractChat_APIS(chat: ServerChat, isArchive: boolean): ChatItem {
  const { last_message: last, messages, ...rest } = chat;
  const received = messages ?? (last?.date ? [last] : []);
  const type = chatTypeOf(chat.type);
  return {
    ...rest,
    type,
    title: TITLES[type]?.(chat) ?? '',
    isArchive,
    isOnline: false,
    messages: received.map(extractMessage_APIS),
  };
}
