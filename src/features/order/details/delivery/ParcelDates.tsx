import { t } from '@/core/texts/i18n';
import { describeParcelDays } from '@/store/ordersNew/describeParcelDays';
import { STATUS } from '@/store/ordersNew/orderConstants';
import type { MailDeliveryInfo, OrderStatus } from '@/store/ordersNew/orderTypes';
import { Text } from '@/ui/texts/Text';

import { InfoRow } from '@/ui/sections/InfoRow';
import { isParcelWithShop } from './isParcelWithShop';

interface Props {
  inAppStatus: OrderStatus;
  parcel: MailDeliveryInfo;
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
    !isNew && !isDone && date_to && `${t('order.cdek.delivery')}${describeParcelDays(parcel)}`,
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
