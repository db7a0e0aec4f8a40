import { combineReducers } from 'redux';

import {
  PRODUCTS_AI_DESC_CHECK,
  PRODUCTS_AI_DESC_GENERATE,
  PRODUCTS_AI_DESC_RESET,
} from '@/core/store/actionTypes';
import { createFetchingReducer, createReducer, fulfilled } from '@/core/store/reducerToolkit';
import type { AppAction } from '@/core/store/types';
import type { AiDescription } from '@/store/products/types';

/** These answers carry their values beside the usual `result`. */
const dataOf = (action: AppAction) =>
  (action.payload as { data?: { data?: Partial<AiDescription> } } | undefined)?.data?.data;

const permission = (state: AiDescription, data: Partial<AiDescription>) => ({
  countUseChatgptLeft: data.countUseChatgptLeft ?? state.countUseChatgptLeft,
  canUseGeneration: data.canUseGeneration ?? state.canUseGeneration,
});

export const aiDesc = combineReducers({
  fetchStatus: createFetchingReducer([PRODUCTS_AI_DESC_CHECK, PRODUCTS_AI_DESC_GENERATE]),
  data: createReducer<AiDescription>(
    { description: '', countUseChatgptLeft: 0, canUseGeneration: false, generationsNumber: 0 },
    {
      [PRODUCTS_AI_DESC_RESET]: (state) => ({ ...state, description: '' }),
      [fulfilled(PRODUCTS_AI_DESC_CHECK)]: (state, action) => {
        const data = dataOf(action);
        return data ? { ...permission(state, data), description: '', generationsNumber: 0 } : state;
      },
      [fulfilled(PRODUCTS_AI_DESC_GENERATE)]: (state, action) => {
        const data = dataOf(action);
        if (!data) return state;
        return {
          ...permission(state, data),
          description: data.description ?? '',
          generationsNumber: state.generationsNumber + 1,
        };
      },
    },
  ),
});
