import { lay, type Told } from '@/core/answers/lay';
import { isPart } from '@/core/answers/readers';
import { getFirstError, getResult, type ApiError } from '@/core/request/envelope';
import type { RequestKind } from '@/core/request/defineRequest';
import type { Reducer } from '@/core/store/combineReducers';
import type { AppAction, Turn } from '@/core/store/types';

export type Handler<S> = (state: S, action: AppAction, initialState: S) => S;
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
  const table: HandlerTable<S> = {};
  for (const type of types) table[suffixed(type)] = handler;
  return table;
}

/** An answer that was made without the pipeline has no turn of its own. */
const NO_TURN: Turn = { asked: Infinity, answered: Infinity, isOvertaken: () => false };

type Kinds<T, M extends object> = RequestKind<T, M> | RequestKind<T, M>[];

const typesOf = <T, M extends object>(kinds: Kinds<T, M>) =>
  (Array.isArray(kinds) ? kinds : [kinds]).map(({ type }) => type);

/**
 * Takes the answers to one or several kinds of request. One without a result changes nothing.
 *
 *     createReducer(0, on(unreadCounts, (_state, answer) => answer.total));
 */
export const on = <S, T, M extends object>(
  kinds: Kinds<T, M>,
  take: (state: S, answer: T, meta: M, turn: Turn) => NoInfer<S>,
): HandlerTable<S> =>
  onAnswer(kinds, (state, answer: T | null, meta: M, turn) =>
    answer === null ? state : take(state, answer, meta, turn),
  );

/** The same also for an answer without a result, which is then null: where that means "none". */
export const onAnswer = <S, T, M extends object>(
  kinds: Kinds<T, M>,
  take: (state: S, answer: T | null, meta: M, turn: Turn) => NoInfer<S>,
): HandlerTable<S> =>
  tableOf<S>(typesOf(kinds), fulfilled, (state, action) =>
    action.turn?.isOld
      ? state
      : take(state, getResult<T>(action), (action.meta ?? {}) as unknown as M, action.turn ?? NO_TURN),
  );

/**
 * Takes the value that a function finds in the answers. Where it finds none, the state stays. Null, as a part names
 * nothing, brings the initial state back; a part of a record is laid over the state.
 *
 *     createReducer('', take(shopRecord, ({ name }) => name))
 */
export const take = <S, T, M extends object>(
  kinds: Kinds<T, M>,
  find: (answer: T, meta: M) => NoInfer<S> | Told<NoInfer<S>> | null | undefined,
): HandlerTable<S> =>
  tableOf<S>(typesOf(kinds), fulfilled, (state, action, initialState) => {
    const answer = action.turn?.isOld ? null : getResult<T>(action);
    const found = answer === null ? undefined : find(answer, (action.meta ?? {}) as unknown as M);
    if (found === undefined) return state;
    if (found === null) return initialState;
    const isTold = typeof found === 'object' && isPart(found);
    return isTold ? (lay(state as object, found, initialState as object) as S) : (found as S);
  });

/** Acts as soon as a request goes out. */
export const onAsked = <S, T, M extends object>(
  kinds: Kinds<T, M>,
  change: (state: S, meta: M) => NoInfer<S>,
): HandlerTable<S> =>
  tableOf<S>(typesOf(kinds), pending, (state, { meta }) => change(state, (meta ?? {}) as unknown as M));

/** Acts when the server has accepted a request, whatever it answers. */
export const onDone = <S, T, M extends object>(
  kinds: Kinds<T, M>,
  change: (state: S, meta: M) => NoInfer<S>,
): HandlerTable<S> =>
  tableOf<S>(typesOf(kinds), fulfilled, (state, { meta }) => change(state, (meta ?? {}) as unknown as M));

/** Acts when a request was refused or lost; a lost one has no error. */
export const onFailed = <S, T, M extends object>(
  kinds: Kinds<T, M>,
  change: (state: S, error: ApiError | undefined, meta: M) => NoInfer<S>,
): HandlerTable<S> =>
  tableOf<S>(typesOf(kinds), rejected, (state, action) =>
    change(state, getFirstError(action), (action.meta ?? {}) as unknown as M),
  );

/** Handlers of the same type act one after another. */
function joinTables<S>(tables: HandlerTable<S>[]): HandlerTable<S> {
  const joined: HandlerTable<S> = Object.create(null);
  for (const table of tables) {
    for (const type in table) {
      const earlier = joined[type];
      const handler = table[type];
      joined[type] = earlier
        ? (state, action, initialState) => handler(earlier(state, action, initialState), action, initialState)
        : handler;
    }
  }
  return joined;
}

/** A reducer that looks its handlers up by the action's type. Any other action keeps the very same state. */
export function createReducer<S>(initialState: S, ...tables: HandlerTable<S>[]): Reducer<S> {
  const handlers = joinTables(tables);
  const reducer: Reducer<S> = (state = initialState, action) => {
    const handler = handlers[action.type];
    return handler ? handler(state, action, initialState) : state;
  };
  reducer.types = Object.keys(handlers);
  return reducer;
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

/** A request is named by its kind or, where it isn't one that sends, by its type. */
type Named = string | { readonly type: string };

const listed = (named: Named | readonly Named[]) =>
  (Array.isArray(named) ? (named as readonly Named[]) : [named as Named]).map((one) =>
    typeof one === 'string' ? one : one.type,
  );

/** The state of a submit: under way, failed or done. At most one of the three is true. */
export function createSubmitReducer<S extends SubmitStatus = SubmitStatus>(
  types: Named | readonly Named[],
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
  types: Named | readonly Named[],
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
