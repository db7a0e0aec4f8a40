import type { RootState } from '@/store/types';

export const getMerchOrdersList = (state: RootState) => state.merch.orders.list;
export const getMerchOrdersListPage = (state: RootState) => state.merch.orders.page;
export const isMerchOrdersListFetching = (state: RootState) => state.merch.orders.fetchStatus.isLoading;
export const getMerchOrderItem = (state: RootState, id?: number) =>
  state.merch.orders.list.find((order) => order.id === id);
/** The newest order: the server lists it first. */
export const getMerchOrderLastItem = (state: RootState) => state.merch.orders.list.at(0);

export const getMerchItemsList = (state: RootState) => state.merch.items.list;
export const isMerchItemsListFetching = (state: RootState) => state.merch.items.fetchStatus.isLoading;
export const getMerchItem = (state: RootState, id?: number) =>
  state.merch.items.list.find((item) => item.id === id);

export const getMerchForm = (state: RootState) => state.merch.form;
export const getMerchFormItems = (state: RootState) => state.merch.form.items;
export const getMerchFormItem = (state: RootState, id?: number) =>
  state.merch.form.items.find((item) => item.id === id);
export const getMerchFormDeliveryType = (state: RootState) => state.merch.form.deliveryType;
export const getMerchFormAddressData = (state: RootState) => state.merch.form.deliveryAddress;
export const getMerchFormAddressBel = (state: RootState) => state.merch.form.belAddress;
export const getMerchFormDeliveryDetails = (state: RootState) => state.merch.form.deliveryDetails;
export const getMerchFormAddressHintData = (state: RootState) => state.merch.addressAutocomplete.data;
export const isMerchFormAddressHintFetching = (state: RootState) =>
  state.merch.addressAutocomplete.fetchStatus.isLoading;
export const isMerchFormFetching = (state: RootState) => state.merch.formFetchStatus.isLoading;
