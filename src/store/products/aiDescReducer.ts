import { combineReducers } from '@/core/store/combineReducers';
import { PRODUCTS_AI_DESC_RESET } from '@/core/store/actionTypes';
import { createFetchingReducer, createReducer, fulfilled } from '@/core/store/reducerToolkit';
import type { AppAction } from '@/core/store/types';
import { descriptionCheck, generatedDescription } from '@/store/products/productFormRequests';
import { aiPermission, type AiDescription } from '@/store/products/types';

const dataOf = (action: AppAction) =>
  aiPermission((action.payload as { data?: { data?: unknown } } | undefined)?.data?.data);

const permission = (state: AiDescription, data: Partial<AiDescription>) => ({
  countUseChatgptLeft: data.countUseChatgptLeft ?? state.countUseChatgptLeft,
  canUseGeneration: data.canUseGeneration ?? state.canUseGeneration,
});

export const aiDesc = combineReducers({
  fetchStatus: createFetchingReducer([descriptionCheck, generatedDescription]),
  data: createReducer<AiDescription>(
    { description: '', countUseChatgptLeft: 0, canUseGeneration: false, generationsNumber: 0 },
    {
      [PRODUCTS_AI_DESC_RESET]: (state) => ({ ...state, description: '' }),
      // The values stand where no other answer has them.
      [fulfilled(descriptionCheck.type)]: (state, action) => {
        const data = dataOf(action);
        return data ? { ...permission(state, data), description: '', generationsNumber: 0 } : state;
      },
      [fulfilled(generatedDescription.type)]: (state, action) => {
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
