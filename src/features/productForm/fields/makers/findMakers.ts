import type { Country, Id } from '@/store/products/types';

/** Who has to be named: whoever made what the shop didn't make itself, and who brought in what is from abroad. */
export function findMakers(
  country: Partial<Country> | undefined,
  ownCountry: Id | undefined,
  isOwn: unknown,
) {
  if (country?.id == null) return { isHere: false, needsMaker: false, needsImporter: false };
  const isHere = String(country.id) === String(ownCountry);
  return { isHere, needsMaker: !isHere || !Number(isOwn), needsImporter: !isHere };
}
