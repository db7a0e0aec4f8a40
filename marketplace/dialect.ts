import type { Outcome } from './control';

/**
 * The same content as servers of a loosely typed language write it: lists numbered from 1, an empty record as [], numbers
 * as texts, a yes as 1, and null for what is absent.
 */
function rewrite(value: unknown): unknown {
  if (value === undefined) return null;
  if (typeof value === 'number') return String(value);
  if (typeof value === 'boolean') return Number(value);
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return Object.fromEntries(value.map((item, index) => [index + 1, rewrite(item)]));
  const entries = Object.entries(value).map(([key, inner]) => [key, rewrite(inner)]);
  return entries.length ? Object.fromEntries(entries) : [];
}

export const inDialect = (outcome: Outcome): Outcome =>
  outcome === 'dropped' ? outcome : { ...outcome, body: rewrite(outcome.body) };
