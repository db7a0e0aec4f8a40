const atom = "[a-z\\d!#$%&'*+/=?^_`{|}~-]+";
// Any control character or sign but white space; quotes and backslashes only behind a backslash.
const quoted =
  '"(?:[\\x01-\\x08\\x0b\\x0c\\x0e-\\x1f\\x21\\x23-\\x5b\\x5d-\\x7f]|\\\\[\\x01-\\x09\\x0b\\x0c\\x0e-\\x7f])*"';
const label = '[a-z\\d](?:[a-z\\d-]*[a-z\\d])?';
const number = '(?:25[0-5]|2[0-4]\\d|[01]?\\d?\\d)';
const tagged = '[a-z\\d-]*[a-z\\d]:[\\x01-\\x08\\x0b\\x0c\\x0e-\\x1f\\x21-\\x7f]+';

const EMAIL = new RegExp(
  `^(?:${atom}(?:\\.${atom})*|${quoted})@(?:${label}(?:\\.${label})+|\\[(?:${number}\\.){3}(?:${number}|${tagged})\\])$`,
);

export function isEmailValid(value: unknown): boolean {
  const text = String(value).toLowerCase();
  return !/\s/.test(text) && EMAIL.test(text);
}
