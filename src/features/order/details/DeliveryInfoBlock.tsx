import { t } from '@/core/texts/i18n';

import type { OrderViewProps } from '../orderView';
import { CdekPostPointBlock } from './delivery/CdekPostPointBlock';
import { DeliveryAddress } from './delivery/DeliveryAddress';
import { DeliveryTime } from './delivery/DeliveryTime';
import { OrderComment } from './delivery/OrderComment';
import { ParcelDates } from './delivery/ParcelDates';
import { ParcelTracking } from './delivery/ParcelTracking';
import { DetailsCard } from './DetailsCard';

type Props = Pick<OrderViewProps, 'orderUID' | 'order'>;

/** When and where the order has to go, and what is noted for it. */
export function DeliveryInfoBlock({ orderUID, order }: Props) {
  if (order.isCDEKOrder) return <Parcel orderUID={orderUID} order={order} />;
  if (order.isUltraViolence && !order.qvDelivery) return null;
  return (
    <DetailsCard>
      <DeliveryTime orderUID={orderUID} order={order} />
      <DeliveryAddress orderUID={orderUID} order={order} />
      <ShopComment order={order} />
      <OrderComment icon="sms" title={t('invoicing.comment_courier')} text={order.shopComment} />
    </DetailsCard>
  );
}

const ShopComment = ({ order }: Pick<Props, 'order'>) => (
  <OrderComment icon="comment" title={t('invoicing.comment_shop')} text={order.customerComment} />
);

function Parcel({ orderUID, order }: Props) {
  const { inAppStatus, mailDelivery: parcel, customerComment } = order;
  if (!parcel && !customerComment) return null;
  return (
    <DetailsCard>
      {parcel && <ParcelTracking inAppStatus={inAppStatus} parcel={parcel} />}
      {parcel && <ParcelDates inAppStatus={inAppStatus} parcel={parcel} />}
      <CdekPostPointBlock orderUID={orderUID} />
      <ShopComment order={order} />
    </DetailsCard>
  );
}
