import type { MapCamera, MapPoint } from '../types';

/** A place on the flat map: both run from 0 to 1, from the north-west corner. */
export interface Flat {
  x: number;
  y: number;
}

/** How wide the whole world is at zoom 0, in points of the screen. */
const WORLD = 256;
/** The flat map ends here. */
const LAST_LATITUDE = 85.05;

export const worldWidth = (zoom: number) => WORLD * 2 ** zoom;

export function toFlat({ latitude, longitude }: MapPoint): Flat {
  const sine = Math.sin((Math.max(-LAST_LATITUDE, Math.min(LAST_LATITUDE, latitude)) * Math.PI) / 180);
  return { x: longitude / 360 + 0.5, y: 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI) };
}

export const toPoint = ({ x, y }: Flat): MapPoint => ({
  latitude: (Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) * 180) / Math.PI,
  longitude: (x - 0.5) * 360,
});

/** Where a place lies on the screen, from the middle of the map. */
export function toScreen(place: Flat, camera: Flat & Pick<MapCamera, 'zoom'>): Flat {
  const width = worldWidth(camera.zoom);
  return { x: (place.x - camera.x) * width, y: (place.y - camera.y) * width };
}
