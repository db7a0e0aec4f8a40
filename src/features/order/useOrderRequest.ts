import { useContext } from 'react';

import { getFirstError } from '@/core/request/envelope';
import type { Outcome } from '@/core/store/types';
import { WRONG_CDEK_KEY } from '@/store/ordersNew/orderConstants';
import { useRequest } from '@/store/useRequest';

import { OpenOrder } from './OpenOrder';

interface Options {
  /** The caller shows by itself what went wrong, as long as the order is on screen. */
  isQuiet?: boolean;
}

/** The screen of the order tells what to do about it. */
const isExplained = ({ value }: Outcome) =>
  Number(getFirstError({ payload: value })?.code) === WRONG_CDEK_KEY;

/** `useRequest` for the parts of an order: nothing follows once the user has left that order. */
export const useOrderRequest = ({ isQuiet }: Options = {}) =>
  useRequest({ isQuiet, isOpen: useContext(OpenOrder), isExplained });
