import {
  CHANGES_BEGUN,
  CHANGES_ENDED,
  CHANGES_LOST,
  CHANGES_NOTED,
  REHYDRATE,
} from '@/core/store/actionTypes';
import { createReducer } from '@/core/store/reducerToolkit';
import { kept, ofPhone } from '@/core/store/slice';

/** A change of which isn't known yet whether it was done. */
export interface OpenChange {
  /** It stays the same when the branch in which it was sent becomes known. */
  id: string;
  /** What it is about, among the changes of the same workplace. */
  matter: string;
  /** When it was pressed, which tells it from an earlier one of the same matter. */
  begunAt: number;
  /** Of its definition. */
  name: string;
  workplace: string;
  mark: unknown;
  note?: unknown;
  isKept: boolean;
  /** Its answer is lost, since this moment: what the marketplace holds will tell. */
  lostAt?: number;
  /** The marketplace could not be asked what it holds. */
  isUnread?: boolean;
}

type Changes = Readonly<Record<string, OpenChange>>;

const edit = (state: Changes, payload: unknown): Changes => {
  const { id, ...more } = payload as Partial<OpenChange> & { id: string };
  return state[id] ? { ...state, [id]: { ...state[id], ...more } } : state;
};

const reducer = createReducer<Changes>(
  {},
  {
    [CHANGES_BEGUN]: (state, { payload }) => ({
      ...state,
      [(payload as OpenChange).id]: payload as OpenChange,
    }),
    [CHANGES_NOTED]: (state, { payload }) => edit(state, payload),
    [CHANGES_LOST]: (state, { payload }) => edit(state, payload),
    [CHANGES_ENDED]: (state, { payload }) => {
      const { [payload as string]: _ended, ...others } = state;
      return others;
    },
    [REHYDRATE]: (state, { payload }) => {
      const kept = Object.values((payload as { changes?: Changes } | undefined)?.changes ?? {});
      const readable = kept.filter((change: OpenChange | null) => change?.id);
      return { ...Object.fromEntries(readable.map((change) => [change.id, change])), ...state };
    },
  },
);

export const changes = kept(ofPhone(reducer));
