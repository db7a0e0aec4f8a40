import { Image } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

export interface RemoteImageProps {
  uri: string;
  /** Whether it fills its place or is seen as a whole. */
  fit?: 'cover' | 'contain';
  style?: StyleProp<ImageStyle>;
  /** Receives the size that the picture has by itself. */
  onLoad?: (size: { width: number; height: number }) => void;
  onError?: () => void;
}

/** A picture of the server: kept on disk, and held in memory only as large as it is shown. */
export const RemoteImage = ({ uri, fit = 'cover', style, onLoad, onError }: RemoteImageProps) => (
  <Image
    source={uri}
    contentFit={fit}
    cachePolicy="memory-disk"
    // A place that is used again never shows the last picture under a new one.
    recyclingKey={uri}
    style={[styles.fill, style]}
    onLoad={onLoad && (({ source }) => onLoad(source))}
    onError={onError}
  />
);

const styles = { fill: { width: '100%', height: '100%' } } as const;
