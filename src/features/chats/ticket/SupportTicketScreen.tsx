import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { keepDraft, suggestDraft } from '@/store/chatDrafts/chatDraftActions';
import { getChatDraft } from '@/store/chatDrafts/selectors';
import { CHATS_APIS_sendMessage } from '@/store/chats/chatActions';
import {
  getChatHelpID,
  getTicketData,
  isChatAPISMessageFetching,
  isTicketDataUpdating,
} from '@/store/chats/selectors';
import { createTicket } from '@/store/chats/ticketActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Input } from '@/ui/fields/Input';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { useIsOpen } from '@/ui/screens/useIsOpen';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { useTextSending } from '../useTextSending';

const SHORTEST_QUESTION = 10;

/** A question to the support. What was typed is the draft of the support's chat, and stays that until it is sent. */
export function SupportTicketScreen() {
  const { text: beginning = '', type = 0 } = useRouteParams<'SupportTicket'>();
  const { goBack } = useAppNavigation();
  const dispatch = useAppDispatch();
  const chatID = useAppSelector(getChatHelpID) ?? '';
  const isOpen = useIsOpen();
  const send = useTextSending(chatID, () => {
    if (isOpen()) goBack();
  });
  const ticket = useAppSelector(getTicketData);
  const isFetching = useAppSelector(
    (state) => isTicketDataUpdating(state) || isChatAPISMessageFetching(state),
  );
  const text = useAppSelector((state) => getChatDraft(state, chatID));
  const [showError, setShowError] = useState(false);
  useEffect(() => {
    if (beginning) dispatch(suggestDraft(chatID, beginning));
  }, [beginning, chatID, dispatch]);

  const submit = async () => {
    const question = text.trim();
    if (question.length < SHORTEST_QUESTION) {
      setShowError(true);
      return;
    }
    await send(ticket.status ? CHATS_APIS_sendMessage(chatID, question) : createTicket(type, question), text);
  };

  return (
    <FormScreenLayout
      isFilled
      isFetching={isFetching}
      btnSubmitTitle={t('common.send')}
      onSubmit={() => void submit()}
      submitTestID="btn_ticket_send"
      renderContent={() => (
        <View style={styles.form}>
          <Text kind="h3" role="heading">
            {t('chat_support_ticket.ticket_title')}
          </Text>
          <Text color={colors.quietText}>{t('chat_support_ticket.ticket_desc')}</Text>
          <Input
            multiline
            autoGrow
            title={t('chat_support_ticket.ticket_input')}
            value={text}
            hasError={showError}
            onChange={(typed) => {
              setShowError(false);
              dispatch(keepDraft(chatID, typed));
            }}
            inputLayout={styles.text}
            testID="input_ticket"
          />
          {showError && (
            <Text kind="d2" color={colors.error} role="alert">
              {t('chat_support_ticket.ticket_error')}
            </Text>
          )}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  form: { gap: spaces.m },
  text: { minHeight: rem(6), maxHeight: rem(13.5) },
});
