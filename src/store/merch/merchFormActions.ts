import {
  MERCH_FORM_ADD_ITEM,
  MERCH_FORM_CLEAR,
  MERCH_FORM_ORDER_EDIT_PREPARE,
  MERCH_FORM_PICK_CDEK_PVZ,
  MERCH_FORM_PREFILL,
  MERCH_FORM_REMOVE_ITEM,
  MERCH_FORM_UPDATE_ADDRESS,
  MERCH_FORM_UPDATE_ADDRESS_BEL,
  MERCH_FORM_UPDATE_DELIVERY_TYPE,
  MERCH_FORM_UPDATE_DETAILS,
  MERCH_FORM_UPDATE_ITEM,
} from '@/core/store/actionTypes';
import { getMerchForm, getMerchOrderItem, getMerchOrderLastItem } from '@/store/merch/selectors';
import type { BelAddress, CdekDepartment, MerchDeliveryAddress, MerchItem } from '@/store/merch/types';
import { isBYCountry } from '@/store/shop/countrySelectors';
import type { AppThunk } from '@/store/types';

/** The screens show the filled form only after this while. */
const PREPARING = 200;

const NO_OFFICE: CdekDepartment = { department_code: '', department_schedule: '', department_street: '' };

export const merchFormAddItem = (item: MerchItem) => ({ type: MERCH_FORM_ADD_ITEM, payload: { item } });

export const merchFormRemoveItem = (id: number) => ({ type: MERCH_FORM_REMOVE_ITEM, payload: { id } });

export const merchFormUpdateItem = (id: number, quantity: string, hasCountError = false) => ({
  type: MERCH_FORM_UPDATE_ITEM,
  payload: { id, quantity, hasCountError },
});

export const merchFormClear = () => ({ type: MERCH_FORM_CLEAR });

export const merchFormUpdateAddress = (field: keyof MerchDeliveryAddress, value: string) => ({
  type: MERCH_FORM_UPDATE_ADDRESS,
  payload: { field, value },
});

export const merchFormUpdateAddressBel = (field: keyof BelAddress, value: string) => ({
  type: MERCH_FORM_UPDATE_ADDRESS_BEL,
  payload: { field, value },
});

/** Chooses a pick-up office; without one, none is chosen any more. */
export const merchFormPickCDEK_PVZ = (office: CdekDepartment = NO_OFFICE) => ({
  type: MERCH_FORM_PICK_CDEK_PVZ,
  payload: { ...office },
});

export const merchFormUpdateDetails = (field: keyof CdekDepartment | 'courier_reference', value: string) => ({
  type: MERCH_FORM_UPDATE_DETAILS,
  payload: { field, value },
});

export const merchFormUpdateDeliveryType = (deliveryType: number) => ({
  type: MERCH_FORM_UPDATE_DELIVERY_TYPE,
  payload: { deliveryType },
});

/** Loads an order into the form to change a part of it. Resolves with whether the order is known. */
export const merchFormOrderEditPrepare =
  (id: number): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const order = getMerchOrderItem(getState(), id);
    if (order) {
      const isBelCountry = isBYCountry(getState());
      dispatch({ type: MERCH_FORM_ORDER_EDIT_PREPARE, payload: { order, isBelCountry } });
    }
    return new Promise((resolve) => setTimeout(() => resolve(Boolean(order)), PREPARING));
  };

/** Begins a new order where the newest one goes to, unless an address was typed already. */
export const merchFormPrefill = (): AppThunk => (dispatch, getState) => {
  const order = getMerchOrderLastItem(getState());
  const { deliveryType, deliveryAddress } = getMerchForm(getState());
  if (!order || deliveryType || deliveryAddress.address) return;
  dispatch({ type: MERCH_FORM_PREFILL, payload: { order, isBelCountry: isBYCountry(getState()) } });
};
