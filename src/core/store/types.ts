import type { Middleware } from 'redux';

import type { Reading } from '@/core/answers/readAnswer';
import type { ApiAnswer } from '@/core/request/envelope';
import type { MultipartBody } from '@/platform/http/multipart';

/** Names a request that the offline page may repeat. */
export interface RetryDescription {
  action: 'check' | 'login' | 'requestCode';
  params: unknown[];
}

export type Meta = { retry?: RetryDescription } & Record<string, unknown>;

/** When a request was sent and when its answer came, counted over all requests of the app. */
export interface Turn {
  asked: number;
  answered: number;
  /** It was something sent, after which the marketplace holds something else. */
  isOfChange?: boolean;
  /** Whether newer news of a record came before this answer, which then says nothing of it any more. */
  isOvertaken?: (id: RecordID) => boolean;
  /** The same of an answer that tells of nothing else: no reducer takes it. */
  isOld?: boolean;
}

export type RecordID = number | string;

/** The records that an answer, or another action, tells of. */
export interface News<T = never, M = never> {
  /** What kind of records they are. An id is always written in the same way. */
  of: string;
  ids: (answer: T, meta: M) => RecordID[];
  /** The answer tells of nothing else. */
  isOnly?: boolean;
  /** They have left the phone, or the marketplace. */
  isGone?: boolean;
  /** Whether it names every record that there is: any other one has left the phone. */
  isAll?: (meta: M) => boolean;
}

export interface AppAction<P = unknown, M = Meta> {
  type: string;
  payload?: P;
  meta?: M;
  error?: boolean;
  /** Of a result, and of other news. */
  turn?: Turn;
  news?: News;
}

/** What a request knows of its answer. */
interface Question extends Reading {
  about?: string;
  until?: string[];
  news?: News;
}

export interface RequestPayload {
  /** The path below the base, with its own query when it has one. Inserted values are percent-encoded. */
  endpoint: string;
  /** "post" when absent. */
  method?: string;
  data?: string | MultipartBody;
  /** The second base in place of the main one. */
  useAPIS?: boolean;
  /** Never dropped as a repeat. */
  allowMultiple?: boolean;
  /** The user hasn't asked for it: a lost connection fails it alone instead of sending the whole app offline. */
  isBackground?: boolean;
  headers?: Record<string, string>;
  /** Told the share of a body that has gone out, from 0 to 1. */
  onProgress?: (share: number) => void;
}

/** An action that sends a request; `T` is the `result` of its answer. */
export interface RequestAction<T = unknown> extends AppAction<RequestPayload>, Question {
  payload: RequestPayload;
  /** Only for the type checker: what the answer holds. */
  readonly answer?: T;
}

/** An action whose request is already under way; `A` is its answer. */
export interface PromiseAction<A = unknown> extends AppAction<Promise<A>>, Question {
  payload: Promise<A>;
}

/** What the dispatch of a request resolves to; nothing at all when it was dropped as a repeat. */
export interface Outcome<T = unknown> {
  value?: ApiAnswer<T>;
  action: AppAction;
  /** The same was asked again meanwhile, or nobody waits for it any more: this answer went nowhere. */
  isOutdated?: true;
}

export type Thunk<State, R = void> = (dispatch: Dispatch<State>, getState: () => State) => R;

/** A request's promise also resolves when the server refused: test it with `didSucceed`. */
export interface Dispatch<State> {
  <R>(thunk: Thunk<State, R>): R;
  <T>(action: RequestAction<T>): Promise<Outcome<T> | undefined>;
  <A>(action: PromiseAction<A>): Promise<{ value?: A; action: AppAction }>;
  <A extends AppAction>(action: A): A;
}

/** A step of the chain, with actions typed as ours. */
export type Step<State = unknown> = (store: {
  dispatch: Dispatch<State>;
  getState: () => State;
}) => (next: (action: AppAction) => unknown) => (action: AppAction) => unknown;

/** The engine types its actions as unknown; ours are records with a type. */
export const asMiddleware = <State>(step: Step<State>) => step as unknown as Middleware;
