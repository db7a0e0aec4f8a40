import type { Outcome } from './Outcome';

/** What names, counts or places a thing has to stay as it is, or the answer would speak of something else. */
const MEANT =
  /id$|^id|status|state|type|role|code|count|quantity|phone|page|lat|lng|offset|dt|time|date|currency|url|link|token/i;

const AWKWARD =
  ' <img src=x onerror=alert(1)> "&amp;%zz\u202e אבג 👩🏽‍🌾 Donaudampfschifffahrtsgesellschaftskapitänsmütze';

const CHANGES = {
  texts: (value: unknown) => (typeof value === 'string' && /[a-z] /i.test(value) ? value + AWKWARD : value),
  numbers: (value: unknown) =>
    typeof value === 'number' || (typeof value === 'string' && /^\d+(\.\d+)?$/.test(value))
      ? 'Infinity'
      : value,
};

function walk(value: unknown, change: (value: unknown) => unknown): unknown {
  if (Array.isArray(value)) return value.map((item) => walk(item, change));
  if (typeof value !== 'object' || value === null) return change(value);
  return Object.fromEntries(
    Object.entries(value).map(([key, inner]) => [
      key,
      typeof inner !== 'object' && MEANT.test(key) ? inner : walk(inner, change),
    ]),
  );
}

/** An answer whose texts or numbers are as awkward as a careless server could send them. */
export function mangle(outcome: Outcome, what: keyof typeof CHANGES): Outcome {
  if (outcome === 'dropped') return outcome;
  const body = outcome.body as { result?: unknown };
  return { ...outcome, body: { ...body, result: walk(body.result, CHANGES[what]) } };
}
