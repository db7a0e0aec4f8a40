import { encodeForm } from '@/core/request/encodeForm';
import { didSucceed } from '@/core/request/envelope';
import type { Outcome } from '@/core/store/types';
import { type MultipartBody } from '@/platform/http/multipart';
import { send } from '@/store/changes/changeActions';
import { productUpdate } from '@/store/products/productRequests';
import type { Id, ProductAnswer, VideoStep } from '@/store/products/types';
import { sendVideo } from '@/store/products/productVideo';
import { videoDeletion } from '@/store/products/videoDeletion';
import type { AppThunk } from '@/store/types';
import { forget } from '@/store/unfinished/unfinishedWork';

interface SavedForm {
  productID?: Id | null;
  /** The product form as it is sent. */
  data: MultipartBody;
  /** The unfinished work that the form came from; it goes once the server has the changes. */
  work?: string;
  videoData?: VideoStep | null;
  /** Told the share that has gone out, from 0 to 1. */
  onProgress?: (share: number) => void;
}

type Answered<T> = Promise<Outcome<T> | undefined>;

/** What follows once the server has the changes of a product. */
export const finishUpdate =
  ({ productID, work, videoData }: Pick<SavedForm, 'productID' | 'work' | 'videoData'>): AppThunk =>
  (dispatch) => {
    if (work) dispatch(forget(work));
    if (productID && videoData?.type === 'add') dispatch(sendVideo(Number(productID), videoData));
    if (productID && videoData?.type === 'remove') void dispatch(send(videoDeletion, Number(productID)));
  };

/** Sends the changes of a product, and then a new video of it. A removed video goes even if the other changes are refused. */
export const newUpdateProduct =
  ({ data, productID, work, videoData, onProgress }: SavedForm): AppThunk<Answered<ProductAnswer>> =>
  async (dispatch) => {
    if (!productID) return undefined;
    const endpoint = `product/updateRange/?${encodeForm({ id: productID })}`;
    const outcome = await dispatch(productUpdate({ endpoint, data, onProgress }));
    const answered = { productID: outcome?.value?.data.result?.id, videoData };
    if (didSucceed(outcome)) dispatch(finishUpdate({ ...answered, work }));
    else if (videoData?.type === 'remove') dispatch(finishUpdate(answered));
    return outcome;
  };
