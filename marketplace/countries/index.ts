import { belarus } from './belarus';
import { brazil } from './brazil';
import type { Country } from './Country';
import { germany } from './germany';
import { kazakhstan } from './kazakhstan';
import { russia } from './russia';
import { spain } from './spain';
import { usa } from './usa';

/** Each has a demo shop. The first one is for whoever comes from elsewhere. */
export const countries: Country[] = [spain, russia, belarus, kazakhstan, brazil, usa, germany];

let current = spain;

/** Where the shop is that the server is working for. Its clock, prices, names and addresses hold. */
export const country = () => current;

export const goTo = (place: Country) => {
  current = place;
};

/** Does something as it is done in another country. */
export function within<T>(place: Country, work: () => T): T {
  const before = current;
  current = place;
  try {
    return work();
  } finally {
    current = before;
  }
}

/** What every country's demo shop has, one after the other. */
export const inEach = <T>(create: () => T[]): T[] => countries.flatMap((place) => within(place, create));

export function countryOfPhone(phone: string): Country {
  const lengthOfCode = ({ callingCodes }: Country) =>
    Math.max(0, ...callingCodes.filter((code) => phone.startsWith(code)).map((code) => code.length));
  return countries.reduce((best, place) => (lengthOfCode(place) > lengthOfCode(best) ? place : best));
}

const PER_COUNTRY = 100;

/** People and shops have numbers of their own in every country. */
export const numberHere = (number: number) => countries.indexOf(current) * PER_COUNTRY + number;

const cents = (amount: number) => Math.round(amount * 100) / 100;

/** A price of the demo in the country's money, and as round as prices are. */
export const price = (euros: number) =>
  current.euro === 1 ? euros : cents(Number((euros * current.euro).toPrecision(2)));

/** A sum of many prices, to the cent. */
export const sum = (euros: number) => cents(euros * current.euro);

/** Street and house as an envelope shows them; the street alone without a house. */
export const addressOf = (street: number, house?: number) => {
  const { name } = current.streets[street];
  return house ? current.address.replace('{street}', name).replace('{house}', String(house)) : name;
};

/** Some number that is always the same for the same text. */
const numberOf = (text: string) =>
  [...text].reduce((number, letter) => (number * 7 + letter.charCodeAt(0)) % 9973, 0);

/** Somebody of the demo by the name that they have in this country. */
export function localName(name: string): string {
  const { people } = current;
  if (!people || !name || name === 'Anonymous') return name;
  const [first, ...rest] = name.split(' ');
  const pick = (names: string[], from: string) => names[numberOf(from) % names.length];
  return [pick(people.first, first), rest.length && pick(people.last, rest.join(' '))]
    .filter(Boolean)
    .join(' ');
}
