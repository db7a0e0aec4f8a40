import { dayjs, type Dayjs } from '@/core/time/dayjs';
import { t } from '@/core/texts/i18n';
import { TYPES } from '@/store/chats/chatTypes';

/** Numbers in answers, texts in push messages and links. */
export type ChatID = number | string;

export interface ChatUser {
  id?: ChatID;
  type?: string;
  name?: string;
  avatar?: string | number;
  photo?: string;
  /** The marketplace's own people and its bot. */
  isFB?: boolean;
}

export interface DisputeReason {
  header?: string;
  desc?: string;
}

interface MessageFields {
  message_id: ChatID;
  type: 'text' | 'image' | 'dispute';
  /** The text, the picture's address, or the reasons of a dispute. */
  text?: string | DisputeReason[];
  user?: ChatUser;
  sender_type?: string;
  comment?: string;
}

/** A message as the server sends it. */
export interface ServerMessage extends MessageFields {
  /** Unix seconds, mostly negated: the server keeps its chats in that order. */
  date: number;
  gallery?: string[];
  gallery_header?: string;
  dispute_text?: string;
}

export interface ChatMessage extends MessageFields {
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
export interface DisputeRecord {
  order_id?: ChatID;
  closed?: string;
  shop_agreed?: string;
  shop_solved?: string;
  deliver?: string;
  client_solved?: string;
  outcomeInt?: string | number;
  cash?: boolean | number | string | null;
  comment?: string;
}

export interface SupportTicket {
  ticket_id?: ChatID;
  /** Empty while no question is open. */
  status?: string | number;
}

interface ChatFields {
  id: ChatID;
  client?: { name?: string; photo?: string };
  orders?: ChatID[];
  dispute?: DisputeRecord | null;
  new_messages_count?: number;
  is_can_archive?: boolean | number;
  timestamp?: number;
  ticket?: SupportTicket | null;
}

/** A chat as the server sends it: with its messages, newest first, or with the last one alone. */
export interface ServerChat extends ChatFields {
  type: string;
  messages?: ServerMessage[] | null;
  last_message?: Partial<ServerMessage> | null;
}

export interface ChatItem extends ChatFields {
  type: string;
  title: string;
  isArchive: boolean;
  /** The user has the chat open. */
  isOnline: boolean;
  messages: ChatMessage[];
}

export function extractMessage_APIS(message: ServerMessage): ChatMessage {
  const { gallery, ...rest } = message;
  const date = dayjs.unix(Math.abs(Number(message.date)));
  const record = { ...rest, date, createdAt: date.toDate(), timestamp: message.date };
  if (message.type !== 'dispute') return record;
  return {
    ...record,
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

const isMessage = (message?: Partial<ServerMessage> | null): message is ServerMessage =>
  Boolean(message?.type && message.date);

export function extractChat_APIS(chat: ServerChat, isArchive: boolean): ChatItem {
  const { last_message: last, messages, ...rest } = chat;
  const received = messages ?? (isMessage(last) ? [last] : []);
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
