import type { RequisitesField } from './RequisitesTable';

interface Choice {
  key: string;
  name: string;
  value: string;
  /** The server may hold it as a number. */
  isNumberToo?: boolean;
}

/** A field's fixed choices. */
export const offer =
  (...choices: Choice[]): NonNullable<RequisitesField['getItems']> =>
  (held) =>
    choices.map(({ isNumberToo, ...choice }) => ({
      ...choice,
      active: choice.value === (isNumberToo && typeof held === 'number' ? String(held) : held),
    }));
