import FontAwesome from '@expo/vector-icons/FontAwesome';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { dayjs } from '@/core/time/dayjs';
import { t } from '@/core/texts/i18n';
import type { ChatMessage } from '@/store/chats/chatRecords';
import { getTicketManagers } from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { Avatar } from '@/ui/pictures/Avatar';
import type { LinkRule } from '@/ui/texts/splitLinks';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';
import { useLasting } from '@/ui/time/useLasting';

import { ChatBubble } from './ChatBubble';
import { describeAuthor } from './describeAuthor';
import type { MessagePlace } from './describePlace';

export interface ChatMessageProps extends MessagePlace {
  message: ChatMessage;
  isFirstUnread: boolean;
  /** Written by whoever holds the phone. */
  isOwn: boolean;
  /** Sent, and not yet at the marketplace as far as is known. */
  isUnderWay: boolean;
  /** The marketplace's people speak for their team here, without their own names. */
  isTeamNamed: boolean;
  rules: LinkRule[];
}

/** One message, with what divides it from those before. */
export const ChatMessageRow = memo(function ChatMessageRow(props: ChatMessageProps) {
  const { message, isFirstUnread, isOwn, isFirstOfGroup, isLastOfGroup, tooLongBefore, hasDay } = props;
  const hasHead = isFirstUnread || isFirstOfGroup;
  const isInfo = message.user?.type === 'ticket';
  const author = describeAuthor(message.user, props.isTeamNamed, useAppSelector(getTicketManagers));
  return (
    <View style={[isLastOfGroup ? styles.last : styles.inGroup, tooLongBefore && styles.afterPause]}>
      {isFirstUnread && (
        <View style={styles.band} testID="chat_unread">
          <Text kind="d3" centered color={colors.quietText}>
            {t('chats.unread_message_label')}
          </Text>
        </View>
      )}
      {hasDay && (
        <Text kind="d3" bold centered color={colors.label} style={styles.day}>
          {formatDay(message.createdAt)}
        </Text>
      )}
      <View style={[styles.row, isOwn && styles.own]}>
        {!isOwn && !isInfo && (
          <View style={styles.face}>{hasHead && <Avatar {...author} size={FACE} />}</View>
        )}
        {props.isUnderWay && <UnderWay />}
        <ChatBubble {...props} name={author.name} hasHead={hasHead} isInfo={isInfo} />
      </View>
    </View>
  );
});

/** On a good connection a mark would only flicker. */
const PATIENCE = 250;

const UnderWay = () =>
  useLasting(true, PATIENCE) && (
    <View role="progressbar" aria-label={t('common.wait')} style={styles.underWay} testID="chat_under_way">
      <FontAwesome name="clock-o" size={rem(0.9)} color={colors.quietText} />
    </View>
  );

function formatDay(date: Date) {
  const day = dayjs(date);
  return day.format(day.isSame(dayjs(), 'year') ? 'D MMMM' : 'D MMMM YYYY').toUpperCase();
}

const FACE = rem(2);

const styles = StyleSheet.create({
  inGroup: { paddingBottom: spaces.xs },
  last: { paddingBottom: spaces.l },
  afterPause: { paddingTop: spaces.s },
  band: {
    marginHorizontal: -spaces.m,
    marginBottom: spaces.m,
    paddingVertical: spaces.xs,
    backgroundColor: colors.ground,
  },
  day: { marginBottom: spaces.m },
  row: { flexDirection: 'row' },
  own: { justifyContent: 'flex-end' },
  underWay: { alignSelf: 'flex-end', padding: spaces.s },
  face: { width: FACE + spaces.s },
});
