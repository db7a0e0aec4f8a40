/** Values that the marketplace alone may see, and that no log and no report repeats. */
const SECRETS = new Set(['token', 'hash', 'fcm_token', 'code']);

/**
 * All that the services outside are told, by the names of a record's fields and of an address's parameters. Any other
 * text or number may tell of a person, a place or a shop's papers.
 */
const TOLD = new Set([
  ...['type', 'status', 'event', 'cmd', 'method', 'url', 'endpoint', 'lang', 'app', 'version', 'currency'],
  ...['id', 'm_id', 'shop_id', 'order', 'order_id', 'orderId', 'orderUID', 'order_type', 'contactType'],
  ...['chatID', 'chatId', 'chat_id', 'ticketId', 'product_id', 'partner_id'],
  ...['date', 'dt', 'dt_from', 'dt_to', 'page', 'offset', 'limit', 'count', 'total'],
]);

const isTold = (name: string) => TOLD.has(name);
const isOpen = (name: string) => !SECRETS.has(name);

/** Empties the parameters of addresses in a text, but for those that may be shown. */
const hideParameters = (text: string, mayShow: (name: string) => boolean) =>
  text.replace(/([?&])([^=?&#\s"]+)=[^&#\s"]*/g, (parameter, sign, name) =>
    mayShow(name) ? parameter : `${sign}${name}=`,
  );

/** A URL without the values of its secret parameters. */
export const redactURL = (url: string): string => hideParameters(url, isOpen);

function write(value: unknown, mayShow: (name: string) => boolean, indent?: number): string {
  const show = (key: string, part: unknown) => {
    if (typeof part === 'object' && part !== null) {
      // Bodies hold card numbers and identity papers; a request to repeat holds the phone and its code.
      if (key === 'config' || 'endpoint' in part) return { ...part, data: undefined };
      if (key === 'retry') return { ...part, params: [] };
      return part;
    }
    // An error's `code` is a number, and worth reading.
    if (typeof part === 'number') return key === 'code' || mayShow(key) ? part : 0;
    if (typeof part !== 'string') return part;
    return mayShow(key) ? hideParameters(part, mayShow) : '';
  };
  try {
    return JSON.stringify(value, show, indent) ?? 'undefined';
  } catch (error) {
    return `unwritable: ${String(error)}`;
  }
}

/** Any value as JSON text for the services outside: it says what happened, and nothing of whom it happened to. */
export const toSafeJSON = (value: unknown) => write(value, isTold);

/** Any value as JSON text without its secrets, for the marketplace itself and its developers' own screens. */
export const toSecretFreeJSON = (value: unknown, indent?: number) => write(value, isOpen, indent);
