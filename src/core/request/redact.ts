/** Values that never leave the app in a log line, a crash attribute or an error report. */
const SECRET_KEYS = new Set(['token', 'hash', 'fcm_token', 'code']);

/** Parameters that hold secrets, or what a user has typed of a person or a place. */
const HIDDEN_PARAMETERS =
  /([?&](?:token|hash|fcm_token|code|phone|input|query|search|q|zip|lat|lng)=)[^&#\s"]*/g;

/** The only texts of records that a log shows: any other may name a person, a place or what they wrote. */
const PLAIN_TEXTS = new Set([
  ...['type', 'status', 'event', 'cmd', 'method', 'url', 'endpoint', 'msg', 'currency'],
  ...['id', 'order_id', 'order_type', 'orderUID', 'chatID', 'dt', 'dt_from', 'dt_to'],
]);

/** Numbers that tell where somebody is, or how to reach them. */
const PERSONAL_NUMBERS = /^(lat|lng|lon|latitude|longitude|phone)$/;

/** A URL with the values of its secret and personal parameters emptied. */
export const redactURL = (text: string): string => text.replace(HIDDEN_PARAMETERS, '$1');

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

function withoutPeople(key: string, value: unknown): unknown {
  if (typeof value === 'string' && !PLAIN_TEXTS.has(key)) return '';
  if (typeof value === 'number' && PERSONAL_NUMBERS.test(key)) return 0;
  return withoutSecrets(key, value);
}

function write(value: unknown, replace: typeof withoutSecrets, indent?: number): string {
  try {
    return JSON.stringify(value, replace, indent) ?? 'undefined';
  } catch (error) {
    return `unwritable: ${String(error)}`;
  }
}

/** Any value as JSON text for the services outside: without secrets, and without what it says of people. */
export const toSafeJSON = (value: unknown) => write(value, withoutPeople);

/** Any value as JSON text without its secrets, for the marketplace itself and its developers' own screens. */
export const toSecretFreeJSON = (value: unknown, indent?: number) => write(value, withoutSecrets, indent);
