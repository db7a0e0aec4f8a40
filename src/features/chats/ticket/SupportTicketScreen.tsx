import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { useSending } from '@/store/changes/useSending';
import { tellEnding } from '@/store/changes/changeActions';
import { write, writing } from '@/store/chats/chatChanges';
import { getChatDraft, keepDraft, suggestDraft } from '@/store/chats/chatDraft';
import { getChatHelpID, getTicketData } from '@/store/chats/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Input } from '@/ui/fields/Input';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { isQuestionComplete } from '../chatRules';

/** A question to the support. What was typed is the draft of the support's chat, and stays that until it is sent. */
export function SupportTicketScreen() {
  const { text: beginning = '', type = 0 } = useRouteParams<'SupportTicket'>();
  const { goBack } = useAppNavigation();
  const dispatch = useAppDispatch();
  const chatID = useAppSelector(getChatHelpID) ?? '';
  const { isBusy, mark } = useSending(writing, {
    about: chatID,
    isOpen: useNavigation().isFocused,
    onEnd(ending) {
      tellEnding(ending);
      if (ending.status === 'done') goBack();
    },
  });
  const ticket = useAppSelector(getTicketData);
  const text = useAppSelector((state) => getChatDraft(state, chatID));
  const [showError, setShowError] = useState(false);
  useEffect(() => {
    if (beginning) dispatch(suggestDraft(chatID, beginning));
  }, [beginning, chatID, dispatch]);

  const submit = () => {
    if (!isQuestionComplete(text)) setShowError(true);
    else dispatch(write(chatID, text, ticket.status ? undefined : type));
  };

  return (
    <FormScreenLayout
      isFilled
      isFetching={isBusy}
      btnSubmitTitle={t('common.send')}
      onSubmit={submit}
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
            value={isBusy ? mark?.text : text}
            editable={!isBusy}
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
