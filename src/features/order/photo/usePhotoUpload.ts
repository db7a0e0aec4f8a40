import { useState } from 'react';

import { t } from '@/core/texts/i18n';
import { didSucceed, getFirstError } from '@/core/request/envelope';
import type { Photo } from '@/platform/photos';
import { FAKE_ORDER_TYPE } from '@/store/ordersNew/orderConstants';
import { uploadPhotoBeforeOrder } from '@/store/ordersNew/orderPhotoActions';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import type { MadeBy } from '@/ui/photos/usePhotoAccess';

import { useOrderRequest } from '../useOrderRequest';

interface Upload {
  photo?: Photo;
  madeBy: MadeBy;
  /** From 0 to 1 while the photo goes out. */
  share?: number;
  /** Why the marketplace doesn't have it. */
  error?: string;
}

const NOTHING: Upload = { madeBy: 0 };

/** A photo of the assembled order on its way to the marketplace. It is kept until the marketplace has it. */
export function usePhotoUpload(orderUID: OrderUID) {
  const sendRequest = useOrderRequest({ isQuiet: true, orderUID });
  const [upload, setUpload] = useState(NOTHING);
  const { photo, madeBy, share } = upload;

  /** Tells whether the marketplace has the photo now. */
  const send = async (image = photo, source = madeBy) => {
    // Nobody waits for a photo of the training order.
    if (!image || share !== undefined || orderUID.type === FAKE_ORDER_TYPE) return false;
    const follow = (next: number) => setUpload({ photo: image, madeBy: source, share: next });
    follow(0);
    const answer = await sendRequest(uploadPhotoBeforeOrder(orderUID, image, source, follow));
    const isSent = didSucceed(answer);
    const reason = getFirstError({ payload: answer?.value })?.msg;
    const error = reason || t('common.was_error_chat_support');
    setUpload(isSent ? NOTHING : { photo: image, madeBy: source, error });
    return isSent;
  };

  return {
    ...upload,
    isSending: share !== undefined,
    take: (taken: Photo, source: MadeBy) => setUpload({ photo: taken, madeBy: source }),
    drop: () => setUpload(NOTHING),
    send,
  };
}
