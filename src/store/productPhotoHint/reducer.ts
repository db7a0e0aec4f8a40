import { createReducer } from '@/core/reducerToolkit';

export type ProductPhotoHintState = Record<string, unknown>;

export const productPhotoHint = createReducer<ProductPhotoHintState>({}, {});
