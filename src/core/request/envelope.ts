import type { HttpConfig } from '@/platform/http/types';

export interface ApiError {
  code?: number;
  msg?: string;
  /** Form field name to the message for that field. */
  fields?: Record<string, string>;
  /** The error is expected and not reported. */
  hideError?: boolean;
}

/** The body of every answer. */
export interface Envelope<T = unknown> {
  /** 1 or true: the request succeeded. */
  status?: number | boolean;
  result?: T;
  errors?: ApiError[];
}

/** An answer as results carry it: from the request middleware or from a request sent directly. */
export interface ApiAnswer<T = unknown> {
  data: Envelope<T>;
  config: HttpConfig;
  status?: number;
  response?: { status: number };
}

type WithPayload = { payload?: unknown };

const payloadOf = (action: WithPayload) => action.payload as Partial<ApiAnswer> | null | undefined;

/** The result of an answer, or null. 0, false and the empty text count as none. */
export const getResult = <T = unknown>(action: WithPayload): T | null =>
  (payloadOf(action)?.data?.result as T | undefined) || null;

/** Whether something came back for a request, be it an envelope or not. */
export const isApiResponse = (action: WithPayload): boolean =>
  Boolean(payloadOf(action)?.config && 'data' in payloadOf(action)!);

export const isSuccessfulResponse = (action: WithPayload): boolean =>
  Boolean(payloadOf(action)?.data?.status);

/** The first error of an unsuccessful answer. */
export const getFirstError = (action: WithPayload): ApiError | undefined => {
  const errors = payloadOf(action)?.data?.errors;
  return Array.isArray(errors) ? errors[0] : undefined;
};

/** An answer without network: what a dispatch resolves to, tested for success. */
export const didSucceed = (outcome: { value?: unknown } | undefined | null | void): boolean =>
  Boolean(outcome && isSuccessfulResponse({ payload: outcome.value }));

/** Whether the server has said yes or no. Otherwise it may have done what it was asked for or not. */
export const isAnswered = (outcome: { value?: unknown } | undefined): boolean =>
  didSucceed(outcome) || Boolean(getFirstError({ payload: outcome?.value }));
