import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Image, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { SentShare } from '@/ui/states/SentShare';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

import { statusButtons } from '../status/statusButtons';
import { StatusText } from '../status/StatusBlock';
import { useOrderBusy } from '../useOrderBusy';
import type { usePhotoUpload } from './usePhotoUpload';

interface Props {
  orderUID: OrderUID;
  upload: ReturnType<typeof usePhotoUpload>;
}

/** The photo as it will go out, and how far it is on its way. */
export function PhotoToSend({ orderUID, upload }: Props) {
  const { photo, share, isSending, error, drop, send } = upload;
  const { disabled, loading } = useOrderBusy(orderUID);
  return (
    <View style={styles.frame}>
      <Image source={{ uri: photo?.path }} style={StyleSheet.absoluteFill} testID="order_photo_image" />
      <View style={styles.foot}>
        {!!error && (
          <View role="alert" style={styles.failure}>
            <MaterialIcons name="error-outline" size={rem(1.4)} color={colors.white} />
            <StatusText kind="d2" style={styles.failureText}>
              {error}
            </StatusText>
          </View>
        )}
        {isSending && (
          <SentShare
            share={share}
            label={t('photo.send')}
            color={colors.white}
            trackColor="rgba(255, 255, 255, 0.35)"
          />
        )}
        <View style={styles.buttons}>
          <statusButtons.Cancel
            centered
            disabled={disabled || isSending}
            title={t('photo.change')}
            onPress={drop}
            testID="btn_order_photo_change"
          />
          <statusButtons.Submit
            centered
            disabled={disabled}
            loading={loading || isSending}
            title={t('photo.send')}
            onPress={() => void send()}
            testID="btn_order_photo_save"
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    aspectRatio: 1,
    justifyContent: 'flex-end',
    borderRadius: radii.field,
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.15)',
  },
  foot: { padding: spaces.m, gap: spaces.m, backgroundColor: 'rgba(30, 36, 38, 0.66)' },
  failure: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  failureText: { flex: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
