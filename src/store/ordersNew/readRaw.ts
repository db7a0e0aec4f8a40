import { fixProtocolRelativeUrl } from '@/store/fixProtocolRelativeUrl';

/**
 * How the fields of a raw order are read. None of these fails on a missing or malformed value: a number that can't
 * be read is not a number.
 */
export const toInteger = (value: unknown): number => parseInt(String(value), 10);

export const toNumber = (value: unknown): number => parseFloat(String(value));

/** True for 1, "1" and true; nothing when the server says nothing. */
export const toFlag = (value: unknown): boolean | undefined =>
  value === undefined ? undefined : Number(value) === 1;

export const toUrl = (value: unknown): string =>
  fixProtocolRelativeUrl(typeof value === 'string' ? value : '');

/** Codes come as numbers or as texts. */
export const isCode = (value: unknown, ...codes: number[]): boolean =>
  codes.some((code) => String(value) === String(code));

/** A block of the order; an empty record when it is absent. */
export const toBlock = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : {};

export const toTrimmedText = (value: unknown): string => (typeof value === 'string' ? value.trim() : '');

/** The person's phone as a number, by which people without an id are known. */
export const toPhoneKey = (phone: unknown): number => toInteger(String(phone ?? '').replace(/\D/g, ''));
