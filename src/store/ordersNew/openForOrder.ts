import { crashLog } from '@/core/start/crashLog';
import { t } from '@/core/texts/i18n';
import { timers } from '@/core/time/timers';
import { notices } from '@/platform/notices';
import type { OrderUID } from '@/store/ordersNew/orderTypes';

/** The channel of the notices about new orders, and their sound. */
export const NEW_ORDERS_CHANNEL = { id: 'localOrders', sound: 'new_order' };

const PAUSE = 500;

function show(orderUID: OrderUID, caller: string) {
  crashLog.log(`[LOCAL PUSH]: called from ${caller}`);
  void notices.show({
    title: t('common.new_order'),
    message: `${t('order.order')} №${orderUID.id}`,
    channelId: NEW_ORDERS_CHANNEL.id,
    sound: NEW_ORDERS_CHANNEL.sound,
    data: { event: 'order', orderUID: { ...orderUID } },
  });
}

/** Tells of a new order. Several that come at once give one notice, for the last of them. */
export const openForOrder = (orderUID: OrderUID, caller = 'unknown') =>
  timers.startTimeout('newOrderNotice', PAUSE, () => show(orderUID, caller));
