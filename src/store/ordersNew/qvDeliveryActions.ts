import { encodeForm } from '@/core/request/encodeForm';
import {
  courierArrival,
  courierRating,
  missedCall,
  selfDelivery,
  shopLandmark,
  courierPlace,
} from '@/store/ordersNew/orderRequests';
import type { Outcome } from '@/core/store/types';
import { fetchOne, saveStatus } from '@/store/ordersNew/orderActions';
import { SERVER_STATUS } from '@/store/ordersNew/orderConstants';
import { getApiUrl } from '@/store/ordersNew/orderExtractor';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import type { AppThunk } from '@/store/types';

/** When the courier comes to the shop; "as soon as possible" has neither end. */
export interface CourierInterval {
  from?: string | number;
  to?: string | number;
}

type CourierOrder = [
  orderUID: OrderUID,
  shopAddressID: number | string,
  refundSum: number | string,
  /** 1 cash, 2 card. */
  paymentType: number,
  /** `QV_DELIVERY_MOBILITY_TYPE` */
  mobilityType: number,
  interval: CourierInterval,
];

const orderCourier = (status: number, ...order: CourierOrder) => {
  const [orderUID, shopAddressID, refundSum, paymentType, mobilityType, { from, to }] = order;
  return saveStatus(orderUID, {
    status,
    order: orderUID.id,
    order_type: orderUID.type,
    qv_delivery_using: true,
    qv_delivery_shop_address: shopAddressID,
    qv_delivery_dt_from: from,
    qv_delivery_dt_to: to,
    qv_delivery_sum_refund: refundSum,
    qv_delivery_payment_type: paymentType,
    mobility_type_id: mobilityType,
  });
};

/** Takes a new order and asks for one of the marketplace's couriers. */
export const acceptWithQvDelivery = (...order: CourierOrder) =>
  orderCourier(SERVER_STATUS.ACCEPTED, ...order);

/** Hands an order that was taken already to one of the marketplace's couriers. */
export const deliveryByQvCourier = (...order: CourierOrder) =>
  orderCourier(SERVER_STATUS.IN_DELIVERY, ...order);

/** Gives the marketplace's courier up; the order stays taken. */
export const refuseDeliveryByQV = (orderUID: OrderUID, comment?: string) =>
  saveStatus(orderUID, {
    status: SERVER_STATUS.ACCEPTED,
    order: orderUID.id,
    deliverytype: 0,
    order_type: orderUID.type,
    qv_delivery_using: false,
    refuse_comment: comment || undefined,
  });

export interface CourierRating {
  order_id: number;
  rating: number;
  comment?: string;
  /** Null for what wasn't rated: its field goes out empty. */
  appearance_rating?: number | null;
  civility_rating?: number | null;
  language_knowledge_rating?: number | null;
  city_knowledge_rating?: number | null;
  punctuality_rating?: number | null;
  blacklist?: boolean;
  whitelist?: boolean;
}

export const saveQvCourierRating = (rating: CourierRating) =>
  courierRating({ endpoint: 'review/addQvDelivery/', data: encodeForm({ ...rating }) });

const ofOrder = (orderUID: OrderUID, path: string) =>
  getApiUrl(orderUID, `${path}?${encodeForm({ order: orderUID.id })}`);

export const fetchQvCourierLocation = (orderUID: OrderUID) =>
  courierPlace({ endpoint: ofOrder(orderUID, 'deliveryStaticMap/') }, { orderUID });

/** The courier did not answer the phone. */
export const saveCouldntCallCourier = (orderUID: OrderUID) =>
  missedCall({ endpoint: ofOrder(orderUID, 'callbackDelivery/') }, { orderUID });

/** What helps the courier to find the shop. */
export const updateShopLandmark = (landmark: string) =>
  shopLandmark({ endpoint: 'shop/updateLandmark/', data: encodeForm({ landmark }) });

export const updateQVDeliveryCourierTime = ({
  from,
  to,
  orderUID,
}: CourierInterval & { orderUID: OrderUID }) =>
  courierArrival({
    endpoint: getApiUrl(orderUID, `updateCourierIncomingTime/?${encodeForm({ order_id: orderUID.id })}`),
    data: encodeForm({ from, to }),
  });

/** 10: the shop delivers by itself, 20: the marketplace's courier does. The order shows what became of it. */
export const orderQVDeliveryChangeToSelf =
  (orderUID: OrderUID, answer: 10 | 20): AppThunk<Promise<Outcome | undefined>> =>
  async (dispatch) => {
    const request = selfDelivery({
      endpoint: getApiUrl(orderUID, 'delivery-by-shop/'),
      data: encodeForm({ order_id: orderUID.id, answer }),
      useAPIS: true,
    });
    const outcome = await dispatch(request);
    // The change holds also when the order can't be read anew.
    await dispatch(fetchOne(orderUID)).catch(() => undefined);
    return outcome;
  };
