import { useImperativeHandle, useRef } from 'react';
import { Image, StyleSheet, useWindowDimensions } from 'react-native';
import MapView, { Marker, type Region } from 'react-native-maps';

import { worldWidth } from './drawn/projection';
import type { MapCamera, ProviderMapProps } from './types';

const FOOT = { x: 0.5, y: 1 };

/**
 * The map that belongs to the phone: Google's on Android, Apple's on an iPhone. Only regions mean the same on both, so
 * the zoom is told by how many degrees the map is wide.
 */
export function SystemMap(props: ProviderMapProps) {
  const { ref, initialCamera, markers = [], markerImage, onMarkerPress, onRegionChangeComplete } = props;
  const { width } = useWindowDimensions();
  const map = useRef<MapView>(null);

  const toRegion = ({ latitude, longitude, zoom }: MapCamera): Region => {
    const longitudeDelta = Math.min(360, (360 * width) / worldWidth(zoom));
    // The map is higher than that and keeps its width.
    return { latitude, longitude, longitudeDelta, latitudeDelta: longitudeDelta / 100 };
  };
  useImperativeHandle(ref, () => ({
    moveTo: (camera, duration = 400) => map.current?.animateToRegion(toRegion(camera), duration),
  }));

  const picture = markerImage && Image.resolveAssetSource(markerImage);
  return (
    <MapView
      ref={map}
      style={StyleSheet.absoluteFill}
      initialRegion={toRegion(initialCamera)}
      userInterfaceStyle="light"
      toolbarEnabled={false}
      rotateEnabled={false}
      pitchEnabled={false}
      showsIndoors={false}
      showsIndoorLevelPicker={false}
      showsUserLocation={props.showsUser}
      showsMyLocationButton={props.showsUser}
      onRegionChangeComplete={({ latitude, longitude, longitudeDelta }) =>
        onRegionChangeComplete?.({
          latitude,
          longitude,
          zoom: Math.log2((360 * width) / longitudeDelta / worldWidth(0)),
        })
      }
    >
      {markers.map(({ id, title, scale = 1, latitude, longitude }) => (
        <Marker
          // A marker keeps the picture that it was first drawn with.
          key={`${id} ${scale}`}
          coordinate={{ latitude, longitude }}
          accessibilityLabel={title}
          anchor={FOOT}
          centerOffset={{ x: 0, y: picture ? (-picture.height * scale) / 2 : 0 }}
          zIndex={scale}
          onPress={() => onMarkerPress?.(id)}
        >
          {picture && (
            <Image
              source={markerImage}
              style={{ width: picture.width * scale, height: picture.height * scale }}
            />
          )}
        </Marker>
      ))}
    </MapView>
  );
}
