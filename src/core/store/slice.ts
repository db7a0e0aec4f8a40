import type { Reducer } from '@/core/store/combineReducers';

/** Whose the content of a slice is: it starts anew with the next one. */
export type Owner = 'phone' | 'user' | 'shop' | 'branch';

/** A reducer that says how long its part of the state lasts. */
export type Slice<S = unknown> = Reducer<S> & {
  readonly of: Owner;
  /** It outlives the process. */
  readonly isKept?: true;
};

const own =
  (of: Owner) =>
  <S>(reducer: Reducer<S>): Slice<S> =>
    Object.assign(reducer, { of });

/** Stays whoever uses the phone. */
export const ofPhone = own('phone');
/** Is there again when the same user comes back. */
export const ofUser = own('user');
/** Is the same in each branch of a shop. */
export const ofShop = own('shop');
/** Everything else. */
export const ofBranch = own('branch');

export const kept = <S>(slice: Slice<S>): Slice<S> => Object.assign(slice, { isKept: true as const });

/** Slices by name, whatever each holds. */
export type SliceMap = Record<string, Slice<any>>;

/** The slices as they are. One that doesn't say whose it is fails there, and not wherever the store is used. */
export const slicesOf = <States extends object>(slices: { [Name in keyof States]: Slice<States[Name]> }) =>
  slices;
