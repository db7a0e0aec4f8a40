import { t } from '@/core/texts/i18n';
import type { ChatUser } from '@/store/chats/chatRecords';
import type { SupportManager } from '@/store/chats/chatSettings';

interface Author {
  name?: string;
  photo?: string;
}

/**
 * Who a message is from. The marketplace's people speak for their team to a customer and in a dispute, and for
 * themselves elsewhere; nobody else may pass for them.
 */
export function describeAuthor(
  user: ChatUser | undefined,
  isTeamNamed: boolean,
  managers: Record<string, SupportManager>,
): Author {
  const { isFB, type, name, id = '' } = user ?? {};
  const photo = user?.avatar || user?.photo;
  if (isFB && type === 'bot') return { name: t('chats.robot_name'), photo };
  if (!isFB || type !== 'admin') return { name, photo };
  if (isTeamNamed) return { name: t('chats.admin_name'), photo };
  return { name: name || t('chats.admin_name'), photo: managers[id]?.avatar || photo };
}
