import { isDeepEqual } from '@/core/store/isDeepEqual';
import type { AnyChange, Ending, Wish } from '@/store/changes/defineChange';

type Fields = Record<string, unknown>;
type AnyWish = Wish<any, any, any, any, any>;

/**
 * What the marketplace shows of a change whose answer is lost: how it ended, that all is as it was before, or nothing that
 * tells.
 */
export type Verdict = Ending | 'asBefore' | 'untold';

const isWish = (change: AnyChange): change is AnyWish => 'record' in change;

/** What will be compared: how the matter stood before it was sent. */
export function noteBefore(change: AnyChange, mark: unknown, before: unknown): unknown {
  if (!isWish(change)) return before;
  const names = [...Object.keys(change.wish(mark)), ...(change.basis ?? [])] as string[];
  return Object.fromEntries(names.map((name) => [name, (before as Fields)[name]]));
}

/** What somebody else has changed since keeps their newer word. */
function judgeWish(change: AnyWish, found: unknown, mark: unknown, before: Fields): Verdict {
  const held = change.record(found, mark) as Fields | undefined;
  if (!held) return 'untold';
  const wish = change.wish(mark) as Fields;
  const isReached = (name: string) =>
    change.isReached ? change.isReached(held, wish, name, before) : isDeepEqual(held[name], wish[name]);
  const open = Object.keys(wish).filter((name) => !isReached(name));
  if (open.length === 0) return { status: 'done' };
  const mustStand = [...open, ...((change.basis ?? []) as string[])];
  return mustStand.every((name) => isDeepEqual(held[name], before[name]))
    ? 'asBefore'
    : { status: 'notDone' };
}

export function judge(change: AnyChange, found: unknown, mark: unknown, note: unknown): Verdict {
  if (isWish(change)) return judgeWish(change, found, mark, note as Fields);
  const result = change.find(found, mark, note);
  if (result === null) return 'untold';
  return result ? { status: 'done', ...(result !== true && { result }) } : { status: 'notDone' };
}
