import { useRef } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { hasMaps } from '@/platform/maps/hasMaps';
import { isSamePlace } from '@/platform/maps/isSamePlace';
import { ProviderMap } from '@/platform/maps/ProviderMap';
import type { ProviderMapProps } from '@/platform/maps/types';

import { CentrePin } from './CentrePin';

interface Props extends ProviderMapProps {
  /** A pin stands over the middle: the user chooses a place by moving the map under it. */
  hasPin?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * A map with markers; an empty view where there is none. `onRegionChangeComplete` tells each new middle once: some providers also tell the first one,
 * which nobody has chosen.
 */
export function MapView({ hasPin, style, onRegionChangeComplete, ...map }: Props) {
  const told = useRef(map.initialCamera);
  if (!hasMaps) return <View style={[styles.frame, style]} />;
  return (
    <View style={[styles.frame, style]}>
      <ProviderMap
        {...map}
        onRegionChangeComplete={(camera) => {
          if (isSamePlace(camera, told.current)) return;
          told.current = camera;
          onRegionChangeComplete?.(camera);
        }}
      />
      {hasPin && <CentrePin />}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' } });
