import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { getChatHelpID, getChatItem_APIS } from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/texts/Text';
import { colors, radii, spaces } from '@/ui/theme/theme';

import { describeMessage } from '../chats/list/describeLastMessage';

/** What the support has written and nobody has read: it may be the answer. */
export const useNewMessage = () =>
  useAppSelector((state) => {
    const helpChat = getChatHelpID(state);
    const chat = helpChat ? getChatItem_APIS(state, helpChat) : undefined;
    // An open chat keeps the number that it was opened with.
    const hasNews = !!chat?.new_messages_count && !chat.isOnline;
    return hasNews && chat.messages[0] ? describeMessage(chat.messages[0]) : undefined;
  });

interface Props {
  text: string;
  onPress: () => void;
}

export const NewMessageTeaser = ({ text, onPress }: Props) => (
  <View style={styles.box} testID="faq_new_message">
    <View style={styles.texts}>
      <Text bold>{t('faq.new_message')}</Text>
      <Text kind="d2" numberOfLines={2}>
        {text}
      </Text>
    </View>
    <Button
      size="S"
      look={{ text: colors.white, ground: colors.orange }}
      title={t('faq.go_to')}
      paddingHorizontal={spaces.m}
      onPress={onPress}
      testID="btn_faq_new_message"
    />
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    padding: spaces.m,
    borderRadius: radii.card,
    backgroundColor: colors.ground,
  },
  texts: { flex: 1 },
});
