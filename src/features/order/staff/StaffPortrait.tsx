import { StyleSheet, View } from 'react-native';
import { Circle, Ellipse, Path } from 'react-native-svg';

import { Photo } from '@/ui/photos/Photo';
import { Blossom } from '@/ui/pictures/Blossom';
import { palette } from '@/ui/pictures/palette';
import { Picture } from '@/ui/pictures/Picture';
import { colors, rem } from '@/ui/theme/theme';

export type StaffKind = 'courier' | 'florist';

const SIZE = rem(2.8);

/** The photo lies over the drawing, which stays when there is none or it doesn't arrive. */
export const StaffPortrait = ({ photo, kind }: { photo: string; kind: StaffKind }) => (
  <View aria-hidden style={styles.frame}>
    <Picture width={SIZE} box={[60, 60]}>
      <Circle cx={30} cy={30} r={30} fill={palette.mist} />
      <Ellipse cx={30} cy={60} rx={21} ry={19} fill={kind === 'courier' ? palette.orange : palette.teal} />
      <Path d="M25 34 H35 V44 Q30 48 25 44Z" fill={palette.rose} />
      <Circle cx={30} cy={26} r={11} fill={palette.peach} />
      {kind === 'courier' ? (
        <Path d="M18 24 Q18 12 30 12 Q42 12 42 24 H48 Q47 27 42 27 H18Z" fill={palette.ink} />
      ) : (
        <>
          <Path d="M18 28 Q16 13 30 13 Q44 13 42 28 Q38 19 30 20 Q22 19 18 28Z" fill={palette.ink} />
          <Blossom x={41} y={17} size={13} />
        </>
      )}
    </Picture>
    {!!photo && <Photo uri={photo} style={styles.photo} />}
  </View>
);

const styles = StyleSheet.create({
  frame: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    overflow: 'hidden',
    backgroundColor: colors.ground,
  },
  photo: { ...StyleSheet.absoluteFill, width: SIZE, height: SIZE },
});
