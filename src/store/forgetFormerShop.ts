import { AUTH_LOGIN, AUTH_LOGOUT, REGISTRATION_SUBMIT, SHOP_FILIAL_SWITCH } from '@/core/store/actionTypes';
import { fulfilled } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import type { AppAction } from '@/core/store/types';
import type { SessionResult } from '@/store/sessionTypes';

type Slices = Record<string, unknown>;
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
    return reduce(state && kept ? keep(state, kept) : state, action);
  };
