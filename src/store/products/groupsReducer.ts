import { combineReducers } from '@/core/store/combineReducers';
import { createFetchingReducer, createReducer, on } from '@/core/store/reducerToolkit';
import { allGroups, shopGroups } from '@/store/products/productRequests';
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

/** Nothing when the answer has no groups. */
function takeGroups({ groups }: GroupsAnswer): AllGroups | null {
  if (!groups?.length) return null;
  const entries = groups.map((group, position) => [group.id, { ...group, position }] as const);
  return { isReady: true, groups: Object.fromEntries(entries) };
}

export const groupsAndTypes = combineReducers({
  fetchStatus: createFetchingReducer(shopGroups),
  data: createReducer<ShopGroups>(
    { isReady: false, groups: {}, lastUsed: [] },
    on(shopGroups, (state, answer) => {
      const taken = takeGroups(answer);
      return taken ? { ...taken, lastUsed: answer.last_added ?? [] } : state;
    }),
  ),
  allGroupsData: createReducer<AllGroups>(
    { isReady: false, groups: {} },
    on(allGroups, (state, answer) => takeGroups(answer) ?? state),
  ),
});
