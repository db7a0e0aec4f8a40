import {
  MERCH_FORM_ADD_ITEM,
  MERCH_FORM_CLEAR,
  MERCH_FORM_ORDER_EDIT_PREPARE,
  MERCH_FORM_PICK_CDEK_PVZ,
  MERCH_FORM_PREFILL,
  MERCH_FORM_REMOVE_ITEM,
  MERCH_FORM_RESUME,
  MERCH_FORM_UPDATE_ADDRESS,
  MERCH_FORM_UPDATE_ADDRESS_BEL,
  MERCH_FORM_UPDATE_DELIVERY_TYPE,
  MERCH_FORM_UPDATE_DETAILS,
  MERCH_FORM_UPDATE_ITEM,
} from '@/core/store/actionTypes';
import { createReducer } from '@/core/store/reducerToolkit';
import type { AppAction } from '@/core/store/types';
import { isTooMuch } from '@/store/merch/isTooMuch';
import { DELIVERY_TYPE, FIRST_BEL_CHOICES } from '@/store/merch/merchConstants';
import type {
  BelAddress,
  CdekDepartment,
  MerchAddressHint,
  MerchForm,
  MerchFormItem,
  MerchItem,
  MerchOrder,
} from '@/store/merch/types';

export interface OrderPayload {
  order?: MerchOrder;
  isBelCountry: boolean;
}

/** A new order that was begun earlier. */
export interface ResumedOrder {
  form: MerchForm;
  hint: MerchAddressHint;
}

const NO_ORDER: MerchForm = {
  deliveryType: 0,
  deliveryAddress: { address: '', recipient_name: '', recipient_phone: '', comment: '' },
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
  deliveryDetails: {
    courier_reference: '',
    department_code: '',
    department_schedule: '',
    department_street: '',
  },
  items: [],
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

/** The form as an earlier order filled it. A new order asks for the hours and street of its pick-up office anew. */
const takeOrder = (order: MerchOrder, isBelCountry: boolean, items: MerchFormItem[]): MerchForm => ({
  deliveryType: order.delivery_type,
  deliveryAddress: {
    address: order.address.result ?? '',
    recipient_name: order.recipient_name,
    recipient_phone: order.recipient_phone,
    comment: order.comment,
  },
  belAddress: isBelCountry ? takeBelAddress(order.address) : {},
  deliveryDetails: {
    courier_reference: order.address.courier_reference ?? '',
    department_code: order.address.department_code ?? '',
  },
  items,
});

/** The first of an item may be one too many: it is sold out. */
const takeOne = (item: MerchItem): MerchFormItem => ({
  ...item,
  quantity: '1',
  ...(isTooMuch(item, '1') && { hasCountError: true }),
});

const payloadOf = <T>(action: AppAction) => action.payload as T;

interface FieldPayload {
  field: string;
  value: string;
}

/** The merch order being filled in. */
export const form = createReducer<MerchForm>(NO_ORDER, {
  [MERCH_FORM_CLEAR]: () => NO_ORDER,
  [MERCH_FORM_RESUME]: (_state, action) => payloadOf<ResumedOrder>(action).form,
  [MERCH_FORM_ADD_ITEM]: (state, action) => ({
    ...state,
    items: [...state.items, takeOne(payloadOf<{ item: MerchItem }>(action).item)],
  }),
  [MERCH_FORM_REMOVE_ITEM]: (state, action) => ({
    ...state,
    items: state.items.filter(({ id }) => id !== payloadOf<{ id: number }>(action).id),
  }),
  [MERCH_FORM_UPDATE_ITEM]: (state, action) => {
    const { id, quantity, hasCountError } =
      payloadOf<Pick<MerchFormItem, 'id' | 'quantity' | 'hasCountError'>>(action);
    if (!state.items.some((item) => item.id === id)) return state;
    return {
      ...state,
      items: state.items.map((item) => (item.id === id ? { ...item, quantity, hasCountError } : item)),
    };
  },
  [MERCH_FORM_UPDATE_ADDRESS]: (state, action) => {
    const { field, value } = payloadOf<FieldPayload>(action);
    return { ...state, deliveryAddress: { ...state.deliveryAddress, [field]: value } };
  },
  [MERCH_FORM_UPDATE_ADDRESS_BEL]: (state, action) => {
    const { field, value } = payloadOf<FieldPayload>(action);
    return {
      ...state,
      deliveryType: state.deliveryType || DELIVERY_TYPE.BEL_POST,
      belAddress: { ...state.belAddress, [field]: value },
    };
  },
  [MERCH_FORM_PICK_CDEK_PVZ]: (state, action) => ({
    ...state,
    deliveryDetails: { ...state.deliveryDetails, ...payloadOf<CdekDepartment>(action) },
  }),
  [MERCH_FORM_UPDATE_DETAILS]: (state, action) => {
    const { field, value } = payloadOf<FieldPayload>(action);
    return { ...state, deliveryDetails: { ...state.deliveryDetails, [field]: value } };
  },
  [MERCH_FORM_UPDATE_DELIVERY_TYPE]: (state, action) => ({
    ...state,
    deliveryType: payloadOf<{ deliveryType: number }>(action).deliveryType,
  }),
  [MERCH_FORM_ORDER_EDIT_PREPARE]: (state, action) => {
    const { order, isBelCountry } = payloadOf<OrderPayload>(action);
    if (!order) return state;
    const items = order.items.map(({ merch_product_id: id, quantity, ...item }) => ({
      ...item,
      id,
      quantity: String(quantity ?? ''),
    }));
    const form = takeOrder(order, isBelCountry, items);
    const { department_schedule, department_street } = order.address;
    // It goes back whole, also when only the items are changed.
    const deliveryDetails = { ...form.deliveryDetails, department_schedule, department_street };
    return { ...form, deliveryDetails };
  },
  [MERCH_FORM_PREFILL]: (state, action) => {
    const { order, isBelCountry } = payloadOf<OrderPayload>(action);
    return order ? takeOrder(order, isBelCountry, state.items) : state;
  },
});
