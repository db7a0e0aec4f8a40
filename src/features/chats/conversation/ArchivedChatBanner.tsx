import { t } from '@/core/texts/i18n';
import { CHATS_APIS_chatExtract } from '@/store/chats/chatActions';
import type { ChatID } from '@/store/chats/chatRecords';
import { isArchiveChatExtracting } from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { useRequest } from '@/store/useRequest';
import { Button } from '@/ui/buttons/Button';

import { FooterBlock, FooterNote } from './FooterBlock';

/** In the place of the field: an archived chat can only be read. */
export function ArchivedChatBanner({ chatID }: { chatID: ChatID }) {
  const isExtracting = useAppSelector(isArchiveChatExtracting);
  // The conversation tells why a chat stays where it is.
  const send = useRequest({ isQuiet: true });
  return (
    <FooterBlock>
      <FooterNote icon="unarchive" title={t('chats.archive_info_title')}>
        {t('chats.archive_info_desc')}
      </FooterNote>
      <Button
        size="LG"
        title={t('chats.unarchive_action')}
        loading={isExtracting}
        onPress={() => void send(CHATS_APIS_chatExtract(chatID))}
        testID="btn_chat_unarchive"
      />
    </FooterBlock>
  );
}
