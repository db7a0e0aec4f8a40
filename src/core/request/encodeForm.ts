/** As the marketplace's forms have it: also the marks that an address may hold as they are. */
const encode = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, (mark) => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`);

function listFields(name: string, value: unknown): string[] {
  if (value === undefined) return [];
  if (value instanceof Date) return [`${encode(name)}=${encode(value.toISOString())}`];
  if (typeof value === 'object' && value !== null) {
    return Object.entries(value).flatMap(([key, inner]) => listFields(`${name}[${key}]`, inner));
  }
  return [`${encode(name)}=${encode(String(value ?? ''))}`];
}

/**
 * A form-encoded body: the fields in their order, lists and records with bracketed names, a null value empty, an
 * absent one left out.
 */
export const encodeForm = (fields: object): string =>
  Object.entries(fields)
    .flatMap(([name, value]) => listFields(name, value))
    .join('&');
