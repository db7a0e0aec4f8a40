import { useSyncExternalStore } from 'react';

import type { ProductPhoto } from '@/store/products/types';

import type { FormState } from './createFormState';

/** The photos of the form that the marketplace won't take. */
export function useTooLargePhotos(form: FormState) {
  const read = () => (form.get().fields.images?.value as ProductPhoto[] | undefined) ?? NONE;
  const photos = useSyncExternalStore(form.subscribe, read, read);
  const tooLarge = photos.filter(({ hasSizeError }) => hasSizeError);
  return { tooLarge, areAll: tooLarge.length > 0 && tooLarge.length === photos.length };
}

const NONE: ProductPhoto[] = [];
