import { combineReducers } from 'redux';

import { PRODUCTS_ALL_GROUPS_TYPES_FETCH, PRODUCTS_GROUPS_TYPES_FETCH } from '@/core/store/actionTypes';
import { createFetchingReducer, createReducer, fulfilled } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import type { AppAction } from '@/core/store/types';
import type { GroupsAnswer, ProductGroup } from '@/store/products/types';

/** By group id; `position` is the group's place in the server's list. */
export type GroupsById = Record<string, ProductGroup & { position: number }>;

interface AllGroups {
  isReady: boolean;
  groups: GroupsById;
}

interface ShopGroups extends AllGroups {
  /** The groups used last. */
  lastUsed: number[];
}

function takeGroups(action: AppAction): (AllGroups & { answer: GroupsAnswer }) | null {
  const answer = getResult<GroupsAnswer>(action);
  if (!Array.isArray(answer?.groups) || answer.groups.length === 0) return null;
  const groups = answer.groups.map((group, position) => [group.id, { ...group, position }] as const);
  return { isReady: true, groups: Object.fromEntries(groups), answer };
}

export const groupsAndTypes = combineReducers({
  fetchStatus: createFetchingReducer(PRODUCTS_GROUPS_TYPES_FETCH),
  data: createReducer<ShopGroups>(
    { isReady: false, groups: {}, lastUsed: [] },
    {
      [fulfilled(PRODUCTS_GROUPS_TYPES_FETCH)]: (state, action) => {
        const taken = takeGroups(action);
        if (!taken) return state;
        return { isReady: true, groups: taken.groups, lastUsed: taken.answer.last_added ?? [] };
      },
    },
  ),
  allGroupsData: createReducer<AllGroups>(
    { isReady: false, groups: {} },
    {
      [fulfilled(PRODUCTS_ALL_GROUPS_TYPES_FETCH)]: (state, action) => {
        const taken = takeGroups(action);
        return taken ? { isReady: true, groups: taken.groups } : state;
      },
    },
  ),
});
