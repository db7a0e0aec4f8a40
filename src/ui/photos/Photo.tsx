import { Image, type ImageStyle, type StyleProp } from 'react-native';

export interface PhotoProps {
  uri: string;
  style?: StyleProp<ImageStyle>;
}

/** A picture of the server that fills its place. A browser has a lighter twin. */
export const Photo = ({ uri, style }: PhotoProps) => (
  <Image source={{ uri }} resizeMode="cover" style={style} />
);
