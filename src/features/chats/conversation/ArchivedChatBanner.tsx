import { didSucceed } from '@/core/request/envelope';
import { t } from '@/core/texts/i18n';
import { awaitNews, CHATS_APIS_chatExtract } from '@/store/chats/chatActions';
import type { ChatID } from '@/store/chats/chatRecords';
import { isArchiveChatExtracting } from '@/store/chats/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useRequest } from '@/store/useRequest';
import { Button } from '@/ui/buttons/Button';

import { FooterBlock, FooterNote } from './FooterBlock';

/** In the place of the field: an archived chat can only be read. */
export function ArchivedChatBanner({ chatID }: { chatID: ChatID }) {
  const dispatch = useAppDispatch();
  const isExtracting = useAppSelector(isArchiveChatExtracting);
  // The conversation tells why a chat stays where it is.
  const send = useRequest({ isQuiet: true });
  const restore = async () => {
    const expectNews = dispatch(awaitNews(chatID));
    if (didSucceed(await send(CHATS_APIS_chatExtract(chatID)))) expectNews();
  };
  return (
    <FooterBlock>
      <FooterNote icon="unarchive" title={t('chats.archive_info_title')}>
        {t('chats.archive_info_desc')}
      </FooterNote>
      <Button
        size="LG"
        title={t('chats.unarchive_action')}
        loading={isExtracting}
        onPress={() => void restore()}
        testID="btn_chat_unarchive"
      />
    </FooterBlock>
  );
}
