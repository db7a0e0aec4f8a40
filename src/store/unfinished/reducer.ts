import { dictionary, untouched } from '@/core/answers/readers';
import { REHYDRATE, UNFINISHED_FORGET, UNFINISHED_KEEP } from '@/core/store/actionTypes';
import { createReducer } from '@/core/store/reducerToolkit';
import { kept, ofPhone } from '@/core/store/slice';

/** A field that was changed and not saved: how it was when that began, and how it is now. */
export interface TouchedField {
  was?: unknown;
  now?: unknown;
}
export type Touched = Readonly<Record<string, TouchedField>>;

/** By workplace, then by subject. */
type Unfinished = Readonly<Record<string, Readonly<Record<string, Touched>>>>;

interface Subject {
  workplace: string;
  subject: string;
}

const without = <T extends object>(entries: T, name: string): T => {
  const { [name as keyof T]: _gone, ...others } = entries;
  return others as T;
};

/** One odd entry would close every screen that lists such work. */
const readWork = dictionary(dictionary(dictionary(untouched)));

/** What was begun and not sent. It outlives the app, a logout and another user on the same phone. */
const reducer = createReducer<Unfinished>(
  {},
  {
    [UNFINISHED_KEEP]: (state, { payload }) => {
      const { workplace, subject, touched } = payload as Subject & { touched: Touched };
      return { ...state, [workplace]: { ...state[workplace], [subject]: touched } };
    },
    [UNFINISHED_FORGET]: (state, { payload }) => {
      const { workplace, subject } = payload as Subject;
      if (!state[workplace]?.[subject]) return state;
      const others = without(state[workplace], subject);
      return Object.keys(others).length ? { ...state, [workplace]: others } : without(state, workplace);
    },
    [REHYDRATE]: (state, { payload }) =>
      readWork((payload as { unfinished?: unknown } | undefined)?.unfinished) ?? state,
  },
);

export const unfinished = kept(ofPhone(reducer));
