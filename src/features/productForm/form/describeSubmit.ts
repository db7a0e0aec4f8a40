import type { FormState } from './createFormState';
import type { ShownBlock } from './findBlocks';
import { findFaults } from './findFaults';

/**
 * The button below the form. The way on is never barred without a word: as long as a field is wrong, also one that is
 * folded away, the button names it and leads there.
 */
export function describeSubmit(
  blocks: ShownBlock[],
  { fields, isDirty }: ReturnType<FormState['get']>,
  isHeldUp: boolean,
): { fault?: string; isOpen: boolean } {
  const state = { fields, isDirty, told: Object.keys(fields) };
  const [fault] = blocks.flatMap((block) => findFaults(block, state));
  return { fault, isOpen: !!fault || (isDirty && !isHeldUp) };
}
