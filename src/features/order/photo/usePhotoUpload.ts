import { useContext, useState } from 'react';

import type { Photo } from '@/platform/photos';
import { useSending } from '@/store/changes/useSending';
import { FAKE_ORDER_TYPE } from '@/store/ordersNew/orderConstants';
import { namePhotoWork, NO_PHOTO, orderPhoto, type TakenPhoto } from '@/store/ordersNew/orderPhotoChange';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { useUnfinished } from '@/store/unfinished/useUnfinished';
import type { MadeBy } from '@/ui/photos/usePhotoAccess';

import { OpenOrder } from '../OpenOrder';

/** A photo of the assembled order on its way to the marketplace. It is kept until the marketplace has it. */
export function usePhotoUpload(orderUID: OrderUID) {
  const { values, change, forget } = useUnfinished(namePhotoWork(orderUID), NO_PHOTO);
  const { photo } = values;
  /** From 0 to 1. */
  const [share, setShare] = useState(0);
  const sending = useSending(orderPhoto, { about: orderUID.id, isOpen: useContext(OpenOrder) });

  /** Tells whether the marketplace has the photo now. */
  const sendTaken = async (taken?: TakenPhoto) => {
    // Nobody waits for a photo of the training order.
    if (!taken || sending.isBusy || orderUID.type === FAKE_ORDER_TYPE) return false;
    const sent = { image: taken.image, madeBy: taken.madeBy };
    change({ photo: sent });
    setShare(0);
    const ending = await sending.send({ orderUID, photo: sent, onProgress: setShare });
    return ending?.status === 'done';
  };

  return {
    photo: photo?.image,
    /** Why the marketplace doesn't have it. */
    error: photo?.error,
    share,
    isSending: sending.isBusy,
    take: (image: Photo, madeBy: MadeBy) => void change({ photo: { image, madeBy } }),
    drop: () => void forget(),
    send: () => sendTaken(photo),
    takeAndSend: (image: Photo, madeBy: MadeBy) => sendTaken({ image, madeBy }),
  };
}
