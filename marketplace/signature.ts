import { createHash } from 'node:crypto';

const SIGNING_KEY = 'abcdefgh123456789';

const tryDecode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return undefined;
  }
};

/** Decodes a run of escapes and leaves those that are no UTF-8 as they were written. */
function decodeRun(run: string): string {
  let decoded = '';
  for (let at = 0; at < run.length;) {
    // A UTF-8 character takes one to four bytes, each written as three characters.
    const length = [3, 6, 9, 12].find(
      (size) => at + size <= run.length && tryDecode(run.slice(at, at + size)) !== undefined,
    );
    decoded += length ? tryDecode(run.slice(at, at + length)) : run.slice(at, at + 3);
    at += length ?? 3;
  }
  return decoded;
}

const decodeFormValue = (text: string) => text.replace(/\+/g, ' ').replace(/(%[0-9a-f]{2})+/gi, decodeRun);

export function sign(query: string): string {
  const text = query
    .split('&')
    .map((piece) => {
      const end = piece.indexOf('=');
      const key = end < 0 ? piece : piece.slice(0, end);
      const isPlain = decodeFormValue(key) === key && !key.includes('[');
      return { key, value: end < 0 || !isPlain ? '' : decodeFormValue(piece.slice(end + 1)) };
    })
    .sort((a, b) => (a.key < b.key ? -1 : a.key > b.key ? 1 : 0))
    .map(({ value }) => value)
    .join('');
  return createHash('md5')
    .update(text + SIGNING_KEY, 'utf8')
    .digest('hex');
}

/** The signature is the last thing in the address and covers everything before it. */
export function isSigned(url: string): boolean {
  const query = url.split('?')[1] ?? '';
  const at = query.lastIndexOf('&hash=');
  return at >= 0 && query.slice(at + '&hash='.length) === sign(query.slice(0, at));
}
