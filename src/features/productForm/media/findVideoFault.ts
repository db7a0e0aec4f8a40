import type { TextKey } from '@/core/texts/TextKey';

const TYPES = ['video/mp4', 'video/3gpp'];
/** From this size on, in bytes, a video is too large. */
const TOO_LARGE = 100 * 1024 * 1024;

/** Why the marketplace won't take a video. */
export function findVideoFault({ mime, size }: { mime: string; size: number }): TextKey | undefined {
  if (size >= TOO_LARGE) return 'product.video_error_desc_size';
  return TYPES.includes(mime.toLowerCase()) ? undefined : 'product.video_error_desc_format';
}
