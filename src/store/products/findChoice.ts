import type { Id } from '@/store/products/types';

/** The unit, colour or other choice with the id. Records and the form's description may write one id differently. */
export const findChoice = <T extends { id: Id }>(choices: readonly T[] | undefined, id: unknown) =>
  choices?.find((choice) => String(choice.id) === String(id));
