import { isDeepEqual } from '@/core/store/isDeepEqual';
import { readSum } from '@/core/texts/readSum';
import type { MultipartBody } from '@/platform/http/multipart';
import { defineChange } from '@/store/changes/defineChange';
import { holds } from '@/store/changes/holds';
import { tellEnding } from '@/store/products/newProduct';
import { readProduct } from '@/store/products/productActions';
import { newExtractProduct } from '@/store/products/productNormalizer';
import { finishUpdate, newUpdateProduct } from '@/store/products/productSavingActions';
import type { ConsistRow, Id, ProductAnswer, ProductPhoto, VideoStep } from '@/store/products/types';

import type { FormSubject } from '../form/FormSubject';
import { isEmptyValue } from '../form/isEmptyValue';
import { readHeld } from '../form/openForm';

type Values = Record<string, unknown>;

interface Mark {
  work: string;
  productID: Id;
  videoData: VideoStep;
  subject: FormSubject;
  values: Values;
}

interface SentForm extends Mark {
  data: MultipartBody;
  onProgress: (share: number) => void;
}

/** New photos get their ids from the marketplace. */
function holdsPhotos(held: ProductPhoto[], sent: ProductPhoto[], before: ProductPhoto[]): boolean {
  const isNew = ({ id }: ProductPhoto) => !before.some((photo) => photo.id === id);
  const photos = sent.filter(({ hasSizeError }) => !hasSizeError);
  return (
    held.length === photos.length &&
    photos.every(({ id, mime }, index) => (mime ? isNew(held[index]) : held[index].id === id))
  );
}

const withoutEmptyRows = (rows: unknown) => (rows as ConsistRow[]).filter((row) => !isEmptyValue(row));

function holdsField(name: string, held: Values, sent: Values, before: Values): boolean {
  const [now, wanted] = [held[name], sent[name]];
  if (name === 'images') {
    return holdsPhotos(now as ProductPhoto[], wanted as ProductPhoto[], before.images as ProductPhoto[]);
  }
  if (name === 'cost') return Number(now) === Number(readSum(String(wanted)));
  if (name === 'consist') return holds(withoutEmptyRows(now), withoutEmptyRows(wanted));
  return (!now && !wanted) || holds(now, wanted);
}

/** Whether a product is as the form wanted it. A video follows by itself. */
function isSaved(
  answer: ProductAnswer,
  { subject: { fields, held: before, initialFormData }, values }: Mark,
) {
  const product = newExtractProduct(answer, true);
  const held = readHeld(fields, product);
  return (
    holds(product.type, initialFormData.type) &&
    Object.keys(fields)
      .filter((name) => name !== 'video' && !isDeepEqual(values[name], before[name]))
      .every((name) => holdsField(name, held, values, before))
  );
}

/** What was changed of a product that the marketplace has. Customers pay the price that it holds. */
export const productChange = defineChange({
  name: 'product change',
  send: ({ data, productID, work, videoData, onProgress }: SentForm) =>
    newUpdateProduct({ data, productID, work, videoData, onProgress }),
  mark: ({ work, productID, videoData, subject, values }): Mark => ({
    ...{ work, productID, videoData, subject, values },
  }),
  about: ({ work }) => work,
  read: ({ productID }) => readProduct(productID),
  find: (answer, mark) => isSaved(answer, mark),
  // Whoever has heard the answer has gone on from there.
  after: (ending, mark) => (dispatch) =>
    void (ending.status === 'done' && !ending.result && dispatch(finishUpdate(mark))),
  tell: tellEnding,
});
