import type { Fields, Value } from './Fields';
import type { User } from './state/users';

/** "main" answers below /api2/, "second" below /shopapp/. */
export type Base = 'main' | 'second';

export type UploadedFile = { field: string; name: string; type: string; url: string };

export type ApiError = {
  code: number;
  msg: string;
  fields?: Record<string, string>;
  hideError?: boolean;
};

export type Answer = { status: 0 | 1; result?: unknown; errors: ApiError[] };

export const ok = (result: unknown = {}): Answer => ({ status: 1, result, errors: [] });

export const fail = (msg: string, more: Partial<ApiError> = {}): Answer => ({
  status: 0,
  errors: [{ code: 1, msg, ...more }],
});

export type ApiRequest = {
  query: Fields;
  body: Fields;
  /** Uploaded files, already kept: put their `url` where the picture belongs. */
  files: UploadedFile[];
  /** A field of the body, or of the query when the body lacks it; empty when absent. */
  text: (name: string) => string;
  /** The same as a number; 0 when it is absent or no number. */
  number: (name: string) => number;
  /** A list field; empty when absent. */
  list: (name: string) => Value[];
  user: User;
};

export type OpenRequest = Omit<ApiRequest, 'user'> & { user: User | undefined };

type Handler<R> = (request: R) => Answer | Promise<Answer>;
type Add<R> = (base: Base, endpoint: string, handler: Handler<R>) => void;
type Methods<R> = { get: Add<R>; post: Add<R>; put: Add<R> };

/** Endpoints want a session; those under `open` answer anyone. */
export type Api = Methods<ApiRequest> & { open: Methods<OpenRequest> };
export type Feature = (api: Api) => void;

type Endpoint = { isOpen: boolean; handler: Handler<ApiRequest> };

const endpoints = new Map<string, Endpoint>();

const addWith =
  <R>(method: string, isOpen: boolean): Add<R> =>
  (base, endpoint, handler) => {
    const key = `${method} ${base} ${endpoint}`;
    if (endpoints.has(key)) throw new Error(`Two features answer ${key}`);
    endpoints.set(key, { isOpen, handler: handler as Handler<ApiRequest> });
  };

const methods = <R>(isOpen: boolean): Methods<R> => ({
  get: addWith('GET', isOpen),
  post: addWith('POST', isOpen),
  put: addWith('PUT', isOpen),
});

export const api: Api = { ...methods<ApiRequest>(false), open: methods<OpenRequest>(true) };

export const findEndpoint = (method: string, base: Base, endpoint: string) =>
  endpoints.get(`${method} ${base} ${endpoint}`);
