import { dayjs } from '@/core/time/dayjs';
import { SERVER_STATUS } from '@/store/ordersNew/orderConstants';
import { getOrders } from '@/store/ordersNew/selectors';
import { isUserShopOfficer } from '@/store/role/selectors';
import type { TrainingFlag } from '@/store/training/reducer';
import type { RootState } from '@/store/types';

/** Shops that are older than the hints know their way around. */
const FIRST_HINTS = dayjs('2018-07-16').unix();

const ENOUGH_PRODUCTS = 5;

export const getTrainingStatus = (state: RootState) =>
  isUserShopOfficer(state) && state.shop.regTime > FIRST_HINTS;

/** Whether a hint of the order screen is shown. */
export const getOrderTrainingStatus = (state: RootState, flag: TrainingFlag) =>
  getTrainingStatus(state) && state.training[flag] && state.products.list.items.size < ENOUGH_PRODUCTS;

/** Whether the orders list explains the shop's first order. */
export const getFirstOrderHelperStatus = (state: RootState) =>
  getTrainingStatus(state) &&
  state.training.showFirstOrderHelper &&
  getOrders(state).filter(({ status }) => status === SERVER_STATUS.NEW).length === 1;
