import type { MapPoint } from './types';

/** About a metre: a provider tells the same place with other last digits. */
const SAME = 1e-5;

export const isSamePlace = (a: MapPoint, b: MapPoint) =>
  Math.abs(a.latitude - b.latitude) < SAME && Math.abs(a.longitude - b.longitude) < SAME;
