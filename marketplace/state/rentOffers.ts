import { BLOOM } from '../clips/bloom';
import { HERE } from '../here';
import { keep } from '../keep';

export const RENT_FILTERS = { 1: 'Bouquets', 2: 'Sweets', 3: 'Balloons', 4: 'Plants' };

/** A finished product card that shops may use as their own. */
export type RentOffer = {
  id: number;
  filter: number;
  /** The type that the rented product gets. */
  typeId: number;
  title: string;
  cost: number;
  description: string;
  composition: { name: string; count: number }[];
  size: { height: number; width: number };
  images: string[];
  videoUrl: string;
  /** By shop: the product that it has made of the offer. */
  rentedBy: Record<number, number>;
};

const KINDS: Record<
  number,
  { picture: string; typeId: number; part: string; adjectives: string[]; names: string[] }
> = {
  1: {
    picture: 'bouquet',
    typeId: 101,
    part: 'Seasonal flower',
    adjectives: ['Quiet', 'Bright', 'Wild', 'Little'],
    names: ['Garden', 'Promise', 'Sunday'],
  },
  2: {
    picture: 'sweets',
    typeId: 402,
    part: 'Praline',
    adjectives: ['Dark', 'Nutty', 'Fruity'],
    names: ['Treasure box', 'Dozen'],
  },
  3: {
    picture: 'balloons',
    typeId: 501,
    part: 'Balloon',
    adjectives: ['Pastel', 'Golden'],
    names: ['Cloud', 'Party'],
  },
  4: {
    picture: 'plant',
    typeId: 301,
    part: 'Plant in a pot',
    adjectives: ['Green', 'Patient'],
    names: ['Friend'],
  },
};

function createOffers(): RentOffer[] {
  const cards = Object.entries(KINDS).flatMap(([filter, { adjectives, names, ...kind }]) =>
    names.flatMap((name) =>
      adjectives.map((adjective) => ({ ...kind, filter: Number(filter), title: `${adjective} ${name}` })),
    ),
  );
  return cards.map(({ picture, typeId, part, filter, title }, index) => ({
    id: index + 1,
    filter,
    typeId,
    title,
    cost: 25 + ((index * 17) % 45),
    description: `"${title}" comes with photos from every side and a text that sells. You only make it and hand it over.`,
    composition: [
      { name: part, count: 5 + (index % 7) },
      { name: 'Wrapping', count: 0 },
    ],
    size: { height: 30 + (index % 5) * 5, width: 20 + (index % 4) * 5 },
    images: [1, 2, 3].map((side) => `${HERE}/pictures/${picture}-rent-${index}-${side}.svg`),
    videoUrl: index % 6 === 0 ? BLOOM : '',
    rentedBy: {},
  }));
}

export const rentOffers = keep(createOffers);
