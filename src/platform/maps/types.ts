import type { Ref } from 'react';
import type { ImageSourcePropType } from 'react-native';

export interface MapPoint {
  latitude: number;
  longitude: number;
}

/** What lies in the middle of the map, and how near: 6 shows a country, 15 a few streets. */
export interface MapCamera extends MapPoint {
  zoom: number;
}

export interface MapMarker extends MapPoint {
  id: string;
  /** Read out in place of the picture. */
  title?: string;
  /** How much larger than the others it is drawn. */
  scale?: number;
}

export interface MapControl {
  /** Moves the camera there, in milliseconds. */
  moveTo(camera: MapCamera, duration?: number): void;
  /** What lies in the middle now, also while the map still moves. */
  getCamera(): Promise<MapCamera>;
}

/** Who draws the map on a phone. */
export type MapProvider = 'google' | 'yandex' | 'mapbox';

export interface ProviderMapProps {
  ref?: Ref<MapControl>;
  provider: MapProvider;
  /** Where the map begins. Later moves go through `moveTo`. */
  initialCamera: MapCamera;
  markers?: readonly MapMarker[];
  /** The picture of every marker; its lower edge points at the place. */
  markerImage?: ImageSourcePropType;
  onMarkerPress?: (id: string) => void;
  /** The map came to rest after a move. */
  onRegionChangeComplete?: (camera: MapCamera) => void;
  /** Shows where the device is, as far as the user allows it. */
  showsUser?: boolean;
}
