import { ImageManipulator, SaveFormat, type ImageRef } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';

import { sizeOf } from './sizeOf';
import type { Photo, Square, Video } from './types';

export type { Photo, Square, Video } from './types';

const JPEG = 'image/jpeg';
const MP4 = 'video/mp4';
const QUALITY = 0.9;

const toPhoto = async (asset: ImagePicker.ImagePickerAsset, usualType = JPEG): Promise<Photo> => ({
  path: asset.uri,
  mime: asset.mimeType ?? usualType,
  size: asset.fileSize ?? (await sizeOf(asset.uri)),
  width: asset.width,
  height: asset.height,
  ...(asset.fileName && { filename: asset.fileName }),
});

const toPhotos = ({ assets }: ImagePicker.ImagePickerResult) =>
  Promise.all((assets ?? []).map((asset) => toPhoto(asset)));

async function save(picture: ImageRef, quality = QUALITY): Promise<Photo> {
  const { uri, width, height } = await picture.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  return { path: uri, mime: JPEG, size: await sizeOf(uri), width, height };
}

/**
 * The camera and the photo library. Permissions are asked for before. A browser opens its file chooser in place of
 * both.
 */
export const photos = {
  /** Nothing when the user turns back. */
  async take(): Promise<Photo | undefined> {
    const [photo] = await toPhotos(await ImagePicker.launchCameraAsync({ mediaTypes: ['images'] }));
    return photo;
  },
  /** The chosen photos in the order of the choice; a browser doesn't know the limit, so more may come. */
  async pick(limit: number): Promise<Photo[]> {
    return toPhotos(
      await ImagePicker.launchImageLibraryAsync({
        mediaTypes: ['images'],
        allowsMultipleSelection: limit > 1,
        selectionLimit: limit,
        orderedSelection: true,
      }),
    );
  },
  /** One video from the library; nothing when the user turns back. */
  async pickVideo(): Promise<Video | undefined> {
    const { assets } = await ImagePicker.launchImageLibraryAsync({
      mediaTypes: ['videos'],
      // An iPhone films in a format of its own, and would hand that over.
      videoExportPreset: ImagePicker.VideoExportPreset.HighestQuality,
    });
    const [video] = assets ?? [];
    return video && { ...(await toPhoto(video, MP4)), duration: (video.duration ?? 0) / 1000 };
  },
  /**
   * The photos that were taken or chosen while Android had ended the app for want of memory. They come once, and only in
   * the run that follows.
   */
  async takeLost(): Promise<Photo[]> {
    const result = await ImagePicker.getPendingResultAsync();
    return result && 'assets' in result ? toPhotos(result) : [];
  },
  /** A part of a picture as a new file of the given width and height. */
  async crop(path: string, { originX, originY, side }: Square, width: number, height: number) {
    const picture = ImageManipulator.manipulate(path).crop({ originX, originY, width: side, height: side });
    return save(await picture.resize({ width, height }).renderAsync());
  },
  /** The whole picture as a new file, neither side longer than that. */
  async shrink(path: string, longest: number, quality: number): Promise<Photo> {
    const picture = await ImageManipulator.manipulate(path).renderAsync();
    const { width, height } = picture;
    if (Math.max(width, height) <= longest) return save(picture, quality);
    const size = width > height ? { width: longest } : { height: longest };
    return save(await ImageManipulator.manipulate(picture).resize(size).renderAsync(), quality);
  },
  /** The photo as a JPEG file: itself when it is one. It fails for a file that holds no picture. */
  async toJpeg(photo: Photo): Promise<Photo> {
    if (photo.mime === JPEG && photo.width > 0) return photo;
    return save(await ImageManipulator.manipulate(photo.path).renderAsync());
  },
};
