import { readInfo, readOrder, type PushData } from '@/app/push/pushData';
import { crashLog } from '@/core/start/crashLog';
import { NavigationService } from '@/core/navigation/NavigationService';
import { didSucceed } from '@/core/request/envelope';
import { toSafeJSON } from '@/core/request/redact';
import { attribution } from '@/platform/attribution';
import type { TappedNotice } from '@/platform/notices/types';
import { FB_SERVICES } from '@/platform/services';
import { askUntilAnswered } from '@/store/askUntilAnswered';
import { getAdjustCluster } from '@/store/adjust/selectors';
import { EVENTS } from '@/store/attributionEvents';
import { getAuthID } from '@/store/auth/selectors';
import { missedNews } from '@/store/notification/missedNews';
import { getCurrentRoute } from '@/store/navigation/selectors';
import { fetchOne, fetchOneAndNotify, remove } from '@/store/ordersNew/orderActions';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { getOrder } from '@/store/ordersNew/selectors';
import { getShopID } from '@/store/shop/selectors';
import * as shopActions from '@/store/shop/shopActions';
import type { AppThunk, RootState } from '@/store/types';

/** What a message carries, and whether it comes from a tap on a notice. */
interface Received {
  data?: object;
  userInteraction?: boolean;
}

/** Lists that a tapped notice opens. */
const LISTS: Record<string, 'ChatsList' | 'OrdersList'> = { chats: 'ChatsList', orders: 'OrdersList' };

/** The order is no longer this shop's. */
const REMOVALS = ['send_to_another_shop', 'send_to_tender', 'order_removed', 'cancel'];

const NEW_ORDER = 'новый заказ';

const followOrder = (orderUID: OrderUID) => NavigationService.follow('Order', { orderUID });

function track(eventToken: string, received: unknown, state: RootState) {
  attribution.trackEvent(eventToken, {
    data: toSafeJSON(received),
    shop_id: String(getShopID(state)),
    user_id: String(getAuthID(state)),
    cluster: String(getAdjustCluster(state)),
  });
}

const announce =
  (order: OrderUID, received: Received, source: 1 | 2): AppThunk =>
  (dispatch) => {
    crashLog.logNotification(NEW_ORDER, order.id);
    FB_SERVICES.crashlytics.log(`[PUSH BEFORE LOCAL ${source}]: ${toSafeJSON(received)}`);
    void dispatch(fetchOneAndNotify({ ...order, functionName: `onPushWhenActive ${source}` }));
  };

const drop =
  (order: OrderUID, event: string): AppThunk =>
  (dispatch, getState) => {
    crashLog.logNotification(event, order.id);
    const { routeName, params } = getCurrentRoute(getState());
    if (routeName === 'Order' && Number(params?.orderUID?.id) === order.id) NavigationService.goBack();
    dispatch(remove(order));
  };

const refetchShop = (): AppThunk => (dispatch) => {
  dispatch(shopActions.fetch()).catch(() => undefined);
};

/** Acts on a message that came while the app is in front, or on a notice that was tapped there. */
export const receivePush =
  (received: Received): AppThunk =>
  (dispatch, getState) => {
    if (!received.data) return;
    track(EVENTS.pushInFront, received, getState());
    const data = received.data as PushData;
    const { event = '', order_id: id, order_type: type } = data;
    if (event === 'shop_parameters_change') return dispatch(refetchShop());
    if (received.userInteraction && Object.hasOwn(LISTS, event))
      return NavigationService.follow(LISTS[event]);
    if (event === 'order') {
      const order = readOrder(data.orderUID, data.type);
      if (order && received.userInteraction) return followOrder(order);
      if (order) return NavigationService.openOver('Order', { orderUID: order });
    }
    if (event === 'new_delivery' || (event && data.cmd === 'update_orders')) crashLog.logNotification(event);

    const order = readOrder(id, event === 'new_order' ? data.type : type);
    if (order) {
      const look = async () => {
        const isKnown = !!getOrder(getState(), order);
        const outcome = await dispatch(askUntilAnswered(`order ${order.id}`, fetchOne(order)));
        // A courier was given it, say: where it stands in the list only the server knows.
        if (!isKnown && didSucceed(outcome)) missedNews.tell();
      };
      if (event === 'order_update') {
        crashLog.logNotification(event, order.id);
        return void look();
      }
      if (event === 'new_order') return dispatch(announce(order, received, 1));
      if (REMOVALS.includes(event)) dispatch(drop(order, event));
      // Messages overtake each other: it may have been given back to the user since.
      if (event === 'order_removed') void look();
    }

    // A withdrawn order may name the one that comes in its place.
    const next = readInfo(data.info);
    if (next) dispatch(announce(next, received, 2));
  };

/** Opens what a notice is about that was tapped while the app lay behind another one, or that started it. */
const openNotice =
  (notice: Received): AppThunk =>
  (dispatch, getState) => {
    if (!notice.data) return;
    track(EVENTS.pushBehind, { notification: notice }, getState());
    const data = notice.data as PushData;
    const { event = '', chatID, type } = data;
    if (event === 'chat' && chatID) return NavigationService.follow('Chat', { id: chatID });
    if (event === 'shop_parameters_change') return dispatch(refetchShop());
    if (Object.hasOwn(LISTS, event)) return NavigationService.follow(LISTS[event]);
    const named =
      (event === 'new_order' && readOrder(data.order_id || data.orderUID, type)) ||
      (event === 'order' && readOrder(data.orderUID, type)) ||
      readInfo(data.info);
    if (named) followOrder(named);
  };

/** Acts on a tapped notice. */
export const takeTap = ({ data, foreground }: TappedNotice): AppThunk =>
  foreground ? receivePush({ data, userInteraction: true }) : openNotice({ data });
