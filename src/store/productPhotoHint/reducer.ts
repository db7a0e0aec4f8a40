import { PRODUCT_PHOTO_HINT_UPDATE } from '@/core/store/actionTypes';
import { createReducer } from '@/core/store/reducerToolkit';
import { kept, ofPhone } from '@/core/store/slice';

export interface ProductPhotoHintState {
  shouldShowPreview: boolean;
}

const reducer = createReducer<ProductPhotoHintState>(
  { shouldShowPreview: true },
  {
    [PRODUCT_PHOTO_HINT_UPDATE]: ({ shouldShowPreview }) => ({ shouldShowPreview: !shouldShowPreview }),
  },
);

export const productPhotoHint = kept(ofPhone(reducer));
