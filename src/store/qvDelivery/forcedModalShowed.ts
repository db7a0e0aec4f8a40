import { QV_DELIVERY_FORCED_MODAL_SHOWED } from '@/core/store/actionTypes';

export const forcedModalShowed = () => ({ type: QV_DELIVERY_FORCED_MODAL_SHOWED });
