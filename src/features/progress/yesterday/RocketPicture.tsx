import { Circle, G, Path } from 'react-native-svg';

import { palette } from '@/ui/pictures/palette';
import { Picture, type PictureProps } from '@/ui/pictures/Picture';

/** A rocket on its way up. */
export const RocketPicture = ({ width = 60 }: PictureProps) => (
  <Picture width={width} box={[60, 60]}>
    <G transform="rotate(45 30 30)">
      <Path d="M24 46q6 16 6 16q0 0 6-16Z" fill={palette.sun} />
      <Path d="M18 28l-8 14 10 2ZM42 28l8 14-10 2Z" fill={palette.deepTeal} />
      <Path d="M30 0q14 14 10 46H20q-4-32 10-46Z" fill={palette.paper} />
      <Path d="M30 0q7 7 9.500 17H20.500q2.500-10 9.500-17Z" fill={palette.orange} />
      <Circle cx={30} cy={27} r={5.5} fill={palette.teal} />
    </G>
  </Picture>
);
