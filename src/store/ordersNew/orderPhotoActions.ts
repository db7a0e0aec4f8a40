import { encodeForm } from '@/core/request/encodeForm';
import { photoUpload, refusedPhoto, type OrderAnswer } from '@/store/ordersNew/orderRequests';
import type { Outcome } from '@/core/store/types';
import { multipart, type MultipartPart } from '@/platform/http/multipart';
import { getApiUrl } from '@/store/ordersNew/orderExtractor';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import type { AppThunk } from '@/store/types';

const PHOTO_KIND = { BEFORE_ORDER: 'flowphoto_prev', AFTER_ORDER: 'flowphoto' } as const;

type PhotoKind = (typeof PHOTO_KIND)[keyof typeof PHOTO_KIND];

export interface OrderPhoto {
  orderUID?: OrderUID;
  image?: { path: string; mime: string } | null;
  /** 1: taken with the camera, 0: picked from the gallery. */
  imageMadeBy?: 0 | 1;
  /** Told the share that has gone out, from 0 to 1. */
  onProgress?: (share: number) => void;
}

/** Without an order or a picture there is nothing to send. */
export const uploadPhoto =
  (
    kind: PhotoKind,
    { orderUID, image, imageMadeBy, onProgress }: OrderPhoto,
  ): AppThunk<Promise<Outcome<OrderAnswer> | undefined>> =>
  async (dispatch) => {
    if (!orderUID || !image) return undefined;
    const parts: MultipartPart[] = [
      { name: 'file', file: { uri: image.path, type: image.mime, name: 'flowphoto' } },
      { name: 'order', value: String(orderUID.id) },
      { name: 'type', value: kind },
      { name: 'order_type', value: orderUID.type },
    ];
    if (imageMadeBy !== undefined) parts.push({ name: 'image_made_by', value: String(imageMadeBy) });
    return dispatch(
      photoUpload({
        endpoint: getApiUrl(orderUID, 'uploadPhoto/'),
        data: multipart(parts),
        // Who follows the upload holds back a second press, and may send the same photo again after a failure.
        ...(onProgress && { onProgress, allowMultiple: true }),
      }),
    );
  };

export const uploadPhotoBeforeOrder = (
  orderUID: OrderUID,
  image?: OrderPhoto['image'],
  imageMadeBy?: OrderPhoto['imageMadeBy'],
  onProgress?: OrderPhoto['onProgress'],
) => uploadPhoto(PHOTO_KIND.BEFORE_ORDER, { orderUID, image, imageMadeBy, onProgress });

export const uploadPhotoAfterOrder = (
  orderUID: OrderUID,
  image?: OrderPhoto['image'],
  imageMadeBy?: OrderPhoto['imageMadeBy'],
) => uploadPhoto(PHOTO_KIND.AFTER_ORDER, { orderUID, image, imageMadeBy });

/** There will be no photo with the recipient. */
export const refusePhotoAfterDelivery = (orderUID: OrderUID) =>
  refusedPhoto({
    endpoint: getApiUrl(orderUID, `noPhotoWithReceiver/?${encodeForm({ order: orderUID.id })}`),
  });
