import type { Square } from '@/platform/photos';

import type { Place } from '../gestures/usePanZoom';

/** The part of a picture that shows in a square window: at first the picture just covers the window. */
export function cropSquare(place: Place, window: number, picture: { width: number; height: number }): Square {
  const shorter = Math.min(picture.width, picture.height);
  const side = Math.min(shorter, Math.round(shorter / place.scale));
  const pixels = shorter / (window * place.scale);
  const originOf = (length: number, shift: number) =>
    Math.min(length - side, Math.max(0, Math.round((length - side) / 2 - shift * pixels)));
  return { originX: originOf(picture.width, place.x), originY: originOf(picture.height, place.y), side };
}
