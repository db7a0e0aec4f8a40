import { StyleSheet, View } from 'react-native';

import { t } from '@/core/i18n';
import { links } from '@/platform/links';
import { CDEK_DELIVERY_TYPE, STATUS } from '@/store/ordersNew/orderConstants';
import type { MailDeliveryInfo, OrderStatus } from '@/store/ordersNew/orderTypes';
import { ButtonKit } from '@/ui/ButtonKit';
import { Text } from '@/ui/Text';
import { colors, rem, spaces } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';
import { useCopy } from '@/ui/useCopy';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';

import { InfoRow } from '../InfoRow';
import { Note } from '../Note';
import { describeDays } from './deliveryTexts';

interface Props {
  inAppStatus: OrderStatus;
  parcel: MailDeliveryInfo;
}

export const isParcelWithShop = (status: OrderStatus) =>
  status === STATUS.ACCEPTED || status === STATUS.PHOTO;

/** What the shop needs for sending the parcel, and what follows it on its way. */
export function ParcelTracking({ inAppStatus, parcel }: Props) {
  const { transfer_type, track_number, end_date_to_pickup, invoice_url, barcode_url } = parcel;
  if (inAppStatus === STATUS.NEW) return null;
  if (!track_number && !end_date_to_pickup && !invoice_url && !barcode_url) return null;
  const isWithShop = isParcelWithShop(inAppStatus);
  return (
    <>
      {isWithShop && Number(transfer_type) === CDEK_DELIVERY_TYPE.COURIER && (
        <Note icon="local-shipping" text={t('order.cdek.courier_desc')} />
      )}
      <InfoRow icon="inventory-2" title={t('order.cdek.shipment')}>
        {!!track_number && (
          <Fact label={t('order.cdek.tracking')}>
            <TrackNumber text={track_number} />
          </Fact>
        )}
        {!!end_date_to_pickup && (
          <Fact label={t('order.cdek.storage')}>
            <Text style={styles.value}>{`${t('order.cdek.storage_until')}${end_date_to_pickup}`}</Text>
          </Fact>
        )}
        {isWithShop && <DocumentButton title={t('order.cdek.get_receipt')} url={invoice_url} />}
        {isWithShop && <DocumentButton title={t('order.cdek.get_code')} url={barcode_url} />}
      </InfoRow>
    </>
  );
}

const Fact = ({ label, children }: { label: string; children: React.ReactNode }) => (
  <View style={styles.fact}>
    <Text kind="d2" color={colors.quietText}>
      {label}
    </Text>
    {children}
  </View>
);

function TrackNumber({ text }: { text: string }) {
  const { copy } = useCopy();
  return (
    <Touchable feedback="fade" height={rem(1.4)} onPress={() => void copy(text)} style={styles.track}>
      <Text bold>{text}</Text>
      <MaterialIcons name="content-copy" size={rem(1)} color={colors.mildGray} />
    </Touchable>
  );
}

function DocumentButton({ title, url }: { title: string; url?: string }) {
  if (!url) return null;
  return (
    <ButtonKit.Main
      bold
      renderBody={ButtonKit.Outline}
      primaryColor={colors.green}
      height={ButtonKit.HEIGHT.S}
      renderTitle={() => (
        <View style={styles.document}>
          <MaterialIcons name="file-download" size={rem(1.2)} color={colors.greenText} />
          <Text bold color={colors.greenText} style={styles.documentText}>
            {title}
          </Text>
        </View>
      )}
      onPress={() => void links.open(url)}
    />
  );
}

/** When the parcel has to be handed over, when it comes, or when it came. */
export function ParcelDates({ inAppStatus, parcel }: Props) {
  const { date_send_to_post, date_to, date_finished } = parcel;
  const isNew = inAppStatus === STATUS.NEW;
  const isDone = inAppStatus === STATUS.COMPLETED;
  if (!date_send_to_post && !date_to && !date_finished) return null;
  const lines = [
    (isNew || isParcelWithShop(inAppStatus)) &&
      date_send_to_post &&
      `${t('order.cdek.delivery_need')}${date_send_to_post}`,
    !isNew && !isDone && date_to && `${t('order.cdek.delivery')}${describeDays(parcel)}`,
    isDone && date_finished && `${t('order.cdek.delivered')}${date_finished}`,
  ].filter((line) => typeof line === 'string' && line);
  return (
    <InfoRow icon="event" title={t('order.cdek.title')}>
      {lines.map((line) => (
        <Text key={String(line)}>{line}</Text>
      ))}
    </InfoRow>
  );
}

const styles = StyleSheet.create({
  fact: {
    minHeight: rem(1.8),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spaces.s,
  },
  value: { maxWidth: '65%', textAlign: 'right' },
  track: { flexDirection: 'row', alignItems: 'center', gap: spaces.s, flexShrink: 1 },
  document: { flexDirection: 'row', alignItems: 'center', gap: spaces.s, flexShrink: 1 },
  documentText: { flexShrink: 1 },
});
