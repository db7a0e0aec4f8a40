import type { RootState } from '@/store/types';

export const isShouldShowProductPhotoHint = (state: RootState) => state.productPhotoHint.shouldShowPreview;
