import type { RequisitesTable } from './tables/RequisitesTable';

/** The account keeps these values under another name, and so the marketplace speaks of them. */
const KEPT_UNDER: Record<string, string> = { vatEU: 'nds' };

/** The first field of the form that the marketplace has a word about. */
export const findRefused = (table: RequisitesTable | undefined, errors: object): string | undefined =>
  table
    ?.flatMap(({ items }) => items)
    .find(({ name }) => (errors as Record<string, unknown>)[KEPT_UNDER[name] ?? name])?.name;
