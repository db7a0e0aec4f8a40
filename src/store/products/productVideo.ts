import { envConfig } from '@/core/config/envConfig';
import { encodeForm } from '@/core/request/encodeForm';
import { generateHashedURI } from '@/core/request/generateHashedURI';
import { reportError } from '@/core/request/reportError';
import { sendDirect } from '@/core/request/sendDirect';
import type { Outcome } from '@/core/store/types';
import { i18n, t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import { multipart } from '@/platform/http/multipart';
import { getAuthID, getAuthToken } from '@/store/auth/selectors';
import { send } from '@/store/changes/changeActions';
import { defineChange, reasonOf, type Ending } from '@/store/changes/defineChange';
import { tellSeen } from '@/store/net/tellSeen';
import { nameWork, readTyped } from '@/store/productDrafts/productDrafts';
import { readProduct } from '@/store/products/productActions';
import { videoUpload } from '@/store/products/productRequests';
import { getProductById } from '@/store/products/selectors';
import type { Id, PickedVideo, UploadedVideo } from '@/store/products/types';
import { getAPIConfig } from '@/store/setting/selectors';
import { getShopID } from '@/store/shop/selectors';
import type { AppThunk } from '@/store/types';
import { forget, getTouched, keep } from '@/store/unfinished/unfinishedWork';
import * as workFiles from '@/store/unfinished/workFiles';

/** Sends a video by itself: the product is saved whether it arrives or not. */
export const uploadProductVideo =
  ({
    productID,
    videoData,
  }: {
    productID?: Id | null;
    videoData: PickedVideo;
  }): AppThunk<Promise<Outcome<UploadedVideo> | undefined>> =>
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

const tell = (ending: Ending): AppThunk =>
  tellSeen(
    () =>
      ending.status !== 'done' &&
      dialogs.alert(t('product.video_error_title'), reasonOf(ending) || t('common.was_error_chat_support')),
  );

interface Sent {
  productID: number;
  video: PickedVideo;
}

/** The video of a product that is saved already. Until it has arrived it is an unsaved change of the product. */
export const productVideo = defineChange({
  name: 'product video',
  send: ({ productID, video }: Sent) => uploadProductVideo({ productID, videoData: video }),
  mark: ({ productID }) => ({ productID, work: nameWork(productID, false) }),
  about: ({ productID }) => productID,
  read: ({ productID }) => readProduct(productID),
  note: ({ video }) => video?.url ?? '',
  find: ({ video }, _mark, before) => !!video && video.url !== before,
  isKept: true,
  isSequel: true,
  after:
    (ending, { work }): AppThunk =>
    (dispatch, getState) => {
      const { video } = readTyped(getTouched(getState(), work));
      if (ending.status === 'done') dispatch(forget(work, { video }));
    },
  tell,
});

/** Sends a video after its product. The user has seen the product saved by then, and may be anywhere. */
export const sendVideo =
  (productID: number, { path, mime, size }: PickedVideo): AppThunk =>
  (dispatch, getState) => {
    const video = { path, mime, size };
    const work = nameWork(productID, false);
    dispatch(
      keep<{ video: unknown }>(work, { video }, { video: getProductById(getState(), productID).video ?? '' }),
    );
    void dispatch(workFiles.keep(work));
    void dispatch(send(productVideo, { productID, video }));
  };
