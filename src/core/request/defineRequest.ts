import type { Reader } from '@/core/answers/readers';
import type { ApiAnswer } from '@/core/request/envelope';
import type { Meta, News, PromiseAction, RequestAction, RequestPayload } from '@/core/store/types';

interface Traits<T, M> {
  /**
   * What the question is about. Of several questions about the same thing only the latest one is answered: whatever
   * comes for an older one is dropped, also when it comes last.
   */
  about?: string | ((meta: M) => string);
  /** Actions after which nobody waits for the answer any more: it counts as lost. */
  until?: string[];
  /** Whether a successful answer holds what was asked for. One that doesn't counts as failed. */
  isWhole?: (result: T) => boolean;
  /** The records that its answers tell of: none of them is ever brought back to an older state. */
  news?: News<T, M>;
  /** What its sender tells the reducers besides the answer: `meta: telling<{ id: number }>()`. */
  meta?: Telling<M>;
}

/** For `isWhole`: what comes without anything would show an empty page. */
export const hasContent = () => true;

/** Only for the type checker. */
interface Telling<M> {
  readonly told?: M;
}
export const telling = <M extends object>(): Telling<M> => ({});

/**
 * A kind of request. It makes the actions that send it, and names it to the reducers that take its answers, so that both
 * mean the same answer.
 */
export interface RequestKind<T = unknown, M extends object = object> {
  readonly type: string;
  /** Sends it through the pipeline. */
  (payload: RequestPayload, meta?: M): RequestAction<T>;
  /** For a request that its action creator has sent by itself. */
  during(answer: Promise<ApiAnswer<unknown> | undefined>, meta?: M): PromiseAction<ApiAnswer<T> | undefined>;
}

/**
 * A request with the reader of its answers: what it gives is what the reducers and screens get. The reader says what the
 * answer is: a whole record, a `part` of one, or a `yes` to something that was sent.
 *
 *     export const shopName = defineRequest(SHOP_NAME_UPDATE, yes(part(record({ name: text }))));
 *
 *     export const rename = (name: string) => shopName({ endpoint: 'shop/rename/', data: encodeForm({ name }) });
 *
 *     const name = createReducer('', take(shopName, (answer) => answer.name));
 */
export function defineRequest<T, M extends object = object>(
  type: string,
  read: Reader<T>,
  { about, until, isWhole, news }: Traits<T, M> = {},
): RequestKind<T, M> {
  const build = <P>(payload: P, meta?: M) => ({
    type,
    payload,
    ...(meta && { meta: meta as unknown as Meta }),
    ...(about && { about: typeof about === 'string' ? about : about(meta ?? ({} as M)) }),
    ...(until && { until }),
    read,
    ...(isWhole && { isWhole: isWhole as (result: unknown) => boolean }),
    ...(news && { news: news as unknown as News }),
  });
  const kind = (payload: RequestPayload, meta?: M): RequestAction<T> => build(payload, meta);
  return Object.assign(kind, {
    type,
    during: (answer: Promise<ApiAnswer<unknown> | undefined>, meta?: M) =>
      build(answer as Promise<ApiAnswer<T> | undefined>, meta),
  });
}
