import { didSucceed, type Envelope } from '@/core/request/envelope';
import type { Outcome, RequestAction } from '@/core/store/types';
import { defineChange, type Ending, type Request, type Wish } from '@/store/changes/defineChange';
import { holds } from '@/store/changes/holds';
import type { AppThunk, RootState } from '@/store/types';
import { forget } from '@/store/unfinished/unfinishedWork';
import { workOf, type About } from '@/store/unfinished/workOf';
import { hasLeft } from '@/store/workplace/selectors';

/** What a form asks for: the fields that were touched, as they shall be. */
export interface FormWish<Held, A extends About = About> {
  about: A;
  fields: Partial<Held>;
}

type Sent<Held, A extends About, More> = FormWish<Held, A> & More;

interface Definition<Held extends object, A extends About, More, Result> {
  /** Of the change, and of the work that waits until it is saved. */
  name: string;
  /** Brings the latest record to the phone. */
  read: (about: A) => Request<unknown>;
  /**
   * The record as the phone has it, field by field, in the shape in which the form edits it; nothing when it is gone. One
   * that is only being made is looked for by what was typed.
   */
  record: (state: RootState, about: A, typed?: Partial<Held>) => Held | undefined;
  /** Sends the latest record with the touched fields laid over it, or as much of that as the marketplace takes. */
  send: (whole: Held, sent: Sent<Held, A, More>) => Request<Result>;
  /** Whether the marketplace holds a field as it was sent, where that shows in a way of its own. */
  isReached?: Wish<unknown, unknown, Held, Held, Result>['isReached'];
  /** Whether the record is just being read, for somebody else. */
  isBeingRead?: (state: RootState) => boolean;
  isKept?: boolean;
  /** What follows from how it ended, whoever hears of it. */
  after?: (ending: Ending<Result>, wish: FormWish<Held, A>) => AppThunk;
  tell?: (ending: Ending<Result>) => AppThunk;
}

const answer = <T>(data: Envelope<T>): Outcome<T> => ({ value: { data, config: {} }, action: { type: '' } });

/** Stands for a record that somebody has deleted since. It can't be changed any more. */
const GONE = { isGone: true };
const refuse = () => () => Promise.resolve(answer<never>({ status: 0, errors: [{}] }));

/** Reads the record until its latest state is on the phone, and gives it. */
const readRecord =
  <Held>(
    request: Request<unknown>,
    getRecord: (state: RootState) => Held | undefined,
    isBeingRead?: (state: RootState) => boolean,
  ): AppThunk<Promise<Outcome<Held>>> =>
  async (dispatch, getState) => {
    const began = getState();
    const read = () => dispatch(request as RequestAction<unknown>);
    let outcome = await read();
    while (outcome?.isOutdated && !hasLeft(began, getState())) {
      // Somebody else has asked later. Asking before that answer is in would outdate it in turn, without end.
      if (isBeingRead?.(getState())) await new Promise((resolve) => setTimeout(resolve, 100));
      else outcome = await read();
    }
    // Without an outcome there was nothing to ask for.
    if (outcome && !didSucceed(outcome)) return outcome as Outcome<never>;
    return answer({ status: 1, result: getRecord(getState()) ?? (GONE as Held) });
  };

type AnyWish<Pressed, Mark, Result> = Wish<Pressed, Mark, any, any, Result>;

/** `useForm` shows it, and the `send` of any change sends it. */
export interface Form<Held extends object, A extends About, More, Result> extends AnyWish<
  Sent<Held, A, More>,
  FormWish<Held, A>,
  Result
> {
  getRecord: Definition<Held, A, More, Result>['record'];
}

/**
 * A form that changes a record of the marketplace. Only what was touched in it is changed: the latest record is read right
 * before it is sent. What was typed is kept until it is known to be saved.
 *
 *     export const aboutShopForm = defineForm({
 *       name: 'about shop',
 *       read: shopActions.fetch,
 *       record: (state) => ({ name: getShopName(state), phone: getShopPhone(state) }),
 *       send: (whole) => shopActions.update(whole),
 *     });
 */
export function defineForm<
  Held extends object,
  A extends About = undefined,
  More = unknown,
  Result = unknown,
>({ record, read, send, after, ...rest }: Definition<Held, A, More, Result>): Form<Held, A, More, Result> {
  const change = defineChange<Held, Sent<Held, A, More>, FormWish<Held, A>, Held, Result>({
    isReached: (held, wish, field) => holds(held[field], wish[field]),
    ...rest,
    mark: ({ about, fields }) => ({ about, fields }),
    about: ({ about = '' }) => about,
    read: ({ about, fields }) =>
      readRecord(read(about), (state) => record(state, about, fields), rest.isBeingRead),
    record: (found) => found,
    wish: ({ fields }) => fields,
    send: (sent, whole) => ('isGone' in whole ? refuse() : send(whole, sent)),
    after: (ending, wish) => (dispatch) => {
      if (ending.status === 'done') dispatch(forget(workOf(rest, wish.about), wish.fields));
      if (after) dispatch(after(ending, wish));
    },
  });
  return { ...(change as AnyWish<Sent<Held, A, More>, FormWish<Held, A>, Result>), getRecord: record };
}
