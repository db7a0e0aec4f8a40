import {
  AUTH_LOGIN,
  AUTH_LOGOUT,
  REGISTRATION_SUBMIT,
  SHOP_FILIAL_SWITCH,
  TABS_NEWS,
} from '@/core/store/actionTypes';
import { fulfilled } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import type { AppAction } from '@/core/store/types';
import type { SessionResult } from '@/store/sessionTypes';

type Slices = Record<string, unknown>;

/** What another tab of the browser has changed. */
export interface TabsNews {
  slices: Slices;
  /** It has left for another session or branch. */
  hasMoved: boolean;
}

type RootReducer = (state: Slices | undefined, action: AppAction) => Slices;

/** What belongs to the phone, whoever uses it. Everything else is the shop's or its user's. */
const OF_THE_PHONE = [
  'adjust',
  'auth',
  'centrifuge',
  'changes',
  'geo',
  'navigation',
  'net',
  'notification',
  'owner',
  'permissions',
  'productPhotoHint',
  'rateModal',
  'registration',
  'rentInitialModal',
  'setting',
  'smsConfirmation',
  'training',
  'unfinished',
  'updater',
];

/** Notices that a user has put away. They are still away when the same user comes back. */
const OF_THE_USER = [
  'floristAppointBlock',
  'late',
  'ordersLimit',
  'ordersSmsDelay',
  'qvDelivery',
  'vorly',
  'workplace',
];

/** The people, the branches and the rights are the same in each branch of a shop. */
const OF_ALL_BRANCHES = ['role', 'shop', 'userNew', 'staff'];

const keep = (state: Slices, names: string[]): Slices =>
  Object.fromEntries(Object.entries(state).filter(([name]) => names.includes(name) || name.startsWith('_')));

const ENTRIES = [fulfilled(AUTH_LOGIN), fulfilled(REGISTRATION_SUBMIT)];

/** The user whose data the store holds; 0 when there is none yet. */
export const owner = (state = 0, action: AppAction): number =>
  ENTRIES.includes(action.type) ? Number(getResult<SessionResult>(action)?.m_id) || state : state;

/** What may stay as it is when the action comes. */
function findKept(state: Slices, action: AppAction): string[] | undefined {
  if (ENTRIES.includes(action.type)) return owner(0, action) === state.owner ? undefined : OF_THE_PHONE;
  if (action.type === fulfilled(AUTH_LOGOUT)) return [...OF_THE_PHONE, ...OF_THE_USER];
  if (action.type === fulfilled(SHOP_FILIAL_SWITCH)) {
    return [...OF_THE_PHONE, ...OF_THE_USER, ...OF_ALL_BRANCHES];
  }
  if (action.type === TABS_NEWS) {
    const { slices, hasMoved } = action.payload as TabsNews;
    if (hasMoved) return slices.owner === state.owner ? [...OF_THE_PHONE, ...OF_THE_USER] : OF_THE_PHONE;
  }
  return undefined;
}

/**
 * No shop ever sees another one's data: when the user or the shop changes, every slice starts anew that isn't named
 * above. A new slice can't forget it.
 */
export const forgetFormerShop =
  (reduce: RootReducer): RootReducer =>
  (state, action) => {
    const kept = state && findKept(state, action);
    const rest = state && kept ? keep(state, kept) : state;
    const news = action.type === TABS_NEWS && (action.payload as TabsNews).slices;
    return reduce(news ? { ...rest, ...news } : rest, action);
  };
