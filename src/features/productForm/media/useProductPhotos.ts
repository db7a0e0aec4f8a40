import { envConfig } from '@/core/config/envConfig';
import type { Photo } from '@/platform/photos';
import type { ProductPhoto } from '@/store/products/types';
import { useImagePicker } from '@/ui/photos/useImagePicker';
import { hasPhotoAccess } from '@/ui/photos/usePhotoAccess';

import { isPhotoTooLarge } from './photoRules';

export type PhotoSource = 'camera' | 'gallery';

interface Options {
  /** How many photos may come. */
  limit: number;
  isSingle?: boolean;
  onPhotos: (photos: ProductPhoto[]) => void;
  onDenied: (source: PhotoSource) => void;
}

const toPicked = (photo: Photo): ProductPhoto => ({
  ...photo,
  madeBy: 0,
  hasSizeError: isPhotoTooLarge(photo.size),
});

/** Takes a photo of a product, or picks some, where the phone allows it. A user who turns back changes nothing. */
export function useProductPhotos({ limit, isSingle, onPhotos, onDenied }: Options) {
  const { openCamera, openPicker } = useImagePicker();
  return async (source: PhotoSource) => {
    if (!(await hasPhotoAccess(source))) {
      onDenied(source);
      return;
    }
    if (source === 'camera') await openCamera((photo) => onPhotos([{ ...photo, madeBy: 1 }]));
    else if (isSingle) await openPicker((photo) => onPhotos([{ ...photo, madeBy: 0 }]));
    else if (limit > 0)
      await openPicker((photos: Photo[]) => onPhotos(photos.map(toPicked)), {
        ...envConfig.wideCropSettings,
        multiple: true,
        maxFiles: limit,
      });
  };
}
