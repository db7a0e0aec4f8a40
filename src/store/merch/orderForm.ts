import { holdsPhone } from '@/store/changes/holds';
import { createOrderBody } from '@/store/merch/createOrderBody';
import { fetchOrder, orderCreateUpdate } from '@/store/merch/merchActions';
import { FIRST_BEL_CHOICES } from '@/store/merch/merchConstants';
import { getMerchOrderItem, getMerchOrderLastItem } from '@/store/merch/selectors';
import { tellUnsaved } from '@/store/merch/tellUnsaved';
import type { BelAddress, MerchAddressHint, MerchOrder, OrderForm } from '@/store/merch/types';
import { tellSeen } from '@/store/net/tellSeen';
import { isBYCountry } from '@/store/shop/countrySelectors';
import type { RootState } from '@/store/types';
import { defineForm } from '@/store/unfinished/defineForm';

const NO_ORDER: OrderForm = {
  deliveryType: 0,
  address: '',
  hint: {},
  belAddress: {
    postal_code: '',
    ...FIRST_BEL_CHOICES,
    area_with_type: '',
    settlement: '',
    street: '',
    house: '',
    block: '',
    flat: '',
  },
  recipient_name: '',
  recipient_phone: '',
  comment: '',
  courier_reference: '',
  office: {},
};

const takeBelAddress = (address: MerchAddressHint): Partial<BelAddress> => ({
  postal_code: address.postal_code,
  region: address.region,
  area_with_type: address.area_with_type,
  settlement_type: address.settlement_type,
  settlement: address.settlement,
  street_type: address.street_type,
  street: address.street ?? '',
  house: address.house ?? '',
  block: address.block ?? '',
  flat: address.flat ?? '',
});

/** Where an order goes, to whom and how. */
function takeParcel(order: MerchOrder, isBelarus: boolean): OrderForm {
  const { address, delivery_type: deliveryType, recipient_name, recipient_phone, comment } = order;
  const { department_code, department_schedule, department_street } = address;
  return {
    deliveryType,
    address: address.result ?? '',
    hint: { ...address, delivery: deliveryType },
    belAddress: isBelarus ? takeBelAddress(address) : {},
    ...{ recipient_name, recipient_phone, comment },
    courier_reference: address.courier_reference ?? '',
    office: { department_code, department_schedule, department_street },
  };
}

/** How much of each item is wanted, a field each: two colleagues may change different ones. */
const takeItems = ({ items }: MerchOrder) =>
  Object.fromEntries(
    items.map(({ merch_product_id: id, quantity }) => [`item ${id}`, String(quantity ?? '')]),
  );

/** A new order begins where the newest one went. */
export function getNewOrder(state: RootState): OrderForm {
  const newest = getMerchOrderLastItem(state);
  return newest ? takeParcel(newest, isBYCountry(state)) : NO_ORDER;
}

const NOTHING: Partial<OrderForm> = {};

/**
 * An order of packaging. A new one waits like a basket from its first item on: it is sent by `newOrder`, and only what was
 * typed of it is kept.
 */
export const orderForm = defineForm({
  name: 'packaging',
  read: (id: number | undefined) => fetchOrder(id!),
  record: (state, id): Partial<OrderForm> | undefined => {
    if (!id) return NOTHING;
    const order = getMerchOrderItem(state, id);
    return order && { ...takeParcel(order, isBYCountry(state)), ...takeItems(order) };
  },
  isReached: holdsPhone('recipient_phone'),
  send:
    (whole, { about: id }) =>
    (dispatch, getState) =>
      dispatch(orderCreateUpdate(createOrderBody(whole as OrderForm, isBYCountry(getState()), id))),
  tell: (ending) => tellSeen(() => tellUnsaved(ending)),
});
