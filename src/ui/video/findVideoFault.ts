import type { Video } from '@/platform/photos';

const SIZE_LIMIT = 100 * 1024 * 1024;
const TYPES = ['video/mp4', 'video/3gpp'];

/** Why the marketplace wouldn't take a video; nothing when it would. */
export function findVideoFault({ size, mime }: Pick<Video, 'size' | 'mime'>): 'size' | 'format' | undefined {
  if (size >= SIZE_LIMIT) return 'size';
  return TYPES.includes(mime.toLowerCase()) ? undefined : 'format';
}
