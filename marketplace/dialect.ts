import type { Outcome } from './Outcome';

/** A yes and a no as they come from one table and from the next. Each field keeps to one spelling. */
const SPELLINGS = {
  true: [1, '1', true],
  false: [0, '', false],
};

const spell = (isYes: boolean, name: string) => SPELLINGS[`${isYes}`][name.length % 3];

/** What is suggested for these is known by its name alone. */
const NAMES_ONLY = ['range/autocomplete/'];

/** These are answered with nothing but a yes. */
const CHANGES =
  /\/(add|appoint|change|confirm|create|delete(?!Account)|document|remove|rentProduct|set|switch|update(?!d)|withdraw)/i;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A default that says nothing is a 0, whatever the field holds. */
const isEmptyDefault = (name: string, value: unknown) => name === 'default' && !value;

function rewrite(value: unknown, name = ''): unknown {
  if (isEmptyDefault(name, value)) return 0;
  if (value === undefined || value === '') return null;
  if (typeof value === 'number') return String(value);
  if (typeof value === 'boolean') return spell(value, name);
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) {
    return Object.fromEntries(value.map((item, index) => [index + 1, rewrite(item, name)]));
  }
  const entries = Object.entries(value).map(([key, inner]) => [key, rewrite(inner, key)]);
  return entries.length ? Object.fromEntries(entries) : [];
}

const isEmptyRecord = (value: unknown) => isRecord(value) && Object.keys(value).length === 0;

const withoutIds = (list: unknown) =>
  Array.isArray(list) ? list.map((entry) => (isRecord(entry) ? { ...entry, id: undefined } : entry)) : list;

/**
 * The same content as servers of a loosely typed language write it: lists numbered from 1, an empty record as [], numbers
 * as texts, a yes in three spellings, null for what is absent or emptied, and for a change that is done nothing but true.
 */
export function inDialect(endpoint: string, outcome: Outcome): Outcome {
  if (outcome === 'dropped' || !isRecord(outcome.body)) return outcome;
  const { result, ...envelope } = outcome.body;
  const isPlain = isEmptyRecord(result) || (outcome.body.status === 1 && CHANGES.test(endpoint));
  const said = isPlain ? true : rewrite(NAMES_ONLY.includes(endpoint) ? withoutIds(result) : result);
  return { ...outcome, body: { ...(rewrite(envelope) as object), result: said } };
}
