import { DELIVERY_TYPE } from '@/store/merch/merchConstants';
import {
  getMerchFormAddressBel,
  getMerchFormAddressData,
  getMerchFormAddressHintData,
  getMerchFormDeliveryDetails,
  getMerchFormDeliveryType,
  getMerchFormItems,
} from '@/store/merch/selectors';
import { isBYCountry } from '@/store/shop/countrySelectors';
import type { RootState } from '@/store/types';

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

function createAddress(state: RootState): Record<string, unknown> {
  if (isBYCountry(state)) return { ...getMerchFormAddressBel(state) };

  const { address } = getMerchFormAddressData(state);
  const details = getMerchFormDeliveryDetails(state);
  const toOffice = getMerchFormDeliveryType(state) === DELIVERY_TYPE.CDEK_PVZ;
  // The hint may name the office of an earlier order.
  const leftOut = toOffice ? ['delivery', ...OFFICE_FIELDS] : ['delivery'];
  const parts = Object.entries(getMerchFormAddressHintData(state)).filter(
    ([name, value]) => !leftOut.includes(name) && !EMPTY_VALUES.includes(value),
  );
  return {
    ...Object.fromEntries(parts),
    result: address,
    ...(toOffice
      ? {
          department_code: details.department_code,
          department_schedule: details.department_schedule,
          department_street: details.department_street,
        }
      : { courier_reference: details.courier_reference }),
  };
}

/** The order as the form holds it. */
export function createOrderBody(state: RootState, id?: number): OrderBody {
  const { recipient_name, recipient_phone, comment } = getMerchFormAddressData(state);
  return {
    delivery_type: getMerchFormDeliveryType(state),
    recipient_name,
    recipient_phone,
    comment,
    address: createAddress(state),
    items: getMerchFormItems(state).map((item) => ({ merch_product_id: item.id, quantity: item.quantity })),
    id,
  };
}
