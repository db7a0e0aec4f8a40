import { sorting as newestFirst } from '@/store/products/productConstants';
import type { ProductSorting } from '@/store/products/types';

/** What the list is asked for. */
export interface Selection {
  sorting: ProductSorting;
  /** The ticked filters; undefined while nobody has chosen any, which is all of them. */
  filters?: string[];
  search: string;
}

export const EVERYTHING: Selection = { sorting: newestFirst, search: '' };

const ALL = 'all';

/** Ticks a filter or takes its tick away. "All" is ticked exactly when every other one is. */
export function toggleFilter(ticked: string[], value: string, available: string[]): string[] {
  const isTicked = ticked.includes(value);
  if (value === ALL) return isTicked ? [] : available;
  if (isTicked) return ticked.filter((other) => other !== value && other !== ALL);
  const more = [...ticked, value];
  return more.length === available.length - 1 && !more.includes(ALL) ? [...more, ALL] : more;
}

/** The same order again turns round. */
export const toggleSorting = ({ type, biggestFirst }: ProductSorting, chosen: string): ProductSorting =>
  chosen === type ? { type, biggestFirst: !biggestFirst } : { type: chosen, biggestFirst };

/** Whether nothing is left out of the list. */
export const showsEverything = ({ filters, search }: Selection) =>
  search === '' && (filters === undefined || filters.includes(ALL));

/** Two selections with one key are answered alike: a search goes through all products, and "all" is no limit. */
export const keyOf = ({ sorting, filters = [], search }: Selection) =>
  JSON.stringify([
    sorting.type,
    sorting.biggestFirst,
    search,
    search || filters.includes(ALL) ? [] : filters,
  ]);
