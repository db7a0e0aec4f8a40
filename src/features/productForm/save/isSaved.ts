import { isDeepEqual } from '@/core/store/isDeepEqual';
import { readSum } from '@/core/texts/readSum';
import { holds } from '@/store/changes/holds';
import { newExtractProduct } from '@/store/products/productNormalizer';
import type { ConsistRow, ProductAnswer, ProductPhoto } from '@/store/products/types';

import type { FormSubject } from '../form/FormSubject';
import { isEmptyValue } from '../form/isEmptyValue';
import { readHeld } from '../form/openForm';

export type Values = Record<string, unknown>;

export interface SentValues {
  subject: FormSubject;
  values: Values;
}

type PhotoIds = ProductPhoto['id'][];

/** New photos get their ids from the marketplace. */
function holdsPhotos(held: ProductPhoto[], sent: ProductPhoto[], before: PhotoIds): boolean {
  const isNew = ({ id }: ProductPhoto) => !before.includes(id);
  const photos = sent.filter(({ hasSizeError }) => !hasSizeError);
  return (
    held.length === photos.length &&
    photos.every(({ id, mime }, index) => (mime ? isNew(held[index]) : held[index].id === id))
  );
}

const withoutEmptyRows = (rows: unknown) => (rows as ConsistRow[]).filter((row) => !isEmptyValue(row));

function holdsField(name: string, held: Values, sent: Values, photos: PhotoIds): boolean {
  const [now, wanted] = [held[name], sent[name]];
  if (name === 'images') {
    return holdsPhotos(now as ProductPhoto[], wanted as ProductPhoto[], photos);
  }
  if (name === 'cost') return Number(now) === Number(readSum(String(wanted)));
  if (name === 'consist') return holds(withoutEmptyRows(now), withoutEmptyRows(wanted));
  return (!now && !wanted) || holds(now, wanted);
}

/** Whether a product is as the form wanted it, told from the photos that it had before. A video follows by itself. */
export function isSaved(
  answer: ProductAnswer,
  { subject: { fields, held: before, initialFormData }, values }: SentValues,
  photos: PhotoIds,
): boolean {
  const product = newExtractProduct(answer, true);
  const held = readHeld(fields, product);
  return (
    holds(product.type, initialFormData.type) &&
    Object.keys(fields)
      .filter((name) => name !== 'video' && !isDeepEqual(values[name], before[name]))
      .every((name) => holdsField(name, held, values, photos))
  );
}
