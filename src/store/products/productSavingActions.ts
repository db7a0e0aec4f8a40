import {
  PRODUCTS_CREATE_ITEM_NEW,
  PRODUCTS_UPDATE_ITEM_NEW,
  PRODUCTS_VIDEO_DELETE,
  PRODUCTS_VIDEO_UPLOAD,
} from '@/core/store/actionTypes';
import { envConfig } from '@/core/config/envConfig';
import { i18n } from '@/core/texts/i18n';
import { encodeForm } from '@/core/request/encodeForm';
import { didSucceed } from '@/core/request/envelope';
import { generateHashedURI } from '@/core/request/generateHashedURI';
import { reportError } from '@/core/request/reportError';
import { sendDirect } from '@/core/request/sendDirect';
import type { RequestAction } from '@/core/store/types';
import { multipart, type MultipartBody } from '@/platform/http/multipart';
import { getAuthID, getAuthToken } from '@/store/auth/selectors';
import { onlyWithId } from '@/store/products/onlyWithId';
import * as productFormActions from '@/store/products/productFormActions';
import type { Id, PickedVideo, ProductAnswer, VideoStep } from '@/store/products/types';
import { getAPIConfig } from '@/store/setting/selectors';
import { getShopID } from '@/store/shop/selectors';
import type { AppThunk } from '@/store/types';

interface SavedForm {
  /** The product form as it is sent. */
  data: MultipartBody;
  /** The draft that the form came from; it goes once the server has the product. */
  temporaryId?: Id | null;
  videoData?: VideoStep | null;
}

interface UploadedVideo {
  product_id: number;
  url: string;
  preview_url: string;
}

const isAdded = (step?: VideoStep | null): step is PickedVideo & { type: 'add' } =>
  step?.type === 'add' && Boolean(step.path);

/** Sends a video by itself: the product is saved whether it arrives or not. */
export const uploadProductVideo =
  ({ productID, videoData }: { productID?: Id | null; videoData: PickedVideo }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!productID) return;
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
    await dispatch({ type: PRODUCTS_VIDEO_UPLOAD, payload: request, meta: { productID, videoData } });
  };

export const deleteVideo = (productId?: Id | null) =>
  onlyWithId(productId, {
    type: PRODUCTS_VIDEO_DELETE,
    payload: { endpoint: 'product/deleteVideo/', data: encodeForm({ product_id: productId }) },
    meta: { productID: productId },
  });

export const newCreateProduct =
  ({ data, temporaryId, videoData }: SavedForm): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The answer's result is the new product's id itself.
    const request: RequestAction<number> = {
      type: PRODUCTS_CREATE_ITEM_NEW,
      payload: { endpoint: 'product/createRange/', data },
    };
    try {
      const outcome = await dispatch(request);
      if (!didSucceed(outcome)) return;
      // The draft goes first: a long or failed upload must not leave a second copy of the product.
      if (temporaryId) dispatch(productFormActions.removeTemporary(temporaryId));
      const productID = outcome?.value?.data.result;
      if (isAdded(videoData)) await dispatch(uploadProductVideo({ productID, videoData }));
    } catch {
      // The slice keeps what went wrong.
    }
  };

export const newUpdateProduct =
  ({
    data,
    productID,
    temporaryId,
    videoData,
  }: SavedForm & { productID?: Id | null }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!productID) return;
    const request: RequestAction<ProductAnswer> = {
      type: PRODUCTS_UPDATE_ITEM_NEW,
      payload: { endpoint: `product/updateRange/?${encodeForm({ id: productID })}`, data },
    };
    try {
      const outcome = await dispatch(request);
      const id = outcome?.value?.data.result?.id;
      const isSaved = didSucceed(outcome);
      if (isSaved && temporaryId) dispatch(productFormActions.removeTemporary(temporaryId));
      if (isSaved && isAdded(videoData)) {
        await dispatch(uploadProductVideo({ productID: id, videoData }));
      }
      if (videoData?.type === 'remove') await dispatch(deleteVideo(id));
    } catch {
      // The slice keeps what went wrong.
    }
  };
