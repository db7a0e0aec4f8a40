import { Circle, Path } from 'react-native-svg';

import { palette } from './palette';
import { Picture, type PictureProps } from './Picture';

/** A crossed-out wireless signal. */
export const NoSignal = ({ width = 120 }: PictureProps) => (
  <Picture width={width} box={[120, 120]}>
    <Circle cx={60} cy={60} r={58} fill={palette.mist} />
    <Path
      d="M28 54a46 46 0 0 1 64 0M39 67a30 30 0 0 1 42 0M50 79a14 14 0 0 1 20 0"
      stroke={palette.teal}
      strokeWidth={7}
      strokeLinecap="round"
      fill="none"
    />
    <Circle cx={60} cy={90} r={5} fill={palette.teal} />
    <Path d="M32 32L88 94" stroke={palette.paper} strokeWidth={15} strokeLinecap="round" />
    <Path d="M32 32L88 94" stroke={palette.orange} strokeWidth={7} strokeLinecap="round" />
  </Picture>
);
