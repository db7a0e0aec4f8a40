import type { ApiError } from '@/core/request/envelope';
import type { Outcome, RequestAction } from '@/core/store/types';
import type { AppThunk, RootState } from '@/store/types';

export type Request<T> = RequestAction<T> | AppThunk<Promise<Outcome<T> | undefined>>;

/**
 * How a change ended. One that was refused or not done can be sent again. A reason is known when the marketplace has
 * refused to say how things stood, and so nothing was sent.
 */
export type Ending<Result = unknown> =
  | { status: 'done'; result?: Result }
  | { status: 'refused'; error: ApiError }
  | { status: 'notDone'; reason?: string };

/** Why it wasn't done, as far as the marketplace has said so. */
export const reasonOf = (ending: Ending): string | undefined => {
  if (ending.status === 'refused') return ending.error.msg;
  return ending.status === 'notDone' ? ending.reason : undefined;
};

/**
 * A change at the marketplace of which must be known for certain whether it was done, also when its answer is lost.
 * `Sent` is all that goes out. `Mark` is the part by which it is known again: it may be kept on the phone, so it holds
 * nothing secret. `Found` is what the marketplace says of the matter when it is read.
 */
export interface Change<Sent, Mark, Found, Note, Result> {
  /** Unlike that of any other change. */
  name: string;
  send: (sent: Sent) => Request<Result>;
  mark: (sent: Sent) => Mark;
  /** Of several matters of the same kind, an order or an item say, each may have a change of its own under way. */
  about?: (mark: Mark) => string | number;
  /** Reads the matter. */
  read: (mark: Mark) => Request<Found>;
  /** Whether the matter is just being read, for somebody else. */
  isBeingRead?: (state: RootState) => boolean;
  /** What must be known of the matter before the change, to tell it from others like it. It is read right before. */
  note?: (found: Found, mark: Mark) => Note;
  /**
   * What the change has brought about, or true; nothing when the marketplace doesn't show it, and null when what was
   * read doesn't tell.
   */
  find: (found: Found, mark: Mark, note: Note) => Result | boolean | undefined | null;
  /** It is looked for also after the app was ended in between. */
  isKept?: boolean;
  /** What follows as soon as it is on its way. Until then it may still come to nothing. */
  begin?: (mark: Mark) => AppThunk;
  /** What follows from how it ended, whoever hears of it. */
  after?: (ending: Ending<Result>, mark: Mark) => AppThunk;
  /** Tells how it ended wherever the user is. Without it only failures are told, in the usual words. */
  tell?: (ending: Ending<Result>, mark: Mark) => AppThunk;
}

export type AnyChange = Change<any, any, any, any, any>;

/**
 *     export const payout = defineChange({
 *       name: 'payout',
 *       send: (sum: string) => withdrawSum(sum),
 *       mark: (sum) => sum,
 *       read: () => fetchAll(true),
 *       note: ({ history }, sum) => listEntries(history, sum, isPayout),
 *       find: ({ history }, sum, before) => hasNewEntry(before, listEntries(history, sum, isPayout)),
 *     });
 */
export const defineChange = <Sent, Mark, Found, Note = undefined, Result = unknown>(
  change: Change<Sent, Mark, Found, Note, Result>,
): Change<Sent, Mark, Found, Note, Result> => change;
