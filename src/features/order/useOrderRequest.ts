import { useContext } from 'react';

import { useRequest } from '@/store/useRequest';

import { OpenOrder } from './OpenOrder';

interface Options {
  /** The caller shows by itself what went wrong, as long as the order is on screen. */
  isQuiet?: boolean;
}

/** `useRequest` for the parts of an order: nothing follows once the user has left that order. */
export const useOrderRequest = ({ isQuiet }: Options = {}) =>
  useRequest({ isQuiet, isOpen: useContext(OpenOrder) });
