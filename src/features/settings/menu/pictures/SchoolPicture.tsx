import { Circle, Path } from 'react-native-svg';

import { palette } from '@/ui/pictures/palette';
import { Picture, type PictureProps } from '@/ui/pictures/Picture';

/** The cap of somebody who has learnt it all. */
export const SchoolPicture = ({ width = 80 }: PictureProps) => (
  <Picture width={width} box={[80, 80]}>
    <Path d="M20 38v16c0 6 9 11 20 11s20-5 20-11V38Z" fill={palette.deepTeal} />
    <Path d="M40 14L76 32 40 50 4 32Z" fill={palette.teal} />
    <Path d="M40 32l28 6v18" stroke={palette.sun} strokeWidth={3} strokeLinecap="round" fill="none" />
    <Circle cx={68} cy={60} r={5} fill={palette.sun} />
  </Picture>
);
