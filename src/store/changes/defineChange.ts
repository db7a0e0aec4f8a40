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
 * `Sent` is all that goes out. `Mark` is the part by which it is known again: it may be kept on the phone, so it holds
 * nothing secret. `Found` is what the marketplace says of the matter when it is read.
 */
interface Common<Sent, Mark, Found, Result> {
  /** Unlike that of any other change. */
  name: string;
  /** Without it, all that is sent. */
  mark?: (sent: Sent) => Mark;
  /** Of several matters of the same kind, an order or an item say, each may have a change of its own under way. */
  about?: (mark: Mark) => string | number;
  /** Reads the matter. */
  read: (mark: Mark) => Request<Found>;
  /** Whether the matter is just being read, for somebody else. */
  isBeingRead?: (state: RootState) => boolean;
  /** It is looked for also after the app was ended in between. */
  isKept?: boolean;
  /** It is the rest of another change, and follows that however long it takes. */
  isSequel?: boolean;
  /** What follows as soon as it is on its way. Until then it may still come to nothing. */
  begin?: (mark: Mark) => AppThunk;
  /** What follows from how it ended, whoever hears of it. */
  after?: (ending: Ending<Result>, mark: Mark) => AppThunk;
  /** Tells how it ended wherever the user is. Without it only failures are told, in the usual words. */
  tell?: (ending: Ending<Result>, mark: Mark) => AppThunk;
}

/** How things shall be: a setting, a choice, a name, a form, a step of an order. It may arrive twice. */
export interface Wish<Sent, Mark, Found, Held extends object, Result> extends Common<
  Sent,
  Mark,
  Found,
  Result
> {
  /**
   * What the marketplace holds of the matter, field by field; nothing when what was read doesn't tell. A field that it
   * never shows is `undefined`: then only its answer tells whether it was done.
   */
  record: (found: Found, mark: Mark) => Held | undefined | null;
  /** The same, as the phone has it. With it a press is sent at once; without it the matter is read right before. */
  held?: (state: RootState, mark: Mark) => Held | undefined | null;
  /** The fields that shall change, as they shall be. */
  wish: (mark: Mark) => Partial<Held>;
  /** The latest record with the wish laid over it is for whoever has to send all of it. */
  send: (sent: Sent, whole: Held) => Request<Result>;
  /** Whether a field has come as far as was wished, or further. Without it, it has to be the same. */
  isReached?: (held: Held, wish: Partial<Held>, field: keyof Held, before: Partial<Held>) => boolean;
  /** Once one of these fields has changed, the wish is out of place, and isn't sent again. */
  basis?: (keyof Held)[];
  /** It is looked for and never sent again: it costs money, or sets a stock, which a sale may have put back as it was. */
  isOnce?: (mark: Mark) => boolean;
}

/** What would happen twice: a payout, an order, a message. It is sent once, and then looked for. */
export interface Deed<Sent, Mark, Found, Note, Result> extends Common<Sent, Mark, Found, Result> {
  send: (sent: Sent) => Request<Result>;
  /** How the matter stands right before, to tell this one from others like it. */
  note: (found: Found, mark: Mark) => Note;
  /** The same, as the phone has it. With it a press is sent at once. */
  held?: (state: RootState, mark: Mark) => Note | undefined;
  /**
   * What the change has brought about, or true; nothing when the marketplace doesn't show it, and null when what was
   * read doesn't tell.
   */
  find: (found: Found, mark: Mark, note: Note) => Result | boolean | undefined | null;
}

/** A change at the marketplace of which must be known for certain whether it was done, also when its answer is lost. */
export type Change<Sent, Mark = any, Result = any> =
  Wish<Sent, Mark, any, any, Result> | Deed<Sent, Mark, any, any, Result>;

export type AnyChange = Change<any>;

/** It is known again by all that is sent. */
interface Unmarked {
  mark?: undefined;
}

/**
 *     export const commission = defineChange({
 *       name: 'commission',
 *       read: fetchSales,
 *       record: ({ commission }) => commission && { value: commission.currentValue },
 *       held: (state) => ({ value: getCommission(state) }),
 *       wish: (value: number) => ({ value }),
 *       send: (value) => updateCommission(value),
 *     });
 *
 *     export const payout = defineChange({
 *       name: 'payout',
 *       send: (sum: string) => withdrawSum(sum),
 *       read: () => fetchAll(true),
 *       note: ({ history }, sum) => listEntries(history, sum, isPayout),
 *       find: ({ history }, sum, before) => hasNewEntry(before, listEntries(history, sum, isPayout)),
 *     });
 */
export function defineChange<Found, Sent, Held extends object, Result>(
  change: Wish<Sent, Sent, Found, Held, Result> & Unmarked,
): Wish<Sent, Sent, Found, Held, Result>;
export function defineChange<Found, Sent, Mark, Held extends object, Result>(
  change: Wish<Sent, Mark, Found, Held, Result>,
): Wish<Sent, Mark, Found, Held, Result>;
export function defineChange<Found, Sent, Note, Result>(
  change: Deed<Sent, Sent, Found, Note, Result> & Unmarked,
): Deed<Sent, Sent, Found, Note, Result>;
export function defineChange<Found, Sent, Mark, Note, Result>(
  change: Deed<Sent, Mark, Found, Note, Result>,
): Deed<Sent, Mark, Found, Note, Result>;
export function defineChange(change: AnyChange): AnyChange {
  return change;
}

export const markOf = <Sent, Mark>(change: Change<Sent, Mark>, sent: Sent): Mark =>
  change.mark ? change.mark(sent) : (sent as unknown as Mark);
