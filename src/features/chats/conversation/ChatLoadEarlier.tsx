import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { CHATS_APIS_fetchChatArchivedMessages } from '@/store/chats/chatActions';
import type { ChatID } from '@/store/chats/chatRecords';
import {
  getChatArchiveInfo_APIS,
  getChatItemMessages_APIS,
  isChatArchiveFetching_APIS,
} from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { useRequest } from '@/store/useRequest';
import { Button } from '@/ui/buttons/Button';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { mayHaveEarlier } from '../chatRules';

/** Above the oldest message, where a chat has more than came with it. */
export function ChatLoadEarlier({ chatID }: { chatID: ChatID }) {
  const { perPage, isFull } = useAppSelector((state) => getChatArchiveInfo_APIS(state, chatID));
  const isLoading = useAppSelector(isChatArchiveFetching_APIS);
  const count = useAppSelector((state) => getChatItemMessages_APIS(state, chatID).length);
  const send = useRequest();
  if (!mayHaveEarlier(count, perPage)) return null;
  return (
    <View style={styles.place}>
      {isLoading ? (
        <DotsLoader itemLayout={styles.dot} />
      ) : isFull ? (
        <Text kind="d2" color={colors.quietText}>
          {t('chats.load_messages_empty')}
        </Text>
      ) : (
        <Button
          size="S"
          title={t('chats.load_messages_label', { count: perPage })}
          paddingHorizontal={spaces.l}
          onPress={() => void send(CHATS_APIS_fetchChatArchivedMessages(chatID))}
          testID="btn_chat_earlier"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // One height for all that stands here, so that nothing below it moves.
  place: { height: rem(4), alignItems: 'center', justifyContent: 'center' },
  dot: { backgroundColor: colors.green },
});
