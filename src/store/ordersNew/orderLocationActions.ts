import { ORDER_LOCATION_OFF, ORDER_LOCATION_ON } from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import { courierPosition } from '@/store/ordersNew/orderRequests';
import type { Outcome } from '@/core/store/types';
import { getApiUrl } from '@/store/ordersNew/orderExtractor';
import { getOrder } from '@/store/ordersNew/selectors';
import { askUntilAnswered } from '@/store/askUntilAnswered';
import type { AppThunk } from '@/store/types';

/** While an order's id is on, the device's positions are reported for it. */
export const orderLocationListenerOn = (orderID: number) => ({ type: ORDER_LOCATION_ON, orderID });
/** With an id it ends nothing that is reported for another order. */
export const orderLocationListenerOff = (orderID?: number) => ({ type: ORDER_LOCATION_OFF, orderID });

/** Reports where the order is, once its courier has set off. One who waits at a door tells no other place soon. */
export const orderSendLocation =
  (
    { lat, lng, timestamp }: { lat: number; lng: number; timestamp: number },
    orderID: number,
  ): AppThunk<Promise<Outcome | undefined>> =>
  async (dispatch, getState) => {
    if (!orderID || !lat || !lng) return undefined;
    const order = getOrder(getState(), { id: orderID });
    if (!order?.courierLeft) return undefined;
    const report = courierPosition({
      endpoint: getApiUrl(order.uid, 'savePosition/'),
      data: encodeForm({ lat, lng, timestamp, order_id: orderID, ts: timestamp, save_manager: true }),
    });
    return dispatch(askUntilAnswered(`place of order ${orderID}`, report));
  };
