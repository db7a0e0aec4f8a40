import {
  AUTH_LOGIN,
  AUTH_LOGOUT,
  REGISTRATION_SUBMIT,
  SHOP_FILIAL_SWITCH,
  TABS_NEWS,
} from '@/core/store/actionTypes';
import { combineReducers, type Reducer } from '@/core/store/combineReducers';
import { fulfilled, rejected } from '@/core/store/reducerToolkit';
import { kept, ofPhone, type Owner, type SliceMap } from '@/core/store/slice';
import { getResult } from '@/core/request/envelope';
import type { AppAction } from '@/core/store/types';
import type { SessionResult } from '@/store/sessionTypes';
import type { RootState } from '@/store/types';
import { joinBranch } from '@/store/workplace/joinBranch';

type Slices = Record<string, unknown>;

/** What another tab of the browser has changed. */
export interface TabsNews {
  slices: Slices;
  /** It has left for another session or branch. */
  hasMoved: boolean;
}

const ENTRIES = [fulfilled(AUTH_LOGIN), fulfilled(REGISTRATION_SUBMIT)];

/** Also when it fails: the server may have done it. */
export const BRANCH_MOVES = [fulfilled(SHOP_FILIAL_SWITCH), rejected(SHOP_FILIAL_SWITCH)];

const readUser = (action: AppAction): number | undefined =>
  ENTRIES.includes(action.type) ? Number(getResult<SessionResult>(action)?.m_id) || undefined : undefined;

/** The user whose data the store holds; 0 when there is none yet. */
const reducer = (state = 0, action: AppAction): number => readUser(action) ?? state;

export const owner = kept(ofPhone(reducer));

/** What may stay as it is when the action comes, by whose it is. Without an answer everything does. */
function findStaying(state: Slices, action: AppAction): Owner[] | undefined {
  if (ENTRIES.includes(action.type)) return readUser(action) === state.owner ? undefined : ['phone'];
  if (action.type === fulfilled(AUTH_LOGOUT)) return ['phone', 'user'];
  if (BRANCH_MOVES.includes(action.type)) return ['phone', 'user', 'shop'];
  if (action.type === TABS_NEWS) {
    const { slices, hasMoved } = action.payload as TabsNews;
    if (hasMoved) return slices.owner === state.owner ? ['phone', 'user'] : ['phone'];
  }
  return undefined;
}

/**
 * The reducer of all slices. No shop ever sees another one's data: when the user or the shop changes, every slice starts
 * anew that doesn't say that it lasts longer.
 */
export function forgetFormerShop(slices: SliceMap) {
  const reduce = combineReducers(slices) as Reducer<Slices>;
  const stays = (owners: Owner[], name: string) => name.startsWith('_') || owners.includes(slices[name]?.of);
  const keep = (state: Slices, owners: Owner[]): Slices =>
    Object.fromEntries(Object.entries(state).filter(([name]) => stays(owners, name)));

  return (state: Slices | undefined, action: AppAction): Slices => {
    const staying = state && findStaying(state, action);
    const rest = state && staying ? keep(state, staying) : state;
    const news = action.type === TABS_NEWS && (action.payload as TabsNews).slices;
    const next = reduce(news ? { ...rest, ...news } : rest, action);
    return state ? (joinBranch(state as unknown as RootState, next as unknown as RootState) as Slices) : next;
  };
}
