import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { ChatItem, ChatMessage } from '@/store/chats/chatRecords';
import { TYPES } from '@/store/chats/chatTypes';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/pictures/Avatar';
import { Text } from '@/ui/texts/Text';
import type { MaterialIconsName } from '@/ui/theme/iconNames';
import { colors, rem, spaces, textScale } from '@/ui/theme/theme';

import { formatTimestampToHuman } from '../chatUtilities';
import { describeMessage, describeSender } from './describeLastMessage';
import { UnreadBadge } from './UnreadBadge';

interface Props {
  chat: ChatItem;
  onPress: (chat: ChatItem) => void;
  testID: string;
}

export const ROW_HEIGHT = Math.round(rem(4.9) * textScale);

/** Chats that no single person stands behind. */
const ICONS: Record<string, MaterialIconsName> = {
  [TYPES.BOT]: 'notifications-none',
  [TYPES.SUPPORT]: 'support-agent',
  [TYPES.DISPUTE]: 'gavel',
};

export const ChatsListRow = memo(function ChatsListRow({ chat, onPress, testID }: Props) {
  const [last] = chat.messages as (ChatMessage | undefined)[];
  const order = chat.dispute?.order_id ?? chat.orders?.[0];
  const sender = last ? describeSender(last) : t('chats.no_messages');
  return (
    <Touchable
      feedback="fade"
      onPress={() => onPress(chat)}
      style={[styles.row, chat.type === TYPES.BOT && styles.bot]}
      testID={testID}
    >
      {ICONS[chat.type] ? (
        <View style={styles.disc}>
          <MaterialIcons name={ICONS[chat.type]} size={rem(1.3)} color={colors.greenText} />
        </View>
      ) : (
        <Avatar name={chat.title} photo={chat.client?.photo} />
      )}
      <View style={styles.texts}>
        <View style={styles.line}>
          {!!chat.title && (
            <Text bold numberOfLines={1} style={styles.title}>
              {chat.title}
            </Text>
          )}
          {!!order && (
            <Text kind="d2" numberOfLines={1} color={colors.quietText} style={styles.order}>
              {order}
            </Text>
          )}
          <Text kind="d3" numberOfLines={1} color={colors.quietText} style={styles.time}>
            {formatTimestampToHuman(last?.date)}
          </Text>
        </View>
        <View style={styles.line}>
          <View style={styles.message}>
            {last && (
              <Text kind="d2" numberOfLines={1}>
                {describeMessage(last)}
              </Text>
            )}
            {!!sender && (
              <Text kind="d3" numberOfLines={1} color={colors.quietText}>
                {sender}
              </Text>
            )}
          </View>
          <UnreadBadge count={chat.isArchive ? 0 : chat.new_messages_count} limit={99} />
        </View>
      </View>
    </Touchable>
  );
});

const DISC = rem(2.4);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    height: ROW_HEIGHT,
    paddingHorizontal: spaces.l,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  bot: { backgroundColor: colors.ground },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.chosenGround,
  },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  title: { flexShrink: 1 },
  order: { flexShrink: 0 },
  time: { flexShrink: 0, marginLeft: 'auto' },
  message: { flex: 1 },
});
