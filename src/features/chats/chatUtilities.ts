import { envConfig } from '@/core/config/envConfig';
import { t } from '@/core/texts/i18n';
import { dayjs, type Dayjs } from '@/core/time/dayjs';
import { serverClock } from '@/platform/http/serverClock';
import type { ChatID } from '@/store/chats/chatRecords';
import { TYPES } from '@/store/chats/chatTypes';
import { fixProtocolRelativeUrl } from '@/store/fixProtocolRelativeUrl';

type ChatKind = (typeof TYPES)[keyof typeof TYPES];

/** By what stands before the first slash of a chat's id. */
const KINDS: Record<string, ChatKind> = {
  orders: TYPES.ORDER,
  shops: TYPES.SUPPORT,
  shop_bots: TYPES.BOT,
  dispute: TYPES.DISPUTE,
  shop_client: TYPES.CLIENT,
  shop_client_archive: TYPES.CLIENT,
};

const ARCHIVE = 'shop_client_archive';
const firstPartOf = (id: string) => id.split('/')[0];

export function getTypeByID(id: string): ChatKind | false {
  const part = firstPartOf(id);
  return Object.hasOwn(KINDS, part) && KINDS[part];
}

const MAIN_KINDS: (ChatKind | false)[] = [TYPES.DISPUTE, TYPES.ORDER, TYPES.CLIENT, TYPES.SUPPORT];

/** Somebody answers there. */
export const isChatMainByID = (id: string): boolean => MAIN_KINDS.includes(getTypeByID(id));

export const isChatIDArchived = (id: ChatID): boolean => String(id).includes(ARCHIVE);

/** "14:05" today, "Yesterday", or "24.12"; nothing for what is no time. */
export function formatTimestampToHuman(date: Dayjs | undefined): string {
  if (!dayjs.isDayjs(date) || !date.isValid()) return '';
  const now = dayjs(serverClock.now());
  if (date.isSame(now, 'day')) return date.format('HH:mm');
  return date.isSame(now.subtract(1, 'day'), 'day') ? t('chats.yesterday') : date.format('DD.MM');
}

interface RawChat {
  name?: string;
  meta?: { client?: { name?: string } };
  is_archive?: unknown;
  is_archived?: unknown;
}

interface ChatHeader {
  id: string;
  type: ChatKind | false;
  title?: string;
  orderID?: string;
  isArchive?: boolean;
}

/** What stands over a chat that comes in the form of its database. */
export function extractData(id: string, data: RawChat): ChatHeader {
  const type = getTypeByID(id);
  const clientName = data.meta?.client?.name || t('chats.client');
  const isArchived = firstPartOf(id) === ARCHIVE || Boolean(data.is_archive || data.is_archived);
  const header = { id, type };
  switch (type) {
    case TYPES.ORDER:
      return { ...header, title: clientName, orderID: data.name };
    case TYPES.DISPUTE:
      return { ...header, title: t('chats.dispute'), orderID: data.name };
    case TYPES.BOT:
      return { ...header, title: t('chats.notif') };
    case TYPES.SUPPORT:
      return { ...header, title: t('chats.admin_name') };
    case TYPES.CLIENT:
      return {
        ...header,
        title: clientName,
        ...(data.name && { orderID: data.name }),
        ...(isArchived && { isArchive: true }),
      };
    default:
      return header;
  }
}

interface DisputeBlock {
  header?: string;
  desc?: string;
}

interface RawMessage {
  senderName?: string;
  senderType?: string;
  senderId?: ChatID;
  shopId?: ChatID;
  avatar?: string;
  /** Negated unix seconds. */
  timestamp: number | string;
  type: 'text' | 'image' | 'dispute';
  text?: string | DisputeBlock[];
  previewID?: ChatID;
  gallery?: string[];
  gallery_header?: string;
  dispute_text?: string;
  comment?: string;
}

const HOST = envConfig.API.HOST.replace(/^https?:\/\/|\/$/g, '');

/** Whoever looks at the chat has their own photo beside their messages. */
export function getDefaultPhotoBySenderType(
  type?: string,
  id?: ChatID,
  host = HOST,
  ownID?: ChatID,
  ownPhoto?: string,
): string | undefined {
  const base = `https://${host}/`;
  const photoOf = (kind: string) => (id ? `${base}img/${kind}/?id=${id}` : undefined);
  switch (type) {
    case 'bot':
      return `${base}images/chat/boticon_1.png`;
    case 'admin':
      return `${base}images/chat/adminicon.png`;
    case 'manager':
    case 'shop':
      return id && ownPhoto && String(id) === String(ownID) ? ownPhoto : photoOf('manager');
    case 'client':
      return photoOf('client');
    default:
      return undefined;
  }
}

function keyOfSender({ senderType, senderId, shopId }: RawMessage): ChatID {
  if (senderType === 'admin') return senderType;
  if (senderType && senderId) return `${senderType}-${senderId}`;
  return shopId || `bot${Math.random()}`;
}

/** A message in the form of its database as a conversation shows it. */
export function extractMessage(
  id: string,
  raw: RawMessage,
  host?: string,
  ownID?: ChatID,
  ownPhoto?: string,
) {
  const { senderName, senderType, senderId, type, text } = raw;
  const timestamp = -parseInt(String(raw.timestamp), 10);
  const plainText = typeof text === 'string' ? text : '';
  const message = {
    _id: id,
    timestamp,
    createdAt: new Date(timestamp * 1000),
    type,
    text: type === 'text' ? plainText : '',
    image: type === 'image' ? fixProtocolRelativeUrl(plainText) : '',
    user: {
      _id: keyOfSender(raw),
      name: senderName,
      avatar: raw.avatar || getDefaultPhotoBySenderType(senderType, senderId, host, ownID, ownPhoto),
      type: senderType,
      realID: senderId,
    },
    previewID: raw.previewID ?? null,
  };
  if (type !== 'dispute') return message;
  return {
    ...message,
    text,
    reason: (Array.isArray(text) && text[0]?.desc) || null,
    ...(raw.gallery && { gallery: { title: raw.gallery_header, images: raw.gallery } }),
    autoMsg: raw.dispute_text,
    comment: raw.comment,
  };
}

/** The newest first. */
export const extractMessages = (
  raw: Record<string, RawMessage>,
  ...viewer: [host?: string, ownID?: ChatID, ownPhoto?: string]
) =>
  Object.entries(raw)
    .map(([id, message]) => extractMessage(id, message, ...viewer))
    .sort((a, b) => b.timestamp - a.timestamp);
