import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { links } from '@/platform/links';
import { CDEK_DELIVERY_TYPE, STATUS } from '@/store/ordersNew/orderConstants';
import type { MailDeliveryInfo, OrderStatus } from '@/store/ordersNew/orderTypes';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';
import { useCopy } from '@/ui/texts/useCopy';

import { InfoRow } from '@/ui/sections/InfoRow';
import { Note } from '@/ui/sections/Note';
import { isParcelWithShop } from './isParcelWithShop';

interface Props {
  inAppStatus: OrderStatus;
  parcel: MailDeliveryInfo;
}

/** Some languages' words bring a line break of their own. */
const oneLine = (text: string) => text.replace(/\s+/g, ' ');

/** What the shop needs for sending the parcel, and what follows it on its way. */
export function ParcelTracking({ inAppStatus, parcel }: Props) {
  const { transfer_type, track_number, end_date_to_pickup, invoice_url, barcode_url } = parcel;
  if (inAppStatus === STATUS.NEW) return null;
  if (!track_number && !end_date_to_pickup && !invoice_url && !barcode_url) return null;
  const isWithShop = isParcelWithShop(inAppStatus);
  return (
    <>
      {isWithShop && transfer_type === CDEK_DELIVERY_TYPE.COURIER && (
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
            <Text>{oneLine(`${t('order.cdek.storage_until')}${end_date_to_pickup}`)}</Text>
          </Fact>
        )}
        {isWithShop && <DocumentButton title={t('order.cdek.get_receipt')} url={invoice_url} />}
        {isWithShop && <DocumentButton title={t('order.cdek.get_code')} url={barcode_url} />}
      </InfoRow>
    </>
  );
}

const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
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
    <Button
      kind="outlined"
      size="S"
      icon={<MaterialIcons name="file-download" size={rem(1.2)} color={colors.greenText} />}
      title={title}
      onPress={() => void links.open(url)}
      layout={styles.document}
    />
  );
}

const styles = StyleSheet.create({
  fact: {
    minHeight: rem(1.8),
    flexDirection: 'row',
    // A value that finds no room beside its label stands below it.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: spaces.s,
  },
  document: { marginTop: spaces.xs },
  track: { flexDirection: 'row', alignItems: 'center', gap: spaces.s, flexShrink: 1 },
});
