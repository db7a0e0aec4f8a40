import type { MultipartBody } from '@/platform/http/multipart';
import { defineChange } from '@/store/changes/defineChange';
import { tellEnding } from '@/store/products/newProduct';
import { readProduct } from '@/store/products/productActions';
import { newExtractProduct } from '@/store/products/productNormalizer';
import { finishUpdate, newUpdateProduct } from '@/store/products/productSavingActions';
import type { Id, ProductAnswer, ProductFields, VideoStep } from '@/store/products/types';

import { readHeld } from '../form/openForm';
import { holdsField, type Values } from './holdsField';

interface Mark {
  work: string;
  productID: Id;
  /** A video follows by itself. */
  videoData: VideoStep;
  /** What the server says of the fields. */
  infos: ProductFields;
  /** What was touched. */
  fields: Values;
}

interface SentForm extends Mark {
  toData: (values: Values) => MultipartBody;
  onProgress: (share: number) => void;
}

/** What was changed of a product that the marketplace has. Customers pay the price that it holds. */
export const productChange = defineChange({
  name: 'product change',
  mark: ({ toData: _toData, onProgress: _onProgress, ...mark }: SentForm): Mark => mark,
  about: ({ work }) => work,
  read: ({ productID }) => readProduct(productID),
  record: (answer: ProductAnswer, { infos }) => readHeld(infos, newExtractProduct(answer, true)),
  wish: ({ fields }) => fields,
  isReached: holdsField,
  // The stock goes out with every other field.
  isOnce: () => true,
  send: ({ toData, onProgress, productID, work, videoData }, whole) =>
    newUpdateProduct({ data: toData(whole), productID, work, videoData, onProgress }),
  // Whoever has heard the answer has gone on from there.
  after: (ending, mark) => (dispatch) =>
    void (ending.status === 'done' && !ending.result && dispatch(finishUpdate(mark))),
  tell: tellEnding,
});
