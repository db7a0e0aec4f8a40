import { didSucceed, isAnswered } from '@/core/request/envelope';
import { inBackground } from '@/core/request/inBackground';
import { insist } from '@/core/request/insist';
import type { Outcome, RecordID } from '@/core/store/types';
import { awaitLook } from '@/store/changes/lookAgain';
import { fetchOne } from '@/store/ordersNew/orderActions';
import { readProduct } from '@/store/products/productActions';
import type { AppThunk } from '@/store/types';
import { getWorkplace, hasLeft } from '@/store/workplace/selectors';

/** How a record of each kind is read. */
const LOOKS: Record<string, (id: RecordID) => AppThunk<Promise<Outcome | undefined>>> = {
  order: (id) => fetchOne({ id }),
  item: (id) => (dispatch) => dispatch(readProduct(id)),
};

const PAUSE = 2000;
const LONGEST_PAUSE = 60_000;

/** What waits for its next look. */
const waiting = new Set<string>();

/**
 * Reads a record once more, of which the phone may not hold the latest state. A lost look is repeated until the
 * marketplace says something, at the latest when it can be reached again, or until the user goes elsewhere.
 */
export const lookAnew =
  (of: string, id: RecordID): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const before = getState();
    const name = `${getWorkplace(before)} ${of} ${id}`;
    for (let pause = PAUSE; !hasLeft(before, getState()); pause = Math.min(pause * 2, LONGEST_PAUSE)) {
      const outcome = await dispatch(inBackground(insist(LOOKS[of](id)))).catch(() => undefined);
      if (didSucceed(outcome) || isAnswered(outcome) || waiting.has(name)) return;
      waiting.add(name);
      await awaitLook(pause);
      waiting.delete(name);
    }
  };
