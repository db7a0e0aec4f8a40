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

/** The order as the form holds it, in the server's fields. */
export function createOrderBody(state: RootState, id?: number): Record<string, unknown> {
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
