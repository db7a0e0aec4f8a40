import { envConfig } from '@/core/config/envConfig';
import { i18n, t } from '@/core/texts/i18n';
import { encodeForm } from '@/core/request/encodeForm';
import { didSucceed, getFirstError } from '@/core/request/envelope';
import { generateHashedURI } from '@/core/request/generateHashedURI';
import { reportError } from '@/core/request/reportError';
import { sendDirect } from '@/core/request/sendDirect';
import type { Outcome } from '@/core/store/types';
import { dialogs } from '@/platform/dialogs';
import { multipart, type MultipartBody } from '@/platform/http/multipart';
import { getAuthID, getAuthToken } from '@/store/auth/selectors';
import { tellSeen } from '@/store/net/tellSeen';
import { onlyWithId } from '@/store/products/onlyWithId';
import * as productFormActions from '@/store/products/productFormActions';
import { productCreation, productUpdate, videoRemoval, videoUpload } from '@/store/products/productRequests';
import type { Id, PickedVideo, ProductAnswer, UploadedVideo, VideoStep } from '@/store/products/types';
import { getAPIConfig } from '@/store/setting/selectors';
import { getShopID } from '@/store/shop/selectors';
import type { AppThunk } from '@/store/types';

interface SavedForm {
  /** The product form as it is sent. */
  data: MultipartBody;
  /** The draft that the form came from; it goes once the server has the product. */
  temporaryId?: Id | null;
  videoData?: VideoStep | null;
  /** Told the share that has gone out, from 0 to 1. */
  onProgress?: (share: number) => void;
}

type Answered<T> = Promise<Outcome<T> | undefined>;

const isAdded = (step?: VideoStep | null): step is PickedVideo & { type: 'add' } =>
  step?.type === 'add' && Boolean(step.path);

/** Sends a video by itself: the product is saved whether it arrives or not. */
export const uploadProductVideo =
  ({
    productID,
    videoData,
  }: {
    productID?: Id | null;
    videoData: PickedVideo;
  }): AppThunk<Answered<UploadedVideo>> =>
  async (dispatch, getState) => {
    if (!productID) return undefined;
    const state = getState();
    const { path, mime, size } = videoData;
    const session = { m_id: getAuthID(state), token: getAuthToken(state), lang: i18n.language };
    const url =
      `${getAPIConfig(state).URL}product/uploadVideo/?${encodeForm(session)}` +
      `&partner_id=${envConfig.hashConfig.partner_id}`;
    const config = { url: generateHashedURI(url), method: 'POST' };
    const request = sendDirect<UploadedVideo>({
      url,
      method: 'post',
      headers: { 'Content-Type': 'multipart/form-data' },
      data: multipart([
        { name: 'product_id', value: String(productID) },
        { name: 'file', file: { uri: path, type: mime, name: path } },
      ]),
    }).then(
      ({ data, status }) => ({ data, config, response: { status } }),
      () => {
        reportError({
          shopID: getShopID(state),
          managerID: getAuthID(state),
          productID,
          msg: 'VIDEO WAS NOT UPLOADED :uuu:',
          date: new Date(),
          file: { type: mime, name: path, size: `${size} bites` },
        });
        throw { config, response: { status: 500 } };
      },
    );
    return dispatch(videoUpload.during(request, { productID, videoData }));
  };

export const deleteVideo = (productId?: Id | null) =>
  onlyWithId(
    productId,
    videoRemoval(
      { endpoint: 'product/deleteVideo/', data: encodeForm({ product_id: productId }) },
      { productID: productId },
    ),
  );

/** What goes on behind a save. Nobody waits for it, and the slice knows how it ends. */
const follow = (work: Promise<unknown>) => void work.catch(() => undefined);

const tellVideoFailure = (reason?: string) =>
  dialogs.alert(t('product.video_error_title'), reason || t('common.was_error_chat_support'));

/** The user has seen the product saved by then: a video that didn't arrive is told wherever they are. */
const sendVideoAfter = (productID: Id | undefined, videoData: PickedVideo): AppThunk => {
  const upload = uploadProductVideo({ productID, videoData });
  return (dispatch) =>
    void dispatch(upload).then(
      (outcome) =>
        outcome && !didSucceed(outcome) && tellVideoFailure(getFirstError({ payload: outcome.value })?.msg),
      () => dispatch(tellSeen(tellVideoFailure)),
    );
};

/** Resolves as soon as the product is saved: a video follows by itself. */
export const newCreateProduct =
  ({ data, temporaryId, videoData, onProgress }: SavedForm): AppThunk<Answered<number>> =>
  async (dispatch) => {
    const outcome = await dispatch(
      productCreation({ endpoint: 'product/createRange/', data, onProgress }, { temporaryId }),
    );
    if (!didSucceed(outcome)) return outcome;
    if (temporaryId) dispatch(productFormActions.removeTemporary(temporaryId));
    const productID = outcome?.value?.data.result;
    if (isAdded(videoData)) dispatch(sendVideoAfter(productID, videoData));
    return outcome;
  };

/** The same for a product that the server has. A removed video goes even if the other changes are refused. */
export const newUpdateProduct =
  ({
    data,
    productID,
    temporaryId,
    videoData,
    onProgress,
  }: SavedForm & { productID?: Id | null }): AppThunk<Answered<ProductAnswer>> =>
  async (dispatch) => {
    if (!productID) return undefined;
    const endpoint = `product/updateRange/?${encodeForm({ id: productID })}`;
    const outcome = await dispatch(productUpdate({ endpoint, data, onProgress }, { temporaryId }));
    const id = outcome?.value?.data.result?.id;
    if (didSucceed(outcome)) {
      if (temporaryId) dispatch(productFormActions.removeTemporary(temporaryId));
      if (isAdded(videoData)) dispatch(sendVideoAfter(id, videoData));
    }
    if (videoData?.type === 'remove') follow(dispatch(deleteVideo(id)));
    return outcome;
  };
