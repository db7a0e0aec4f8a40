import type { Photo } from '@/platform/photos';
import { defineChange } from '@/store/changes/defineChange';
import { uploadPhotoBeforeOrder, type OrderPhoto } from '@/store/ordersNew/orderPhotoActions';
import { explain, ofOrder, readOrder, type OfOrder } from '@/store/ordersNew/orderChanges';
import { forget, keep } from '@/store/unfinished/unfinishedWork';

interface SentPhoto extends OfOrder {
  photo: Photo;
  madeBy: OrderPhoto['imageMadeBy'];
  onProgress?: (share: number) => void;
}

/** A photo that waits to be sent. */
export interface PhotoWork {
  photo?: Photo;
  madeBy?: OrderPhoto['imageMadeBy'];
  /** Why the marketplace doesn't have it. */
  error?: string;
}
export const NO_PHOTO: PhotoWork = {};
export const namePhotoWork = ({ id }: OfOrder['orderUID']) => `order photo/${id}`;

/** The photo of an assembled order, which its customer sees. The bouquet may be gone when it has to be sent again. */
export const orderPhoto = defineChange({
  ...ofOrder,
  name: 'order photo',
  send: ({ orderUID, photo, madeBy, onProgress }: SentPhoto) =>
    uploadPhotoBeforeOrder(orderUID, photo, madeBy, onProgress),
  mark: ({ orderUID }): OfOrder => ({ orderUID }),
  note: (found) => readOrder(found).photoBeforeDelivery,
  find: (found, _mark, before) => {
    const { photoBeforeDelivery: held } = readOrder(found);
    return !!held && held !== before;
  },
  isKept: true,
  after:
    (ending, { orderUID }) =>
    (dispatch) => {
      const work = namePhotoWork(orderUID);
      if (ending.status === 'done') dispatch(forget(work));
      else dispatch(keep<PhotoWork>(work, { error: explain(ending) }, NO_PHOTO));
    },
});
