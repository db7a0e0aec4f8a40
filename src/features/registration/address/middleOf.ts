import type { MapPoint } from '@/platform/maps/types';

/** By the server's numbers of the countries. */
const MIDDLES: Record<number, [latitude: number, longitude: number]> = {
  1: [55.75, 37.62],
  2: [50.45, 30.52],
  3: [53.9, 27.57],
  4: [43.24, 76.9],
  5: [40.41, 49.87],
  6: [40.18, 44.51],
  7: [41.69, 44.8],
  43: [-23.55, -46.63],
  49: [51.51, -0.13],
  87: [40.42, -3.7],
  145: [25.2, 55.27],
  200: [41.01, 28.97],
};

const EUROPE: [number, number] = [50.1, 8.7];

/** Where a map begins that knows nothing but the shop's country: in its largest city. */
export function middleOf(countryID: number): MapPoint {
  const [latitude, longitude] = MIDDLES[countryID] ?? EUROPE;
  return { latitude, longitude };
}
