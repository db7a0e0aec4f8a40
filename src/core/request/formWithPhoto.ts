import { multipart, type MultipartBody } from '@/platform/http/multipart';

/** A photo as the picker gives it. */
export interface PickedPhoto {
  path?: string;
  mime?: string;
}

/** The fields in their order, then the photo once it is whole. Fields without a value are left out. */
export const formWithPhoto = (fields: Record<string, unknown>, photo?: PickedPhoto): MultipartBody =>
  multipart([
    ...Object.entries(fields)
      .filter(([, value]) => value != null)
      .map(([name, value]) => ({ name, value: String(value) })),
    ...(photo?.path && photo.mime
      ? [{ name: 'photo', file: { uri: photo.path, type: photo.mime, name: 'photo' } }]
      : []),
  ]);
