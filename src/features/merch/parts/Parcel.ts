import { formatBelAddressToString } from '@/store/merch/belAddressOptions';
import { DELIVERY_TYPE } from '@/store/merch/merchConstants';
import type { CdekDepartment, MerchOrder, OrderForm } from '@/store/merch/types';

/** Where a parcel goes, to whom and how: the same for an order that is being checked and for one that was sent. */
export interface Parcel {
  address: string;
  name: string;
  phone: string;
  comment: string;
  deliveryType: number;
  landmark?: string;
  /** Where it waits for the shop. */
  office: Partial<CdekDepartment>;
}

/** The parcel that the form describes. */
export const describeForm = (form: OrderForm, isBelarus: boolean): Parcel => ({
  address: isBelarus ? formatBelAddressToString(form.belAddress) : form.address,
  name: form.recipient_name,
  phone: form.recipient_phone,
  comment: form.comment,
  deliveryType: form.deliveryType,
  landmark: form.courier_reference,
  // The post office comes with the address, a pick-up office is chosen.
  office: form.deliveryType === DELIVERY_TYPE.POST ? form.hint : form.office,
});

function writeAddress({ delivery_type, address }: MerchOrder): string {
  if (delivery_type === DELIVERY_TYPE.BEL_POST) return formatBelAddressToString(address);
  const { postal_code, result = '' } = address;
  return delivery_type === DELIVERY_TYPE.POST && postal_code ? `${postal_code} ${result}` : result;
}

/** The parcel of an order that was sent. */
export const describeOrder = (order: MerchOrder): Parcel => ({
  address: writeAddress(order),
  name: order.recipient_name,
  phone: order.recipient_phone,
  comment: order.comment,
  deliveryType: order.delivery_type,
  landmark: order.address.courier_reference,
  office: order.address,
});
