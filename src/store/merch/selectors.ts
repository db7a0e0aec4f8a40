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
