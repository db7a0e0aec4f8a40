import { t } from '@/core/texts/i18n';
import { links } from '@/platform/links';
import { useAppSelector } from '@/store/hooks';
import { getAddressUrl } from '@/store/ordersNew/orderAddressExtractor';
import { CDEK_DELIVERY_TYPE } from '@/store/ordersNew/orderConstants';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { getOrder } from '@/store/ordersNew/selectors';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';

import { InfoRow } from '@/ui/sections/InfoRow';
import { isParcelWithShop } from './isParcelWithShop';
import { MapLink } from './MapLink';

/** Where the shop takes the parcel. */
export function CdekPostPointBlock({ orderUID }: { orderUID: OrderUID }) {
  const order = useAppSelector((state) => getOrder(state, orderUID));
  const { transfer_type, post_office: office } = order?.mailDelivery ?? {};
  if (!order || !isParcelWithShop(order.inAppStatus)) return null;
  if (transfer_type !== CDEK_DELIVERY_TYPE.OFFICE || !office?.address) return null;

  const { address, schedule = [], lat, lng } = office;
  const geocode = lat && lng ? { lat, lng } : undefined;
  const openMap = () => {
    if (geocode) void links.open(getAddressUrl({ city: '', address, geocode }));
  };
  return (
    <InfoRow icon="store" title={t('order.cdek.post_point')}>
      <MapLink onPress={openMap}>{address}</MapLink>
      {schedule.length > 0 && (
        <Text kind="d2" color={colors.quietText}>
          {schedule.map((line) => line.trim()).join('\n')}
        </Text>
      )}
    </InfoRow>
  );
}
