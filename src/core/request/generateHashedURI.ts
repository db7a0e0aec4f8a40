import { envConfig } from '@/core/config/envConfig';
import { md5 } from '@/core/request/md5';

function decodeValue(value: string): string {
  const spaced = value.replace(/\+/g, ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    // One broken escape must not spoil the others.
    return spaced.replace(/(%[0-9a-f]{2})+/gi, (escapes) => {
      try {
        return decodeURIComponent(escapes);
      } catch {
        return escapes;
      }
    });
  }
}

/** The server reads these keys as lists or under another name, so their values don't count. */
const isUncounted = (key: string) => /[%+[\]]/.test(key);

const byCharacterCode = (a: [string, string], b: [string, string]) =>
  a[0] < b[0] ? -1 : a[0] > b[0] ? 1 : 0;

/** The values of a query in the order of their keys, without anything between them. */
export function signedText(url: string): string {
  const pieces = (url.split('?')[1] ?? '').split('&').map((piece): [string, string] => {
    const end = piece.indexOf('=');
    const key = end < 0 ? piece : piece.slice(0, end);
    return [key, end < 0 || isUncounted(key) ? '' : decodeValue(piece.slice(end + 1))];
  });
  return pieces
    .sort(byCharacterCode)
    .map(([, value]) => value)
    .join('');
}

/** Signs a URL that has a query. */
export function generateHashedURI(url: string): string {
  const text = signedText(url) + envConfig.hashConfig.secret_key;
  return `${url}&hash=${md5(text)}`;
}
