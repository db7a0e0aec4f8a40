import { ORDERS_SET_SMS_DELAY } from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import {
  customerPhone,
  messageSending,
  messageTemplates,
  receiverPhone,
} from '@/store/ordersNew/orderRequests';
import { getApiUrl } from '@/store/ordersNew/orderExtractor';
import type { OrderUID } from '@/store/ordersNew/orderTypes';

/** Whom the shop reaches about an order. */
export const CONTACT_TYPE = { CUSTOMER: 1, RECIPIENT: 2 } as const;

export type ContactType = (typeof CONTACT_TYPE)[keyof typeof CONTACT_TYPE];

/** Seconds until an order's contacts may be sent the next message. */
const SMS_PAUSE = 300;

const ofContact = (orderUID: OrderUID, path: string, contactType: ContactType) => ({
  endpoint: getApiUrl(orderUID, `${path}?${encodeForm({ orderId: orderUID.id, contactType })}`),
  method: 'get',
  useAPIS: true,
});

export const fetchPhone = (orderUID: OrderUID, contactType: ContactType) =>
  (contactType === CONTACT_TYPE.CUSTOMER ? customerPhone : receiverPhone)(
    ofContact(orderUID, 'getContactPhone/', contactType),
    { orderUID },
  );

export const fetchOrderSmsList = (orderUID: OrderUID, contactType: ContactType) =>
  messageTemplates(ofContact(orderUID, 'getOrderMessageTemplates/', contactType));

export const sendOrderSms = (orderUID: OrderUID, templateID: number, contactType: ContactType) =>
  messageSending({
    endpoint: getApiUrl(orderUID, 'sendOrderMessageTemplate/'),
    data: encodeForm({ orderId: orderUID.id, templateId: templateID, contactType }),
    useAPIS: true,
  });

/** Starts the wait for the next message at the second at which one was sent; 0 lifts it. */
export const setOrderSmsDelay = (orderUID: OrderUID, sentAt?: number) => ({
  type: ORDERS_SET_SMS_DELAY,
  meta: { orderUID, delay: sentAt ? sentAt + SMS_PAUSE : 0 },
});
