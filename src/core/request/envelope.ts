import {
  dictionary,
  either,
  flag,
  integer,
  into,
  list,
  record,
  text,
  type Content,
  type Reader,
} from '@/core/answers/readers';
import type { HttpConfig } from '@/platform/http/types';

/** Several messages come as a list or as a record. */
const messages: Reader<string> = (raw) =>
  text(raw) ?? into(dictionary(messages), (all) => Object.values(all).filter(Boolean).join('\n'))(raw);

const fieldMessages: Reader<Record<string, string>> = either(
  into(dictionary(messages), (all) => (Object.keys(all).length > 0 ? all : undefined)),
  into(text, (message) => ({ '': message })),
);

/** By the place of an entry, and then by the entry's own field. */
export type EntryMessages = Record<string, Record<string, string>>;

const aboutEntries = record({ fields: dictionary(dictionary(dictionary(messages))) });

const plainError = record({
  code: integer,
  msg: messages,
  /** Form field name to the message for that field; one without a name is for the whole form. */
  fields: fieldMessages,
  /** The error is expected and not reported. */
  hideError: flag,
});
export interface ApiError extends Content<typeof plainError> {
  /** The messages once more for fields that hold several entries. */
  entries?: Record<string, EntryMessages>;
}

const apiError: Reader<ApiError> = (raw) => {
  const error = plainError(raw);
  const entries = aboutEntries(raw)?.fields ?? {};
  return error && Object.keys(entries).length > 0 ? { ...error, entries } : error;
};

const apiErrors = list(apiError);

/** The body of every answer. */
export interface Envelope<T = unknown> {
  /** What `isYes` says of it. */
  status?: number | boolean | string;
  result?: T;
  errors?: unknown;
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

/** Whether the `status` of an envelope reports a success. */
export const isYes = (status: unknown): boolean => Boolean(status) && status !== '0' && status !== 'false';

export const isSuccessfulResponse = (action: WithPayload): boolean => isYes(payloadOf(action)?.data?.status);

/** The first error of an unsuccessful answer. */
export const getFirstError = (action: WithPayload): ApiError | undefined =>
  apiErrors(payloadOf(action)?.data?.errors)?.[0];

const SESSION_LOST = 10;

/** The server no longer knows the session that the request was sent with. */
export const isSessionLost = (action: WithPayload): boolean => getFirstError(action)?.code === SESSION_LOST;

/** An answer without network: what a dispatch resolves to, tested for success. */
export const didSucceed = (outcome: { value?: unknown } | undefined | null | void): boolean =>
  Boolean(outcome && isSuccessfulResponse({ payload: outcome.value }));

/** Whether the server has said yes or no. Otherwise it may have done what it was asked for or not. */
export const isAnswered = (outcome: { value?: unknown } | undefined): boolean =>
  didSucceed(outcome) || Boolean(getFirstError({ payload: outcome?.value }));
