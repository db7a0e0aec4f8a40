import { readSum } from '@/core/texts/readSum';
import { holds } from '@/store/changes/holds';
import type { MeasureValue, ProductPhoto } from '@/store/products/types';

import { isEmptyValue } from '../form/isEmptyValue';

export type Values = Record<string, unknown>;

/** New photos get their ids from the marketplace. */
function holdsPhotos(held: ProductPhoto[], sent: ProductPhoto[], before: ProductPhoto[]): boolean {
  const isNew = (photo: ProductPhoto) => !before.some(({ id }) => id === photo.id);
  const photos = sent.filter(({ hasSizeError }) => !hasSizeError);
  return (
    held.length === photos.length &&
    photos.every(({ id, mime }, index) => (mime ? isNew(held[index]) : held[index].id === id))
  );
}

const withoutEmptyRows = (rows: unknown) => [rows].flat().filter((row) => !isEmptyValue(row));

/** Whether a field of a product is as its form wanted it, told from how it was before. */
export function holdsField(held: Values, wish: Values, name: string, before: Values): boolean {
  const [now, wanted] = [held[name], wish[name]];
  if (name === 'images') {
    return holdsPhotos(now as ProductPhoto[], wanted as ProductPhoto[], before.images as ProductPhoto[]);
  }
  if (name === 'cost') return Number(now) === Number(readSum(String(wanted)));
  if (Array.isArray(wanted)) return holds(withoutEmptyRows(now), withoutEmptyRows(wanted));
  // A unit without its number isn't sent.
  if ((wanted as MeasureValue | undefined)?.val === '') return isEmptyValue(now);
  return (!now && !wanted) || holds(now, wanted);
}
