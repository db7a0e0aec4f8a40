import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { ChatMessage } from '@/store/chats/chatRecords';
import { Button } from '@/ui/buttons/Button';
import { Avatar } from '@/ui/pictures/Avatar';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

import { formatTimestampToHuman } from '../chats/chatUtilities';
import { DisputeGallery } from './DisputeGallery';
import { STATUS, type DisputeStatus } from './disputeState';
import type { DisputeSteps } from './useDisputeSteps';

interface Props {
  message: ChatMessage;
  comment?: string;
  status: DisputeStatus;
  steps: DisputeSteps;
}

/** What the customer complains about and wants, and the decision about it while that is due. */
export function DisputeFirstMessage({ message, comment, status, steps }: Props) {
  const { user, text, gallery, autoMsg } = message;
  const reasons = Array.isArray(text) ? text : [];
  return (
    <View style={styles.block} testID="dispute_first_message">
      <View style={styles.row}>
        {user?.photo ? <Avatar photo={user.photo} size={FACE} /> : <BotPicture />}
        <View style={styles.column}>
          <View style={styles.head}>
            <Text kind="d3" bold numberOfLines={1} style={styles.name}>
              {t('chats.robot_name')}
            </Text>
            <Text kind="d3" color={colors.quietText}>
              {formatTimestampToHuman(message.date)}
            </Text>
          </View>
          {reasons.map(
            ({ header, desc }, index) =>
              !!desc && (
                <Titled key={index} title={header}>
                  <Text kind="d2">{desc}</Text>
                </Titled>
              ),
          )}
          {!!gallery?.images.length && (
            <Titled title={gallery.title}>
              <DisputeGallery images={gallery.images} side={PICTURE} />
            </Titled>
          )}
          {!!comment && (
            <Titled title={t('common.comment')}>
              <Text kind="d2">{comment}</Text>
            </Titled>
          )}
          {!!autoMsg && <Text kind="d2">{autoMsg}</Text>}
        </View>
      </View>
      {status === STATUS.NEW && (
        <View style={styles.buttons}>
          <Button
            title={t('dispute.accept')}
            loading={steps.isSending}
            onPress={steps.accept}
            testID="btn_dispute_accept"
          />
          <Button
            kind="outlined"
            title={t('dispute.on_refuse')}
            disabled={steps.isSending}
            onPress={steps.refuse}
            testID="btn_dispute_refuse"
          />
        </View>
      )}
    </View>
  );
}

const Titled = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.titled}>
    {!!title && (
      <Text kind="d2" bold>
        {title}
      </Text>
    )}
    {children}
  </View>
);

const BotPicture = () => (
  <View aria-hidden style={styles.bot}>
    <MaterialIcons name="smart-toy" size={rem(1.2)} color={colors.greenText} />
  </View>
);

const FACE = rem(2);
const PICTURE = rem(14);

const styles = StyleSheet.create({
  block: { gap: spaces.m, marginBottom: spaces.xl },
  row: { flexDirection: 'row', gap: spaces.s },
  column: {
    flex: 1,
    gap: spaces.m,
    padding: spaces.m,
    borderRadius: radii.sheet,
    backgroundColor: colors.ground,
  },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: spaces.s },
  name: { flexShrink: 1 },
  titled: { gap: spaces.xs },
  buttons: { gap: spaces.s },
  bot: {
    width: FACE,
    height: FACE,
    borderRadius: FACE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.chosenGround,
  },
});
