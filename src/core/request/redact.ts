/** Values that never leave the app in a log line, a crash attribute or an error report. */
const SECRET_KEYS = new Set(['token', 'hash', 'fcm_token', 'code']);

/** A URL with the values of its secret parameters emptied. */
export const redactURL = (text: string): string =>
  text.replace(/([?&](?:token|hash|fcm_token|code)=)[^&#\s"]*/g, '$1');

function withoutSecrets(key: string, value: unknown): unknown {
  if (typeof value === 'object' && value !== null) {
    // Bodies hold card numbers and identity papers; a request to repeat holds the phone and its code.
    if (key === 'config' || 'endpoint' in value) return { ...value, data: undefined };
    if (key === 'retry') return { ...value, params: [] };
  }
  // An error's `code` is a number, and worth reading.
  if (SECRET_KEYS.has(key) && typeof value !== 'number') return '';
  return typeof value === 'string' ? redactURL(value) : value;
}

/** Any value as JSON text without its secrets. */
export function toSafeJSON(value: unknown, indent?: number): string {
  try {
    return JSON.stringify(value, withoutSecrets, indent) ?? 'undefined';
  } catch (error) {
    return `unwritable: ${String(error)}`;
  }
}
