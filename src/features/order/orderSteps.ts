import type { Request } from '@/store/changes/defineChange';
import * as orderActions from '@/store/ordersNew/orderActions';
import { CDEK_STATUS, SERVER_STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import * as qvDeliveryActions from '@/store/ordersNew/qvDeliveryActions';
import type { StaffMember } from '@/store/staff/reducer';
import * as staffActions from '@/store/staff/staffActions';

import { isReadyToLeave } from './photoRules';

/** What a press sends that moves an order on, and what the order shows once that is done. */
export interface OrderStep {
  request: Request<unknown>;
  reached: Partial<OrderRecord>;
}

type Order = Pick<OrderRecord, 'uid'>;
type Parcel = Pick<OrderRecord, 'uid' | 'isCDEKOrder'>;
type Assembled = Parcel & Pick<OrderRecord, 'requiredPrevPhoto' | 'inAppStatus'>;

const { ACCEPTED, DONE, IN_DELIVERY, READY_FOR_PICKUP } = SERVER_STATUS;

export const accept = ({ uid }: Order): OrderStep => ({
  request: orderActions.accept(uid),
  reached: { status: ACCEPTED },
});

/** The order is assembled, without a photo. */
export const assemble = ({ uid, isCDEKOrder }: Parcel): OrderStep =>
  isCDEKOrder
    ? { request: orderActions.cdekOrderReady(uid), reached: { realStatus: CDEK_STATUS.PACKED } }
    : { request: orderActions.skip(uid), reached: { photoBeforeDeliveryWasSkipped: true } };

/** The order goes out with the user. Somebody else's delivery may be under way, which the user then takes over. */
export const deliver = ({ uid, isCDEKOrder }: Parcel, takenOverBy?: number): OrderStep => ({
  request: isCDEKOrder ? orderActions.cdekOrderStartDelivery(uid) : orderActions.deliveryCurrent(uid),
  reached: { status: IN_DELIVERY, ...(takenOverBy !== undefined && { courierID: takenOverBy }) },
});

/** The customer may come for the order. */
export const offerPickup = ({ uid }: Order): OrderStep => ({
  request: orderActions.deliveryPickupReady(uid),
  reached: { status: READY_FOR_PICKUP },
});

export const giveToCourier = (order: Assembled, { id, phone, outsource }: StaffMember): OrderStep => {
  // The id of a courier from outside is the app's own: the server knows them by the phone.
  const [value, by] = outsource ? ([phone, 'phone'] as const) : ([id, 'id'] as const);
  return {
    request: staffActions.appointCourier(order.uid, value, by, isReadyToLeave(order)),
    reached: { courierID: id },
  };
};

export const giveToFlorist = ({ uid }: Order, { id }: StaffMember): OrderStep => ({
  request: staffActions.appointFlorist(uid, id),
  reached: { floristID: id },
});

export const setOff = ({ uid }: Order, transportCode: number): OrderStep => ({
  request: orderActions.startDelivery(uid, transportCode),
  reached: { courierLeft: true },
});

export const noticeNear = ({ uid }: Order): OrderStep => ({
  request: orderActions.noticeNear(uid),
  reached: { isNear: true },
});

/** Receipt type 0: handed to the recipient, 1: to someone else, whom the details describe. */
export const complete = ({ uid }: Order, receiptType: 0 | 1, details?: string): OrderStep => ({
  request: orderActions.finish(uid, receiptType, details),
  reached: { status: DONE },
});

/** The shop stops waiting for the marketplace's courier. */
export const stopSearch = ({ uid }: Order, comment?: string): OrderStep => ({
  request: qvDeliveryActions.refuseDeliveryByQV(uid, comment),
  reached: { isUsingQvDelivery: false },
});

/** Nobody was found: 10: the shop delivers, 20: the marketplace searches again. */
export const decideDelivery = ({ uid }: Order, answer: 10 | 20): OrderStep => ({
  request: qvDeliveryActions.orderQVDeliveryChangeToSelf(uid, answer),
  reached: { isByShopDeliveryFlow: false, isDeliveryByShop: answer === 10 },
});
