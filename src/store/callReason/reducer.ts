import { combineReducers } from 'redux';

import { CALL_REASON_FETCH } from '@/core/actionTypes';
import { createReducer, fulfilled, updateStateWithApiData } from '@/core/reducerToolkit';

export interface CallReasons {
  sender: string[];
  receiver: string[];
}

interface ReasonsAnswer {
  sender_call_reasons?: string[];
  recipient_call_reasons?: string[];
}

/** What shops call the people of an order about. */
export const callReason = combineReducers({
  items: createReducer<CallReasons>(
    { sender: [], receiver: [] },
    {
      [fulfilled(CALL_REASON_FETCH)]: updateStateWithApiData(
        (_state, result: ReasonsAnswer | null) =>
          result && { sender: result.sender_call_reasons, receiver: result.recipient_call_reasons },
      ),
    },
  ),
});
