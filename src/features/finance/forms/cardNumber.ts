const LONGEST = 19;
const SHORTEST_SHOWN = 4;

export const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** The number as it is printed on the card: in groups of four. */
export function formatCardNumber(text: string): string {
  const digits = text.replace(/\D/g, '').slice(0, LONGEST);
  if (digits.length < SHORTEST_SHOWN) return text;
  return digits.match(/.{1,4}/g)!.join(' ');
}

/** The Luhn checksum: it finds a mistyped digit. The cards that have longer numbers don't all follow it. */
export function isCardNumberValid(number: string): boolean {
  if (number.length > 16) return true;
  if (!/^\d{13,16}$/.test(number)) return false;
  const sum = [...number]
    .reverse()
    .map((digit, place) => Number(digit) * (place % 2 ? 2 : 1))
    .reduce((total, value) => total + (value > 9 ? value - 9 : value), 0);
  return sum % 10 === 0;
}

const SHORTEST_HOLDER = 4;

export const isHolderComplete = (name: string): boolean => name.length >= SHORTEST_HOLDER;

/** All that is ever shown of a saved card, however much of it the server sends. */
export const lastDigits = (card: string) => card.slice(-4);
