import { tellFailure } from '@/core/request/tellFailure';
import { t } from '@/core/texts/i18n';
import type { Photo } from '@/platform/photos';
import { defineChange, type Ending } from '@/store/changes/defineChange';
import { tellSeen } from '@/store/net/tellSeen';
import { uploadPhotoBeforeOrder, type OrderPhoto } from '@/store/ordersNew/orderPhotoActions';
import { ofOrder, readOrder, type OfOrder } from '@/store/ordersNew/orderChanges';
import { forget, keep } from '@/store/unfinished/unfinishedWork';

/** A photo that the marketplace doesn't have yet. */
export interface TakenPhoto {
  image: Photo;
  madeBy: NonNullable<OrderPhoto['imageMadeBy']>;
  /** Why it was not sent. */
  error?: string;
}

interface SentPhoto extends OfOrder {
  photo: TakenPhoto;
}

/** The photo of an order that waits to be sent. */
export interface PhotoWork {
  photo?: TakenPhoto;
}
export const NO_PHOTO: PhotoWork = {};
export const namePhotoWork = ({ id }: OfOrder['orderUID']) => `order photo/${id}`;

const explain = (ending: Ending) =>
  (ending.status === 'refused' && ending.error.msg) || t('common.was_error_chat_support');

/** The photo of an assembled order, which its customer sees. The bouquet may be gone when it has to be sent again. */
export const orderPhoto = defineChange({
  ...ofOrder,
  name: 'order photo',
  send: ({ orderUID, photo, onProgress }: SentPhoto & { onProgress?: (share: number) => void }) =>
    uploadPhotoBeforeOrder(orderUID, photo.image, photo.madeBy, onProgress),
  mark: ({ orderUID, photo }): SentPhoto => ({ orderUID, photo }),
  note: (found) => readOrder(found).photoBeforeDelivery,
  find: (found, _mark, before) => {
    const { photoBeforeDelivery: held } = readOrder(found);
    return !!held && held !== before;
  },
  after:
    (ending, { orderUID, photo }) =>
    (dispatch) => {
      const work = namePhotoWork(orderUID);
      if (ending.status === 'done') dispatch(forget(work));
      else dispatch(keep<PhotoWork>(work, { photo: { ...photo, error: explain(ending) } }, NO_PHOTO));
    },
  tell: (ending, { orderUID }) =>
    tellSeen(() => ending.status !== 'done' && tellFailure(`№${orderUID.id}: ${explain(ending)}`)),
});
