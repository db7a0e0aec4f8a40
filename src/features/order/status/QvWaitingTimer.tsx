import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { QV_DELIVERY_PAID_WAITING_STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderUID, QvDeliveryInfo } from '@/store/ordersNew/orderTypes';
import { getUserCurrency } from '@/store/userNew/selectors';
import { formatPrice } from '@/ui/texts/formatPrice';
import { spaces } from '@/ui/theme/theme';

import { StatusRow } from './StatusRow';
import { useWaitingClock } from './useWaitingClock';
import { getFreeWaiting, getPaidWaiting, MINUTE } from './waitingTime';

interface Props {
  orderUID: OrderUID;
  waiting: NonNullable<QvDeliveryInfo['inShowWaiting']>;
}

/** The marketplace's courier stands in the shop: free of charge at first, then by the minute. */
export function QvWaitingTimer({ orderUID, waiting }: Props) {
  const { status, sum_by_minute: perMinute } = waiting;
  const paidFrom = waiting.paid_time_stamp * 1000;
  const max = waiting.max_wait_time_stamp * 1000;
  if (!paidFrom) return null;
  // A new end starts a new clock.
  if (status === QV_DELIVERY_PAID_WAITING_STATUS.FREE) {
    return <QvFreeWaitingTimer key={paidFrom} orderUID={orderUID} targetTime={paidFrom} />;
  }
  if (status !== QV_DELIVERY_PAID_WAITING_STATUS.PAID || !max) return null;
  return (
    <QvPaidWaitingTimer key={max} orderUID={orderUID} startTime={paidFrom} maxTime={max} perMin={perMinute} />
  );
}

interface FreeProps {
  orderUID: OrderUID;
  /** In milliseconds, like all times here. */
  targetTime: number;
}

function QvFreeWaitingTimer({ orderUID, targetTime }: FreeProps) {
  const { now, isOver } = useWaitingClock(orderUID, targetTime - 1000);
  return (
    <StatusRow
      label={t('orders.delivery_status.free_waiting_text')}
      value={getFreeWaiting(isOver ? targetTime : now, targetTime)}
    />
  );
}

interface PaidProps {
  orderUID: OrderUID;
  startTime: number;
  maxTime: number;
  perMin: number;
}

function QvPaidWaitingTimer({ orderUID, startTime, maxTime, perMin }: PaidProps) {
  const currency = useAppSelector(getUserCurrency);
  const { now } = useWaitingClock(orderUID, maxTime - MINUTE);
  const { time, cost } = getPaidWaiting(now, { start: startTime, max: maxTime, perMinute: perMin });
  return (
    <View style={styles.rows}>
      <StatusRow label={t('orders.delivery_status.paid_waiting_text')} value={time} />
      <StatusRow
        label={t('orders.delivery_status.paid_waiting_amount_text')}
        value={formatPrice(cost, currency)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: spaces.xs } });
