import { PRODUCTS_CREATED } from '@/core/store/actionTypes';
import type { Outcome } from '@/core/store/types';
import { readSum } from '@/core/texts/readSum';
import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import type { MultipartBody } from '@/platform/http/multipart';
import { defineChange, reasonOf, type Ending } from '@/store/changes/defineChange';
import { awaitLook } from '@/store/changes/lookAgain';
import { getOpenChange } from '@/store/changes/selectors';
import { fetchDirectly } from '@/store/fetchDirectly';
import { tellSeen } from '@/store/net/tellSeen';
import { readTyped } from '@/store/productDrafts/productDrafts';
import { newestProducts, productCreation } from '@/store/products/productRequests';
import { sendVideo } from '@/store/products/productVideo';
import type { PickedVideo, ProductAnswer, ProductListAnswer } from '@/store/products/types';
import type { AppThunk } from '@/store/types';
import { forget, getTouched } from '@/store/unfinished/unfinishedWork';
import { hasLeft } from '@/store/workplace/selectors';

interface NewProduct {
  /** The product form as it is sent. */
  data: MultipartBody;
  /** The unfinished work that the form came from. */
  work: string;
  name: string;
  /** As typed. */
  cost: string;
  /** Told the share that has gone out, from 0 to 1. */
  onProgress?: (share: number) => void;
}

interface Mark {
  work: string;
  name: string;
  cost: number;
}

/** Between two looks at whether an equal one has ended. */
const PAUSE = 1000;

const readNewest =
  (mark: Mark): AppThunk<Promise<Outcome<ProductListAnswer> | undefined>> =>
  async (dispatch, getState) => {
    const began = getState();
    while (dispatch(isBehindEqual(mark)) && !hasLeft(began, getState())) await awaitLook(PAUSE);
    const newestFirst = { page: 1, order_by: 'id', order_direction: 'desc' };
    const answer = fetchDirectly<ProductListAnswer>(getState(), 'product/products/', newestFirst);
    return dispatch(newestProducts.during(answer));
  };

/** Whether an equal one was begun before: which of them a new product is, nobody could tell. */
const isBehindEqual =
  ({ work, name, cost }: Mark): AppThunk<boolean> =>
  (_dispatch, getState) => {
    const own = getOpenChange(getState(), newProduct, work);
    return Object.values(getState().changes).some((other) => {
      const mark = other.mark as Mark;
      const isEqual = other.name === newProduct.name && mark.name === name && mark.cost === cost;
      return isEqual && !!own && other.workplace === own.workplace && other.begunAt < own.begunAt;
    });
  };

const isThis = ({ name, cost }: Mark, product: ProductAnswer) =>
  product.name?.trim() === name && Number(product.cost) === cost;

/** Says why a form wasn't saved. */
const tellUnsaved = (reason?: string) =>
  dialogs.alert(t('product.backendError'), reason || t('common.was_error_chat_support'));

export const tellEnding = (ending: Ending): AppThunk =>
  tellSeen(() => ending.status !== 'done' && tellUnsaved(reasonOf(ending)));

/** What was typed goes once the server has the product, and not before. */
const after =
  (ending: Ending<number>, { work }: Mark): AppThunk =>
  (dispatch, getState) => {
    if (ending.status !== 'done') return;
    const { video } = readTyped(getTouched(getState(), work)) as { video?: Partial<PickedVideo> | '' };
    dispatch(forget(work));
    dispatch({ type: PRODUCTS_CREATED });
    if (ending.result && video && video.path) dispatch(sendVideo(ending.result, video as PickedVideo));
  };

/** A new product: never created twice, also when its answer is lost or the app ends in between. */
export const newProduct = defineChange({
  name: 'new product',
  send: ({ data, onProgress }: NewProduct) =>
    productCreation({ endpoint: 'product/createRange/', data, onProgress }),
  mark: ({ work, name, cost }): Mark => ({ work, name: name.trim(), cost: Number(readSum(cost)) }),
  about: ({ work }) => work,
  read: readNewest,
  note: ({ items = [] }) => Math.max(0, ...items.map(({ id }) => id)),
  find: ({ items = [] }, mark, newestBefore) =>
    items.find((product) => product.id > newestBefore && isThis(mark, product))?.id,
  isKept: true,
  after,
  tell: tellEnding,
});
