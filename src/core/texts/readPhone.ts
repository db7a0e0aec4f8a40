import {
  AsYouType,
  isPossiblePhoneNumber,
  parsePhoneNumberFromString,
  type CountryCode,
} from 'libphonenumber-js/min';

import { device } from '@/platform/device';

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** More letters than a finger types at once. */
const PASTED = 6;

/**
 * In Russia, Kazakhstan and Belarus a number is dialled with an 8 in front. By habit it is also typed behind a calling
 * code that stands in the field already.
 */
const DIALLED_WITH_8 = /^(?:7|375)?(8\d{10})$/;
const COUNTRIES_WITH_8 = ['RU', 'KZ', 'BY'];

const numberOf = (digits: string, country?: string) => {
  const number = parsePhoneNumberFromString(digits, country as CountryCode | undefined);
  return number?.isValid() ? number.number.slice(1) : undefined;
};

function findDialledWith8(digits: string) {
  const [, dialled] = DIALLED_WITH_8.exec(digits) ?? [];
  // Only Belarus has a 0 behind the 8. Kazakhstan shares the numbers of Russia.
  return dialled && numberOf(dialled, dialled.startsWith('80') ? 'BY' : 'RU');
}

/**
 * A number with its calling code, also where it was typed as one dials it at home: "8 029 123 45 67" in Belarus is
 * 375 29 123 45 67. Nothing when the digits are no number, or not yet.
 */
function findNumber(digits: string, home: string): string | undefined {
  // No calling code begins with a 0.
  if (digits.startsWith('0')) return numberOf(digits, home);
  const international = numberOf(`+${digits}`);
  const dialled = findDialledWith8(digits);
  // Elsewhere an 8 may as well begin the code of a country in Asia.
  return COUNTRIES_WITH_8.includes(home) && digits.startsWith('8') ? dialled : (international ?? dialled);
}

/**
 * The number that a change of a field means. One that is pasted behind the calling code in the field may bring its own.
 * `home` is the country whose habits count.
 */
export function readPhone(before: string, text: string, home = device.countryCode.toUpperCase()): string {
  const typed = text.slice(text.lastIndexOf('+') + 1).replace(/[^\d ]/g, '');
  const digits = digitsOf(typed);
  const held = digitsOf(before);
  const isInternational = text.includes('+');
  const number = isInternational ? numberOf(`+${digits}`) : findNumber(digits, home);
  if (number) return number === digits ? typed : number;
  const pasted = digits.startsWith(held) ? digits.slice(held.length) : digits;
  if (isInternational || pasted.length < PASTED) return typed;
  return findNumber(pasted, home) ?? numberOf(pasted, home) ?? typed;
}

/** Whether a number is as long as those of its country are; it may come with or without its "+". */
export const isPossiblePhone = (phone: string): boolean => {
  const digits = phone.replace(/\+/g, '').trim();
  return digits !== '' && isPossiblePhoneNumber(`+${digits}`);
};

/** Groups a number as its country does, without the leading "+". */
export function formatPhone(value: string): string {
  const number = value.includes('+') ? value : `+${value}`;
  return new AsYouType().input(number).slice(1);
}

/** A number as one writes it abroad, and on one line. */
export const showPhone = (phone: string) => `+${formatPhone(digitsOf(phone))}`.replaceAll(' ', '\u00a0');
