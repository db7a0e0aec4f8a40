import { t } from '@/core/texts/i18n';
import type { ChatMessage } from '@/store/chats/chatRecords';

/** The line of the list that tells what was written last. */
export function describeMessage({ type, text, reason }: ChatMessage): string {
  if (type === 'dispute') return reason ? `${t('dispute.reason')}: ${reason}` : t('chats.auto_message');
  return type === 'text' ? (typeof text === 'string' ? text.trim() : '') : t('chats.photo_label');
}

const BOT = 'BOT';

/** Who wrote it; nobody for what became of a question to the support. */
export function describeSender({ user }: ChatMessage): string {
  if (!user || user.type === 'ticket') return '';
  if (user.isFB && user.name === BOT) return t('chats.auto_message');
  return user.isFB && user.type === 'admin' ? t('chats.admin_name2') : (user.name ?? '');
}
