import { countSent } from '@/core/answers/readers';
import { lay } from '@/core/answers/lay';
import { combineReducers } from '@/core/store/combineReducers';
import { createFetchingReducer, createReducer, on, onAnswer } from '@/core/store/reducerToolkit';
import { furtherRentOffers, offersLook, renting, rentOffers } from '@/store/products/rentRequests';
import type { RentAnswer, RentItem } from '@/store/products/types';

export const RENT_PAGE_SIZE = 15;

export interface RentDetails {
  items: RentItem[];
  /** The last page has come. */
  isFull: boolean;
  text: { title: string; desc: string };
}

function takePage(state: RentDetails, answer: RentAnswer, heldItems: RentItem[]): RentDetails {
  const received = answer.items ?? [];
  return {
    ...state,
    ...answer,
    // Whatever couldn't be read isn't counted when the next page is asked for, which then begins with some of this one.
    items: [...new Map([...heldItems, ...received].map((item) => [String(item.id), item])).values()],
    isFull: countSent(received) < RENT_PAGE_SIZE,
  };
}

export const rent = combineReducers({
  fetchStatus: createFetchingReducer(rentOffers),
  additionalItemsFetchStatus: createFetchingReducer(furtherRentOffers),
  filters: createReducer<{ id: string; name: string }[]>(
    [],
    on(rentOffers, (state, { filters }) =>
      filters ? Object.entries(filters).map(([id, name]) => ({ id, name })) : state,
    ),
  ),
  details: createReducer<RentDetails>(
    { items: [], isFull: false, text: { title: '', desc: '' } },
    on(rentOffers, (state, answer) => takePage(state, answer, [])),
    on(furtherRentOffers, (state, answer, { offset }) =>
      // The same page may have come already.
      offset === state.items.length ? takePage(state, answer, state.items) : state,
    ),
    on(offersLook, (state, { items = [] }) => ({
      ...state,
      items: state.items.map((held) => items.find(({ id }) => String(id) === String(held.id)) ?? held),
    })),
    onAnswer(renting, (state, answer, { id: rentedID }) => {
      const isRented = ({ id }: RentItem) => String(id) === String(rentedID);
      if (!state.items.some(isRented)) return state;
      return {
        ...state,
        items: state.items.map((item) =>
          isRented(item)
            ? { ...(answer ? lay<RentItem>(item, answer) : item), id: item.id, rented: true }
            : item,
        ),
      };
    }),
  ),
});
