import { listWanted } from '@/store/merch/listWanted';
import { DELIVERY_TYPE } from '@/store/merch/merchConstants';
import type { OrderForm } from '@/store/merch/types';

/** An order in the server's fields, with an id when it is changed. */
export interface OrderBody {
  delivery_type: number;
  recipient_name: string;
  recipient_phone: string;
  comment: string;
  address: Record<string, unknown>;
  items: { merch_product_id: number; quantity: string }[];
  id?: number;
}

const OFFICE_FIELDS = ['department_code', 'department_schedule', 'department_street'];

const EMPTY_VALUES: unknown[] = [undefined, null, false, ''];

function createAddress({ deliveryType, address, hint, office, courier_reference }: OrderForm) {
  const toOffice = deliveryType === DELIVERY_TYPE.CDEK_PVZ;
  // The hint may name the office of an earlier order.
  const leftOut = toOffice ? ['delivery', ...OFFICE_FIELDS] : ['delivery'];
  const parts = Object.entries(hint).filter(
    ([name, value]) => !leftOut.includes(name) && !EMPTY_VALUES.includes(value),
  );
  return {
    ...Object.fromEntries(parts),
    result: address,
    ...(toOffice ? office : { courier_reference }),
  };
}

/** The order as the form holds it. */
export function createOrderBody(form: OrderForm, isBelarus: boolean, id?: number): OrderBody {
  const { deliveryType, recipient_name, recipient_phone, comment, belAddress } = form;
  return {
    delivery_type: deliveryType,
    ...{ recipient_name, recipient_phone, comment },
    address: isBelarus ? { ...belAddress } : createAddress(form),
    items: listWanted(form).map((item) => ({ merch_product_id: item.id, quantity: item.quantity })),
    id,
  };
}
