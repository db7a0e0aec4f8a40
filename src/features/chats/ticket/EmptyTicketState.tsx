import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { isShopOnQVDelivery } from '@/store/qvDelivery/selectors';
import { Button } from '@/ui/buttons/Button';
import { InlineLink } from '@/ui/buttons/InlineLink';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { FooterBlock, FooterNote } from '../conversation/FooterBlock';
import { OTHER_QUESTION, QuestionTypePullUp } from './QuestionTypePullUp';

interface Props {
  /** What has been typed so far: the question begins with it. */
  inputText: string;
}

/** No question is open: ask one, or look it up. */
export function EmptyTicketState({ inputText }: Props) {
  const { push } = useAppNavigation();
  const { show } = usePullUp();
  const needsType = useAppSelector(isShopOnQVDelivery);
  const ask = () =>
    needsType
      ? show(PullUp.UID.CHAT_SUPPORT_QUESTION_TYPE)
      : push('SupportTicket', { text: inputText, type: OTHER_QUESTION });
  return (
    <FooterBlock>
      <FooterNote icon="chat-bubble-outline" title={t('chat_support_ticket.empty_title')}>
        {t('chat_support_ticket.empty_desc_1')}
        <InlineLink onPress={() => push('FaqChats')} testID="btn_ticket_help">
          {t('chat_support_ticket.empty_desc_2')}
        </InlineLink>
        {t('chat_support_ticket.empty_desc_3')}
      </FooterNote>
      <Button title={t('chat_support_ticket.empty_ask')} onPress={ask} testID="btn_ticket_ask" />
      <QuestionTypePullUp inputText={inputText} />
    </FooterBlock>
  );
}
