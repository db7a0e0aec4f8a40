import { useContext, useState } from 'react';

import type { Photo } from '@/platform/photos';
import { useSending } from '@/store/changes/useSending';
import { FAKE_ORDER_TYPE } from '@/store/ordersNew/orderConstants';
import { namePhotoWork, NO_PHOTO, orderPhoto } from '@/store/ordersNew/orderPhotoChange';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { useRestoredFiles } from '@/store/unfinished/useRestoredFiles';
import { useUnfinished } from '@/store/unfinished/useUnfinished';
import type { MadeBy } from '@/ui/photos/usePhotoAccess';

import { OpenOrder } from '../OpenOrder';

/** A photo of the assembled order on its way to the marketplace. It is kept until the marketplace has it. */
export function usePhotoUpload(orderUID: OrderUID) {
  const { values, change, forget } = useUnfinished(namePhotoWork(orderUID), NO_PHOTO);
  const photo = useRestoredFiles() ? values.photo : undefined;
  /** From 0 to 1. */
  const [share, setShare] = useState(0);
  const sending = useSending(orderPhoto, { about: orderUID.id, isOpen: useContext(OpenOrder) });

  /** Tells whether the marketplace has the photo now. */
  const send = async (image = photo, madeBy = values.madeBy) => {
    // Nobody waits for a photo of the training order.
    if (!image || sending.isBusy || orderUID.type === FAKE_ORDER_TYPE) return false;
    take(image, madeBy);
    setShare(0);
    const ending = await sending.send({ orderUID, photo: image, madeBy, onProgress: setShare });
    return ending?.status === 'done';
  };
  const take = (image: Photo, madeBy?: MadeBy) => change({ photo: image, madeBy, error: undefined });

  return {
    photo,
    error: photo && values.error,
    share,
    isSending: sending.isBusy,
    take,
    drop: () => forget(),
    send,
  };
}
