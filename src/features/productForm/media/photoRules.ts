import { MAX_PHOTOS_COUNT } from '@/store/products/productConstants';

/** The largest file that the marketplace takes. */
const MAX_BYTES = 10_000_000;

export const isPhotoTooLarge = (bytes: number): boolean => bytes > MAX_BYTES;

/** How many photos may still come to those that a product has. */
export const countPhotosLeft = (count: number): number => Math.max(0, MAX_PHOTOS_COUNT - count);
