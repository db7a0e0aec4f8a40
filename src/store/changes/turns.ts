import { isDeepEqual } from '@/core/store/isDeepEqual';
import { alone } from '@/platform/alone';
import type { AnyChange, Ending } from '@/store/changes/defineChange';
import type { Watcher } from '@/store/changes/watchers';

/** A change that this run of the app has in hand, or that waits for the one before it. */
export interface Turn {
  change: AnyChange;
  mark: unknown;
  /** The screens from which it was pressed. */
  pressers: Set<Watcher>;
  /** It would happen twice if it was pressed in two tabs that haven't heard of each other. */
  isDeed?: boolean;
  /** Another tab has settled it meanwhile: it is only waited for. */
  isOver?: () => boolean;
  ending: Promise<Ending | undefined>;
}

/** By matter: the first is under way. */
const lines = new Map<string, Turn[]>();

export const getLine = (id: string): readonly Turn[] => lines.get(id) ?? [];

/** Whether one wish says anew all that another one says. */
const covers = (newer: Turn, older: Turn): boolean => {
  if (!('record' in newer.change) || !('record' in older.change)) return false;
  const fields = newer.change.wish(newer.mark);
  return Object.keys(older.change.wish(older.mark)).every((name) => name in fields);
};

/** Whether the user wants something else by now than what is under way. */
export const isOutdated = (id: string): boolean => {
  const [first, ...others] = getLine(id);
  return others.some((other) => covers(other, first));
};

/** Those that are still to be settled. */
export const listUnsettled = (id: string) => getLine(id).filter(({ isOver }) => !isOver?.());

/** The turn that an equal press joins. */
export const findEqual = (id: string, mark: unknown): Turn | undefined => {
  const last = listUnsettled(id).at(-1);
  return last && isDeepEqual(last.mark, mark) ? last : undefined;
};

/**
 * Works on a matter when whatever was begun before is settled. Of all tabs of a browser only one does: if that is closed,
 * another one goes on. What would happen twice is left to the tab that is at the very same. Those that wait are dropped
 * when this one says anew what they say.
 */
export function takeTurn(
  id: string,
  started: Omit<Turn, 'ending'>,
  work: () => Promise<Ending | undefined>,
): Promise<Ending | undefined> {
  const before = getLine(id).at(-1);
  const turn = started as Turn;
  lines.set(id, [...getLine(id).filter((other, at) => at === 0 || !covers(turn, other)), turn]);
  const take = async () => {
    if (before) await Promise.allSettled([before.ending]);
    const go = () => alone(id, work);
    try {
      if (!getLine(id).includes(turn)) return undefined;
      if (!turn.isDeed) return await go();
      return await alone(`${id} ${JSON.stringify(turn.mark)}`, go, { isPatient: false });
    } finally {
      const others = getLine(id).filter((other) => other !== turn);
      if (others.length) lines.set(id, others);
      else lines.delete(id);
    }
  };
  turn.ending = take();
  return turn.ending;
}
