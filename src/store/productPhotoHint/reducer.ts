import { PRODUCT_PHOTO_HINT_UPDATE } from '@/core/store/actionTypes';
import { createReducer } from '@/core/store/reducerToolkit';

export interface ProductPhotoHintState {
  shouldShowPreview: boolean;
}

export const productPhotoHint = createReducer<ProductPhotoHintState>(
  { shouldShowPreview: true },
  {
    [PRODUCT_PHOTO_HINT_UPDATE]: ({ shouldShowPreview }) => ({ shouldShowPreview: !shouldShowPreview }),
  },
);
