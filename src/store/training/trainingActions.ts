import { TRAINING_UPDATE, TRAINING_UPDATE_PRODUCTS_SHOWNED_TIME } from '@/core/store/actionTypes';

/** A hint was seen. Sections that no hint belongs to change nothing. */
export const update = (section: string) => ({ type: TRAINING_UPDATE, payload: { section } });

export const updateProductsShownedTime = () => ({ type: TRAINING_UPDATE_PRODUCTS_SHOWNED_TIME });
