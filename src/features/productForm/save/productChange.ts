import { isDeepEqual } from '@/core/store/isDeepEqual';
import type { Outcome } from '@/core/store/types';
import type { MultipartBody } from '@/platform/http/multipart';
import { defineChange } from '@/store/changes/defineChange';
import { tellEnding } from '@/store/products/newProduct';
import { readProduct } from '@/store/products/productActions';
import { finishUpdate, newUpdateProduct } from '@/store/products/productSavingActions';
import { getProductById } from '@/store/products/selectors';
import type { Id, ProductAnswer, ShownProduct, VideoStep } from '@/store/products/types';
import type { AppThunk } from '@/store/types';

import { readHeld } from '../form/openForm';
import { isSaved, type SentValues, type Values } from './isSaved';

interface Mark extends SentValues {
  work: string;
  productID: Id;
  videoData: VideoStep;
}

interface SentForm extends Mark {
  toData: (values: Values) => MultipartBody;
  onProgress: (share: number) => void;
}

/** The form is sent whole: what its user didn't touch goes out as a colleague may have left it since it was opened. */
const withLatest = ({ subject: { fields, held }, values }: Mark, product: ShownProduct): Values => {
  const latest = readHeld(fields, product);
  const isTouched = (name: string) => !isDeepEqual(values[name], held[name]);
  return Object.fromEntries(
    Object.keys(values).map((name) => [name, isTouched(name) ? values[name] : latest[name]]),
  );
};

/** What was changed of a product that the marketplace has. Customers pay the price that it holds. */
export const productChange = defineChange({
  name: 'product change',
  send:
    ({ toData, onProgress, ...mark }: SentForm): AppThunk<Promise<Outcome<ProductAnswer> | undefined>> =>
    (dispatch, getState) => {
      const { productID, work, videoData } = mark;
      const data = toData(withLatest(mark, getProductById(getState(), productID)));
      return dispatch(newUpdateProduct({ data, productID, work, videoData, onProgress }));
    },
  mark: ({ work, productID, videoData, subject, values }): Mark => ({
    ...{ work, productID, videoData, subject, values },
  }),
  about: ({ work }) => work,
  read: ({ productID }) => readProduct(productID),
  note: ({ images = [] }: ProductAnswer) => images.map(({ id }) => id),
  find: isSaved,
  // Whoever has heard the answer has gone on from there.
  after: (ending, mark) => (dispatch) =>
    void (ending.status === 'done' && !ending.result && dispatch(finishUpdate(mark))),
  tell: tellEnding,
});
