import type { OpenChange } from '@/store/changes/reducer';
import type { RootState } from '@/store/types';
import { getWorkplace, hasLeft } from '@/store/workplace/selectors';

type Work = Pick<RootState, 'changes' | 'unfinished'>;

const moveChanges = (changes: Work['changes'], from: string, to: string): Work['changes'] =>
  Object.fromEntries(
    Object.entries(changes).map(([id, open]): [string, OpenChange] => [
      id,
      open.workplace === from ? { ...open, workplace: to } : open,
    ]),
  );

function moveUnfinished(unfinished: Work['unfinished'], from: string, to: string): Work['unfinished'] {
  const { [from]: begun, ...others } = unfinished;
  if (!begun) return unfinished;
  const subjects = { ...others[to] };
  for (const [subject, touched] of Object.entries(begun)) {
    subjects[subject] = { ...subjects[subject], ...touched };
  }
  return { ...others, [to]: subjects };
}

/**
 * After a login the branch is unknown until the shop's record has come, which may take long. What was typed and sent by
 * then belongs to the branch that it turns out to be.
 */
export function joinBranch(before: RootState, after: RootState): RootState {
  if (before.workplace === after.workplace || hasLeft(before, after)) return after;
  const [from, to] = [getWorkplace(before), getWorkplace(after)];
  return {
    ...after,
    changes: moveChanges(after.changes, from, to),
    unfinished: moveUnfinished(after.unfinished, from, to),
  };
}
