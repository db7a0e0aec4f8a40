import qs from 'qs';

/**
 * A form-encoded body: the fields in their order, lists and records with bracketed names, a null value empty, an
 * absent one left out.
 */
export const encodeForm = (fields: Record<string, unknown>): string => qs.stringify(fields);
