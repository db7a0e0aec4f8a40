import { isEmailValid } from '@/core/texts/isEmailValid';

const LONGEST_EMAIL = 63;
const SHORTEST_NAME = 3;

/** Whether the marketplace takes an e-mail address for a new shop's. */
export const isShopEmail = (email: string): boolean =>
  email.length <= LONGEST_EMAIL && isEmailValid(email.trim());

export const isNameComplete = (name: string): boolean => name.length >= SHORTEST_NAME;
