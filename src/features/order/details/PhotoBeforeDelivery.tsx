import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import { PHOTO_REACTION } from '@/store/ordersNew/orderConstants';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';
import { Photo } from '@/ui/photos/Photo';
import { usePhotoAccess } from '@/ui/photos/usePhotoAccess';

import type { OrderViewProps } from '../orderView';
import { usePhotoUpload } from '../photo/usePhotoUpload';
import { DetailsCard } from './DetailsCard';

/** The photo that the customer has seen. While the order waits for its delivery, another one can take its place. */
export function PhotoBeforeDelivery({ orderUID, order, offers }: OrderViewProps) {
  const { send, drop, photo, share, isSending, error } = usePhotoUpload(orderUID);
  const canEdit = offers.includes('photograph');
  // Once the order has left, a photo that was refused is of no use any more.
  const hasFailed = canEdit && !!error && !isSending;
  const isShown = isSending || hasFailed;
  const tellSuccess = (isSent: boolean) => {
    if (isSent) dialogs.alert(t('order.photo_uploaded'));
  };
  const photoAccess = usePhotoAccess(
    (taken, source) => void send(taken, source).then(tellSuccess),
    `order photo ${orderUID.type} ${orderUID.id}`,
  );
  return (
    <DetailsCard>
      <View style={styles.row}>
        <View style={styles.column}>
          <Text bold>{t('photo.before_delivery')}</Text>
          <View style={styles.frame}>
            <Photo
              sign="dots"
              uri={(isShown && photo?.path) || order.photoBeforeDelivery}
              style={[styles.photo, isSending && styles.sending]}
            />
            {isSending ? (
              <Text bold centered>
                {`${Math.min(99, Math.floor(share * 100))}%`}
              </Text>
            ) : (
              !isShown && <Reaction reaction={order.photoReaction} />
            )}
          </View>
        </View>
        {canEdit && (
          <Button
            kind="quiet"
            size="S"
            title={t('photo.change')}
            width={rem(7.8)}
            loading={isSending}
            onPress={() => photoAccess.askInDialog(t('photo.make_photo'))}
            testID="btn_photo_change"
          />
        )}
      </View>
      {hasFailed && (
        <View role="alert" style={styles.failure}>
          <Text kind="d2" color={colors.error}>
            {error}
          </Text>
          <View style={styles.buttons}>
            <Button kind="quiet" size="S" title={t('common.cancel')} width="48%" onPress={drop} />
            <Button
              size="S"
              title={t('net.retry')}
              width="48%"
              onPress={() => void send().then(tellSuccess)}
              testID="btn_photo_retry"
            />
          </View>
        </View>
      )}
      {photoAccess.deniedSheet}
    </DetailsCard>
  );
}

/** What the customer says of the photo. */
function Reaction({ reaction }: { reaction: OrderRecord['photoReaction'] }) {
  if (!reaction) return null;
  const isLiked = reaction === PHOTO_REACTION.LIKE;
  return (
    <View style={styles.badge} testID={isLiked ? 'photo_liked' : 'photo_disliked'}>
      <MaterialIcons
        name={isLiked ? 'thumb-up' : 'thumb-down'}
        size={rem(0.8)}
        color={isLiked ? colors.green : colors.error}
      />
    </View>
  );
}

const PHOTO = rem(4.2666);
const BADGE = rem(1.5);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spaces.m },
  column: { flexShrink: 1, gap: spaces.s },
  frame: { width: PHOTO, height: PHOTO, justifyContent: 'center' },
  photo: {
    ...StyleSheet.absoluteFill,
    borderRadius: radii.field,
    backgroundColor: colors.light,
  },
  sending: { opacity: 0.4 },
  badge: {
    position: 'absolute',
    right: rem(0.2),
    bottom: rem(0.2),
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  failure: { gap: spaces.s },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
