import { didSucceed, getResult } from '@/core/request/envelope';
import { inBackground } from '@/core/request/inBackground';
import { insist } from '@/core/request/insist';
import { isDeepEqual } from '@/core/store/isDeepEqual';
import type { RequestAction } from '@/core/store/types';
import { askUntilAnswered } from '@/store/askUntilAnswered';
import type { Wish } from '@/store/changes/defineChange';
import { judge } from '@/store/changes/judge';
import type { OpenChange } from '@/store/changes/reducer';
import { getLine } from '@/store/changes/turns';
import type { AppThunk } from '@/store/types';
import { hasLeft } from '@/store/workplace/selectors';

/** By then whoever was sending the same record at the same time has done so. */
const SETTLED = 10_000;
/** So often it is sent once more. */
const TRIES = 2;

/** Who has set each field last on this phone. */
const setters = new Map<string, OpenChange>();

/**
 * Two colleagues who send a whole record at the same time each send the other one's fields as they were before. Whoever
 * finds the colleague's change there, and not the own one, sends that once more.
 */
export const lookAfter = <Sent>(
  change: Wish<Sent, any, any, any, any>,
  sent: Sent,
  open: OpenChange,
  before: unknown,
): AppThunk<Promise<void>> => {
  return async (dispatch, getState) => {
    const began = getState();
    const { id, mark } = open;
    const wish = change.wish(mark) as object;
    const fields = Object.keys(wish).map((name) => `${id} ${name}`);
    fields.forEach((field) => setters.set(field, open));
    const isLast = () => fields.every((field) => setters.get(field) === open) && !hasLeft(began, getState());
    const isBusy = () => getLine(id).length > 0;

    for (let time = 1; time <= TRIES; time += 1) {
      do await new Promise((resolve) => setTimeout(resolve, SETTLED));
      while (isBusy());
      if (!isLast()) return;
      const outcome = await dispatch(askUntilAnswered(`after ${fields.join()}`, change.read(mark)));
      const found = didSucceed(outcome) ? getResult({ payload: outcome?.value }) : null;
      if (found === null || !isLast()) return;
      if (isBusy()) continue;
      const held = change.record(found, mark) as object;
      const isUndone = judge(change, found, mark, before) === 'asBefore' && !isDeepEqual(held, before);
      if (!isUndone) return;
      const request = change.send(sent, { ...held, ...wish });
      await dispatch(insist(inBackground(request)) as RequestAction).catch(() => undefined);
    }
  };
};
