import { lay } from '@/core/answers/lay';
import { combineReducers } from '@/core/store/combineReducers';
import {
  CHATS_TICKET_RESET_CENT,
  CHATS_TICKET_UPDATE,
  CHATS_TICKET_UPDATE_CENT,
} from '@/core/store/actionTypes';
import { createReducer, on, onDone, take } from '@/core/store/reducerToolkit';
import type { SupportTicket } from '@/store/chats/chatRecords';
import { ticketRating } from '@/store/chats/chatRequests';
import type { SupportManager } from '@/store/chats/chatSettings';
import { login, sessionCheck } from '@/store/sessionRequests';
import { shopRecord } from '@/store/shop/shopRequests';

const NO_TICKET: SupportTicket = {};
const noTicket = () => NO_TICKET;
const ticketOf = (payload: unknown) => (payload as { data?: SupportTicket } | undefined)?.data;

/** The shop's current question to the marketplace's support. */
export const ticket = combineReducers({
  isEnabled: createReducer<boolean>(
    true,
    on([login, sessionCheck], (_state, answer) => !!answer.is_ticket_enabled),
    on(shopRecord, (_state, answer) => !!answer.is_ticket_enabled),
  ),
  data: createReducer<SupportTicket>(NO_TICKET, onDone(ticketRating, noTicket), {
    [CHATS_TICKET_UPDATE]: (state, { payload }) => ticketOf(payload) ?? state,
    [CHATS_TICKET_UPDATE_CENT]: (state, { payload }) => lay(state, ticketOf(payload) ?? state),
    [CHATS_TICKET_RESET_CENT]: noTicket,
  }),
  supportManagers: createReducer<Record<string, SupportManager>>(
    {},
    take(shopRecord, ({ misc }) => {
      const managers = misc?.chat?.managers;
      return managers?.length
        ? Object.fromEntries(managers.map((manager) => [manager.id, manager]))
        : undefined;
    }),
  ),
});
