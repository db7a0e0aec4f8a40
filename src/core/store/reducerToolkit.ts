import { getResult } from '@/core/request/envelope';
import type { AppAction } from '@/core/store/types';

export type Handler<S> = (state: S, action: AppAction) => S;
export type HandlerTable<S> = Record<string, Handler<S>>;

export const pending = (type: string) => `${type}_PENDING`;
export const rejected = (type: string) => `${type}_REJECTED`;
/** A request marked for a repeat failed on the network; the action carries only its type. */
export const serverGone = (type: string) => `${type}_SERVER_GONE`;

/** The fulfilled type; for a list of types, a table that gives them all one handler. */
export function fulfilled(type: string): string;
export function fulfilled<S>(types: string[], handler?: Handler<S>): HandlerTable<S>;
export function fulfilled<S>(types: string | string[], handler?: Handler<S>) {
  if (typeof types === 'string') return `${types}_FULFILLED`;
  return tableOf(types, fulfilled, (handler ?? null) as Handler<S>);
}

function tableOf<S>(
  types: string[],
  suffixed: (type: string) => string,
  handler: Handler<S>,
): HandlerTable<S> {
  return Object.fromEntries(types.map((type) => [suffixed(type), handler]));
}

/** A reducer that looks its handler up by the action's type. Any other action keeps the very same state. */
export function createReducer<S>(initialState: S, handlers: HandlerTable<S>) {
  return (state: S | undefined = initialState, action: AppAction): S =>
    Object.hasOwn(handlers, action.type) && handlers[action.type]
      ? handlers[action.type](state, action)
      : state;
}

export interface SubmitStatus {
  isFetching: boolean;
  hasError: boolean;
  isSuccessful: boolean;
}

interface FetchingStatus {
  isLoading: boolean;
}

const NO_SUBMIT: SubmitStatus = { isFetching: false, hasError: false, isSuccessful: false };

const listed = (types: string | string[]) => (Array.isArray(types) ? types : [types]);

/** The state of a submit: under way, failed or done. At most one of the three is true. */
export function createSubmitReducer<S extends SubmitStatus = SubmitStatus>(
  types: string | string[],
  extraHandlers: HandlerTable<S> = {},
  resetType?: string,
) {
  const become =
    (change: Partial<SubmitStatus>): Handler<S> =>
    (state) => ({ ...state, ...NO_SUBMIT, ...change });
  return createReducer<S>(NO_SUBMIT as S, {
    ...extraHandlers,
    ...tableOf(listed(types), pending, become({ isFetching: true })),
    ...tableOf(listed(types), fulfilled, become({ isSuccessful: true })),
    ...tableOf(listed(types), rejected, become({ hasError: true })),
    ...(resetType && { [resetType]: become({}) }),
  });
}

/** Whether a fetch is under way. */
export function createFetchingReducer<S extends FetchingStatus = FetchingStatus>(
  types: string | string[],
  extraHandlers: HandlerTable<S> = {},
) {
  const become =
    (isLoading: boolean): Handler<S> =>
    (state) => ({ ...state, isLoading });
  return createReducer<S>({ isLoading: false } as S, {
    ...extraHandlers,
    ...tableOf(listed(types), pending, become(true)),
    ...tableOf(listed(types), fulfilled, become(false)),
    ...tableOf(listed(types), rejected, become(false)),
  });
}

/** What an updater returns: the fields to set, the whole state (with the replace flag), or nothing. */
// The result's shape is each slice's own knowledge of its answer.
type ResultUpdater<S> = (
  state: S,
  result: any,
  action: AppAction,
) => Partial<S> | S | null | undefined | void;

/** A handler that sets the fields which the function makes of the answer's result. */
export function updateStateWithApiData<S>(updater: ResultUpdater<S>, shouldReplace = false): Handler<S> {
  return (state, action) => {
    const update = updater(state, getResult(action), action);
    if (shouldReplace) return update as S;
    return update && Object.keys(update).length > 0 ? { ...state, ...update } : state;
  };
}

export const updateMultiplePending = <S>(types: string[], updater: ResultUpdater<S>) =>
  tableOf(types, pending, updateStateWithApiData(updater));

export const updateMultipleFulfilled = <S>(
  types: string[],
  updater: ResultUpdater<S>,
  shouldReplace = false,
) => tableOf(types, fulfilled, updateStateWithApiData(updater, shouldReplace));

export const updateMultipleRejected = <S>(types: string[], updater: ResultUpdater<S>) =>
  tableOf(types, rejected, updateStateWithApiData(updater));

/** Takes the source's fields that the map names, under their new names (an empty one keeps the name). */
export function createStateUpdaterAndRename<S>(
  nameMap: Record<string, string>,
  extraFields: Partial<S> = {},
) {
  return (_state: S, source: Record<string, unknown> | null | undefined): Partial<S> => {
    const present = Object.keys(nameMap).filter((key) => source && Object.hasOwn(source, key));
    const renamed = Object.fromEntries(present.map((key) => [nameMap[key] || key, source![key]]));
    return { ...(renamed as Partial<S>), ...extraFields };
  };
}

type Path = (string | number)[];

function follow(value: unknown, path: Path): unknown {
  return path.reduce<unknown>(
    (found, step) => (found == null ? undefined : (found as Record<string | number, unknown>)[step]),
    value,
  );
}

const isMissing = (value: unknown) => value == null || Number.isNaN(value);

/**
 * A handler that takes the value at a path of the answer's result, or keeps the state when there is none. Without a
 * path the whole result becomes the state, also a missing one, as null.
 */
export function createExtractor<S>(
  path: Path = [],
  change?: (value: any, state: S, action: AppAction) => S,
): Handler<S> {
  return (state, action) => {
    const result = getResult(action);
    const found = path.length > 0 ? follow(result, path) : result;
    const value = path.length > 0 && isMissing(found) ? state : found;
    return change ? change(value, state, action) : (value as S);
  };
}
