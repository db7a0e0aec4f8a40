import type { Reducer } from '@/core/store/combineReducers';
import { crashLog } from '@/core/start/crashLog';

type Kept = Record<string, unknown>;
type Step = (kept: Kept) => Kept;

/**
 * What a phone keeps outlives the version that wrote it. Whoever gives any of it another name or form (a slice, a kept
 * change, a form or one of its fields) adds a step here that rewrites it, so that nobody loses what they have typed or
 * sent. A step that was released stays as it is.
 */
const STEPS: Step[] = [
  // Promo codes are made one at a time, whichever order they are for.
  ({ changes = {}, ...kept }) => ({
    ...kept,
    changes: Object.fromEntries(
      Object.entries(changes as Record<string, { name?: string } | null>).map(([id, open]) => [
        id,
        open?.name === 'promo code' ? { ...open, matter: 'promo code ' } : open,
      ]),
    ),
  }),
];

/** Of the form in which this version of the app keeps things. */
export const KEPT_VERSION = STEPS.length;

const kindOf = (value: unknown) =>
  value === null ? 'nothing' : Array.isArray(value) ? 'list' : typeof value;

/** A step that fails costs what it was to rewrite, and not the session. */
const take = (kept: Kept, step: Step): Kept => {
  try {
    return step(kept);
  } catch (error) {
    crashLog.recordError(error);
    return kept;
  }
};

/** Brings what an earlier version has kept into today's form. A slice that can't be one starts anew. */
export function readKept(kept: Kept, slices: Record<string, Reducer<any>>, steps = STEPS): Kept {
  const { version = 0 } = (kept._persist ?? {}) as { version?: number };
  const current = steps.slice(Math.max(0, version)).reduce(take, kept);
  const isReadable = ([name, value]: [string, unknown]) =>
    name === '_persist' ||
    (Object.hasOwn(slices, name) && kindOf(value) === kindOf(slices[name](undefined, { type: '' })));
  return Object.fromEntries(Object.entries(current).filter(isReadable));
}
