import { leadingInteger } from '@/core/answers/readers';

/** A person's phone as a number, by which people without an id are known. */
export const phoneKey = (phone: unknown): number => leadingInteger(String(phone ?? '').replace(/\D/g, ''));
