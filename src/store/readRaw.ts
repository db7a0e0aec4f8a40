import { fixProtocolRelativeUrl } from '@/store/fixProtocolRelativeUrl';

/** An order, a person or another thing as the server sends it. Any key may be missing. */
export type RawRecord = Record<string, unknown>;

/**
 * How the fields of a raw record are read. None of these fails on a missing or malformed value: a number that can't
 * be read is not a number.
 */
export const toInteger = (value: unknown): number => parseInt(String(value), 10);

/** A whole number, which the server may write as a text; nothing when there is none. */
export function readInteger(value: unknown): number | undefined {
  const number = toInteger(value);
  return Number.isNaN(number) ? undefined : number;
}

export function toNumber(value: unknown): number {
  const number = parseFloat(String(value));
  return Number.isFinite(number) ? number : NaN;
}

/** True for 1, "1" and true; nothing when the server says nothing. */
export const toFlag = (value: unknown): boolean | undefined =>
  value === undefined ? undefined : Number(value) === 1;

export const toUrl = (value: unknown): string =>
  fixProtocolRelativeUrl(typeof value === 'string' ? value : '');

/** Codes come as numbers or as texts. */
export const isCode = (value: unknown, ...codes: number[]): boolean =>
  codes.some((code) => String(value) === String(code));

/** A record inside another one; an empty record when it is absent. */
export const toBlock = (value: unknown): RawRecord =>
  typeof value === 'object' && value !== null ? (value as RawRecord) : {};

export const toTrimmedText = (value: unknown): string => (typeof value === 'string' ? value.trim() : '');

/** The person's phone as a number, by which people without an id are known. */
export const toPhoneKey = (phone: unknown): number => toInteger(String(phone ?? '').replace(/\D/g, ''));
