import { combineReducers } from 'redux';

import {
  AUTH_CHECK,
  AUTH_LOGIN,
  CHATS_TICKET_RESET_CENT,
  CHATS_TICKET_UPDATE,
  CHATS_TICKET_UPDATE_CENT,
  SHOP_FETCH,
} from '@/core/store/actionTypes';
import { createReducer, createSubmitReducer, fulfilled, onDone } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import type { SupportTicket } from '@/store/chats/chatRecords';
import { ticketOpening, ticketRating, ticketReopening } from '@/store/chats/chatRequests';
import type { ShopWithChat, SupportManager } from '@/store/chats/shopWithChat';

const NO_TICKET: SupportTicket = {};
const noTicket = () => NO_TICKET;
const ticketOf = (payload: unknown) => (payload as { data?: SupportTicket } | undefined)?.data;

/** The shop's current question to the marketplace's support. */
export const ticket = combineReducers({
  updateStatus: createSubmitReducer([ticketOpening, ticketRating, ticketReopening]),
  isEnabled: createReducer<boolean>(
    true,
    fulfilled<boolean>([AUTH_CHECK, AUTH_LOGIN, SHOP_FETCH], (state, action) => {
      const result = getResult<ShopWithChat>(action);
      return result ? Boolean(result.is_ticket_enabled) : state;
    }),
  ),
  data: createReducer<SupportTicket>(NO_TICKET, onDone(ticketRating, noTicket), {
    [fulfilled(AUTH_CHECK)]: noTicket,
    [CHATS_TICKET_UPDATE]: (state, { payload }) => ticketOf(payload) ?? state,
    [CHATS_TICKET_UPDATE_CENT]: (state, { payload }) => ({ ...state, ...ticketOf(payload) }),
    [CHATS_TICKET_RESET_CENT]: noTicket,
  }),
  supportManagers: createReducer<Record<string, SupportManager>>(
    {},
    {
      [fulfilled(SHOP_FETCH)]: (state, action) => {
        const managers = getResult<ShopWithChat>(action)?.misc?.chat?.managers;
        return managers?.length
          ? Object.fromEntries(managers.map((manager) => [manager.id, manager]))
          : state;
      },
    },
  ),
});
