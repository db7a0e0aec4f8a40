import { createReducer, on } from '@/core/store/reducerToolkit';
import { KNOWN_USERS } from '@/store/sessionRequests';

const toIds = (orders: { id?: unknown }[]) => orders.map(({ id }) => parseInt(String(id), 10));

/** The ids of orders for which the user has put a notice away. Orders that have left the shop are forgotten. */
export const createHiddenOrdersReducer = (hideType: string) =>
  createReducer<number[]>(
    [],
    {
      [hideType]: (state, { payload }) => {
        const [id] = toIds([payload ?? {}]);
        return !id || state.includes(id) ? state : [...state, id];
      },
    },
    on(KNOWN_USERS, (state, { orders }) => {
      const current = toIds(orders?.actual ?? []);
      return state.every((id) => current.includes(id)) ? state : state.filter((id) => current.includes(id));
    }),
  );
