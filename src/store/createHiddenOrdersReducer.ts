import { createReducer, fulfilled } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import { KNOWN_USER_TYPES, type SessionResult } from '@/store/sessionTypes';

const toIds = (orders: { id?: unknown }[]) => orders.map(({ id }) => parseInt(String(id), 10));

/** The ids of orders for which the user has put a notice away. Orders that have left the shop are forgotten. */
export const createHiddenOrdersReducer = (hideType: string) =>
  createReducer<number[]>([], {
    [hideType]: (state, { payload }) => {
      const [id] = toIds([payload ?? {}]);
      return !id || state.includes(id) ? state : [...state, id];
    },
    ...fulfilled<number[]>(KNOWN_USER_TYPES, (state, action) => {
      const result = getResult<SessionResult>(action);
      if (!result) return state;
      const current = toIds(result.orders?.actual ?? []);
      return state.every((id) => current.includes(id)) ? state : state.filter((id) => current.includes(id));
    }),
  });
