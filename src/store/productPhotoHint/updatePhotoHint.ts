import { PRODUCT_PHOTO_HINT_UPDATE } from '@/core/store/actionTypes';

/** Opens or folds the introduction to good photos. */
export const updatePhotoHint = () => ({ type: PRODUCT_PHOTO_HINT_UPDATE });
