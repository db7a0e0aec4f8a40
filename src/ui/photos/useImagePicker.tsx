import { envConfig } from '@/core/config/envConfig';
import { photos, type Photo } from '@/platform/photos';

import { PhotoCropper, type CropSettings } from './PhotoCropper';
import { tellPickerFailure } from './tellPickerFailure';
import { tellUnreadable } from './tellUnreadable';
import { windows } from '../windows/windows';

interface ManySettings extends CropSettings {
  /** Several photos at once: they come as they are, each can be cropped later. */
  multiple: true;
  maxFiles: number;
}

/** The whole picture, only smaller: nobody is asked to crop it. */
interface ShrinkSettings {
  longestSide: number;
  quality: number;
}

export type PhotoSettings = CropSettings | ShrinkSettings;

type TakePhoto = (photo: Photo) => void;

export interface ImagePicker {
  openCamera(onPhoto: TakePhoto, settings?: PhotoSettings): Promise<void>;
  openPicker(onPhoto: TakePhoto, settings?: PhotoSettings): Promise<void>;
  openPicker(onPhotos: (photos: Photo[]) => void, settings: ManySettings): Promise<void>;
  /** Does the same to a picture that is there already, by its path. */
  openCropper(path: string, onPhoto: TakePhoto, settings?: PhotoSettings): Promise<void>;
}

const cropByUser = (path: string, settings: CropSettings) =>
  new Promise<Photo | undefined>((resolve) =>
    windows.open((close) => (
      <PhotoCropper
        path={path}
        settings={settings}
        onDone={(photo) => {
          close();
          resolve(photo);
        }}
      />
    )),
  );

const wide: CropSettings = envConfig.wideCropSettings;

async function prepare(path: string | undefined, settings: PhotoSettings, onPhoto: TakePhoto) {
  if (!path) return;
  const photo = await ('longestSide' in settings
    ? photos.shrink(path, settings.longestSide, settings.quality).catch(tellUnreadable)
    : cropByUser(path, settings));
  if (photo) onPhoto(photo);
}

const imagePicker: ImagePicker = {
  openCamera: (onPhoto, settings = wide) =>
    photos
      .take()
      .then((photo) => prepare(photo?.path, settings, onPhoto))
      .catch(tellPickerFailure),
  async openPicker(onPick: (picked: never) => void, settings: PhotoSettings | ManySettings = wide) {
    try {
      if (!('multiple' in settings)) {
        const [photo] = await photos.pick(1);
        return await prepare(photo?.path, settings, onPick as TakePhoto);
      }
      const picked = (await photos.pick(settings.maxFiles)).slice(0, settings.maxFiles);
      const read = await Promise.allSettled(picked.map(photos.toJpeg));
      // A broken file doesn't hold up the others.
      const good = read.flatMap((result) => (result.status === 'fulfilled' ? result.value : []));
      if (good.length < picked.length) tellUnreadable();
      if (good.length) (onPick as (all: Photo[]) => void)(good);
    } catch (error) {
      tellPickerFailure(error);
    }
  },
  openCropper: (path, onPhoto, settings = wide) => prepare(path, settings, onPhoto).catch(tellPickerFailure),
};

/** Takes photos with the camera or from the library, cropped square unless the settings say otherwise. Ask for access first: `usePhotoAccess` does. */
export const useImagePicker = (): ImagePicker => imagePicker;
