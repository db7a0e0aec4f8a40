import { combineReducers } from 'redux';

import {
  PRODUCTS_RENT,
  PRODUCTS_RENT_FETCH_ADDITIONAL,
  PRODUCTS_TO_RENT_PRODUCT,
} from '@/core/store/actionTypes';
import { createFetchingReducer, createReducer, fulfilled, pending } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import type { AppAction } from '@/core/store/types';
import type { RentAnswer, RentItem } from '@/store/products/types';

export const RENT_PAGE_SIZE = 15;

export interface RentDetails {
  items: RentItem[];
  /** The last page has come. */
  isFull: boolean;
  text: { title: string; desc: string };
  /** The filter that the list is asked for now. */
  askedFilter?: unknown;
}

/** Takes a page in, unless another filter was chosen while it was on its way. */
function takePage(state: RentDetails, action: AppAction, heldItems: RentItem[]): RentDetails {
  const result = getResult<RentAnswer>(action);
  if (!result || action.meta?.filter !== state.askedFilter) return state;
  const received = result.items ?? [];
  return {
    ...state,
    ...result,
    items: [...heldItems, ...received],
    isFull: received.length < RENT_PAGE_SIZE,
  };
}

export const rent = combineReducers({
  fetchStatus: createFetchingReducer(PRODUCTS_RENT),
  additionalItemsFetchStatus: createFetchingReducer(PRODUCTS_RENT_FETCH_ADDITIONAL),
  filters: createReducer<{ id: string; name: string }[]>([], {
    [fulfilled(PRODUCTS_RENT)]: (state, action) => {
      const filters = getResult<RentAnswer>(action)?.filters;
      return filters ? Object.entries(filters).map(([id, name]) => ({ id, name })) : state;
    },
  }),
  details: createReducer<RentDetails>(
    { items: [], isFull: false, text: { title: '', desc: '' } },
    {
      [pending(PRODUCTS_RENT)]: (state, { meta }) => ({ ...state, askedFilter: meta?.filter }),
      [fulfilled(PRODUCTS_RENT)]: (state, action) => takePage(state, action, []),
      [fulfilled(PRODUCTS_RENT_FETCH_ADDITIONAL)]: (state, action) => takePage(state, action, state.items),
      [fulfilled(PRODUCTS_TO_RENT_PRODUCT)]: (state, action) => {
        const result = getResult<Partial<RentItem>>(action);
        const isRented = ({ id }: RentItem) => String(id) === String(result?.id);
        if (!state.items.some(isRented)) return state;
        return {
          ...state,
          items: state.items.map((item) =>
            isRented(item) ? { ...item, ...result, id: item.id, rented: true } : item,
          ),
        };
      },
    },
  ),
});
