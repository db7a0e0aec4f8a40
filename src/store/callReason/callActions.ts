import { callNotice, callReasons } from '@/store/callReason/callRequests';
import { encodeForm } from '@/core/request/encodeForm';
import { getResult } from '@/core/request/envelope';
import { callPhone } from '@/platform/links/callPhone';
import { CONTACT_TYPE, fetchPhone, type ContactType } from '@/store/ordersNew/contactActions';
import type { LooseOrderUID } from '@/store/ordersNew/orderTypes';
import { getOrder } from '@/store/ordersNew/selectors';
import type { AppThunk } from '@/store/types';

export type Callee = 'sender' | 'receiver';

export interface CallOutcome {
  /** Why nobody was called. */
  error?: 'No order' | 'No phone';
}

const PEOPLE = {
  sender: { phone: 'customerPhone', contactType: CONTACT_TYPE.CUSTOMER },
  receiver: { phone: 'receiverPhone', contactType: CONTACT_TYPE.RECIPIENT },
} as const;

/** These numbers are dialled inside their country only. */
const INLAND = '8800';

export const send = (contactType: ContactType, { id }: LooseOrderUID) =>
  callNotice({
    endpoint: `order/callReason/?${encodeForm({ order: id })}`,
    data: encodeForm({ client_type: contactType, order_id: id }),
  });

/** The reasons among which a caller chooses. */
export const fetch = () => callReasons({ endpoint: 'order/callReasons/', method: 'get' });

/** Phones a person of the order. The number is only asked for now, and the marketplace is told of the call. */
export const call =
  (who: Callee, orderUID: LooseOrderUID): AppThunk<Promise<CallOutcome>> =>
  async (dispatch, getState) => {
    const order = getOrder(getState(), orderUID);
    if (!order) return { error: 'No order' };
    const { phone, contactType } = PEOPLE[who];
    const number =
      order[phone] ||
      (await dispatch(fetchPhone(order.uid, contactType)).then(
        (outcome) => getResult<string>({ payload: outcome?.value }),
        () => null,
      ));
    if (!number) return { error: 'No phone' };
    void dispatch(send(contactType, order.uid)).catch(() => undefined);
    await callPhone(`${String(number).startsWith(INLAND) ? '' : '+'}${number}`);
    return {};
  };
