import { useImperativeHandle, useRef, type ComponentType, type Ref } from 'react';
import { Platform, StyleSheet, type ImageSourcePropType, type ViewProps } from 'react-native';

import type { MapPoint, ProviderMapProps } from './types';

interface Place {
  lat: number;
  lon: number;
}

interface Position {
  point: Place;
  zoom: number;
}

interface Control {
  getCameraPosition(tell: (position: Position) => void): void;
  setCenter(center: Place, zoom: number, azimuth: number, tilt: number, seconds: number): void;
}

// Read untyped: the package ships its sources in place of types, and they don't pass our checks.
const { Yamap, Marker } = require('react-native-yamap-plus') as {
  Yamap: ComponentType<
    ViewProps & {
      ref: Ref<Control>;
      initialRegion: Place & { zoom: number; azimuth: number; tilt: number };
      showUserPosition: boolean;
      rotateGesturesDisabled: boolean;
      tiltGesturesDisabled: boolean;
      onCameraPositionChangeEnd: (event: { nativeEvent: Position }) => void;
    }
  >;
  Marker: ComponentType<{
    point: Place;
    source?: ImageSourcePropType;
    scale?: number;
    zIndex?: number;
    anchor: { x: number; y: number };
    onPress: () => void;
  }>;
};

const FOOT = { x: 0.5, y: 1 };
const toCamera = ({ point, zoom }: Position) => ({ latitude: point.lat, longitude: point.lon, zoom });
const toPlace = ({ latitude, longitude }: MapPoint): Place => ({ lat: latitude, lon: longitude });

export function YandexMap(props: ProviderMapProps) {
  const { ref, initialCamera, markers = [], markerImage, onMarkerPress, onRegionChangeComplete } = props;
  const map = useRef<Control>(null);
  useImperativeHandle(ref, () => ({
    moveTo: (camera, duration = 400) =>
      map.current?.setCenter(toPlace(camera), camera.zoom, 0, 0, duration / 1000),
    getCamera: () =>
      new Promise((resolve) =>
        map.current ? map.current.getCameraPosition((now) => resolve(toCamera(now))) : resolve(initialCamera),
      ),
  }));
  return (
    <Yamap
      ref={map}
      style={StyleSheet.absoluteFill}
      initialRegion={{ ...toPlace(initialCamera), zoom: initialCamera.zoom, azimuth: 0, tilt: 0 }}
      // Android's version of it moves the map to the user by itself.
      showUserPosition={Boolean(props.showsUser) && Platform.OS === 'ios'}
      rotateGesturesDisabled
      tiltGesturesDisabled
      onCameraPositionChangeEnd={({ nativeEvent }) => onRegionChangeComplete?.(toCamera(nativeEvent))}
    >
      {markers.map((marker) => (
        <Marker
          key={marker.id}
          point={toPlace(marker)}
          source={markerImage}
          scale={marker.scale ?? 1}
          zIndex={marker.scale ?? 1}
          anchor={FOOT}
          onPress={() => onMarkerPress?.(marker.id)}
        />
      ))}
    </Yamap>
  );
}
