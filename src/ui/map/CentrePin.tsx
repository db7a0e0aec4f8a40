import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Ellipse, Path } from 'react-native-svg';

import { colors, rem } from '../theme/theme';

const WIDTH = rem(2.4);
const HEIGHT = (WIDTH * 56) / 44;

/** A home that stands still while the map moves under it. Its foot points at the middle. */
export const CentrePin = () => (
  <View pointerEvents="none" style={styles.frame} testID="map_pin">
    <Svg width={WIDTH} height={HEIGHT} viewBox="0 0 44 56" style={styles.pin}>
      <Ellipse cx={22} cy={53.4} rx={8} ry={2.6} fill="#123" fillOpacity={0.25} />
      <Path
        d="M22 2a19 19 0 0 1 19 19c0 12-11 19-19 32C14 40 3 33 3 21A19 19 0 0 1 22 2Z"
        fill={colors.orange}
        stroke={colors.white}
        strokeWidth={2}
      />
      <Circle cx={22} cy={21} r={13} fill={colors.white} />
      <Path d="M22 12.500l-9 7.700h2.300V29h4.700v-5.500h4V29h4.700v-8.800H31Z" fill={colors.orange} />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  pin: { marginBottom: HEIGHT * 0.907 },
});
