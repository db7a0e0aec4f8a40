import { envConfig } from '@/core/config/envConfig';
import { photos, type Photo } from '@/platform/photos';

import { PhotoCropper, type CropSettings } from './PhotoCropper';
import { windows } from '../windows/windows';

interface ManySettings extends CropSettings {
  /** Several photos at once: they come as they are, each can be cropped later. */
  multiple: true;
  maxFiles: number;
}

type TakePhoto = (photo: Photo) => void;

export interface ImagePicker {
  openCamera(onPhoto: TakePhoto, settings?: CropSettings): Promise<void>;
  openPicker(onPhoto: TakePhoto, settings?: CropSettings): Promise<void>;
  openPicker(onPhotos: (photos: Photo[]) => void, settings: ManySettings): Promise<void>;
  /** Crops a picture that is there already, by its path. */
  openCropper(path: string, onPhoto: TakePhoto, settings?: CropSettings): Promise<void>;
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

/** A user who turns back, and a camera or a file that fails, leave everything as it was. */
const quietly = (work: () => Promise<void>) => work().catch(() => undefined);

const wide: CropSettings = envConfig.wideCropSettings;

async function crop(photo: Photo | undefined, settings: CropSettings, onPhoto: TakePhoto) {
  const cropped = photo && (await cropByUser(photo.path, settings));
  if (cropped) onPhoto(cropped);
}

const imagePicker: ImagePicker = {
  openCamera: (onPhoto, settings = wide) => quietly(async () => crop(await photos.take(), settings, onPhoto)),
  openPicker: (onPick: (picked: never) => void, settings: CropSettings | ManySettings = wide) =>
    quietly(async () => {
      if (!('multiple' in settings)) {
        const [photo] = await photos.pick(1);
        return crop(photo, settings, onPick as TakePhoto);
      }
      const picked = (await photos.pick(settings.maxFiles)).slice(0, settings.maxFiles);
      if (picked.length) (onPick as (all: Photo[]) => void)(await Promise.all(picked.map(photos.toJpeg)));
    }),
  openCropper: (path, onPhoto, settings = wide) =>
    quietly(async () => {
      const cropped = await cropByUser(path, settings);
      if (cropped) onPhoto(cropped);
    }),
};

/** Takes photos with the camera or from the library, cropped square. Ask for access first: `usePhotoAccess` does. */
export const useImagePicker = (): ImagePicker => imagePicker;
