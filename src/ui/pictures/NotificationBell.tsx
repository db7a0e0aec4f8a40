import { Circle, Path } from 'react-native-svg';

import { palette } from './palette';
import { Picture, type PictureProps } from './Picture';

export const NotificationBell = ({ width = 120 }: PictureProps) => (
  <Picture width={width} box={[120, 120]}>
    <Circle cx={60} cy={60} r={58} fill={palette.mist} />
    <Path d="M50 86a10 10 0 0 0 20 0Z" fill={palette.orange} />
    <Path
      d="M60 26a22 22 0 0 1 22 22c0 20 4 24 9 32H29c5-8 9-12 9-32a22 22 0 0 1 22-22Z"
      fill={palette.teal}
    />
    <Path d="M60 20v8" stroke={palette.deepTeal} strokeWidth={6} strokeLinecap="round" />
    <Circle cx={82} cy={36} r={12} fill={palette.paper} />
    <Circle cx={82} cy={36} r={9} fill={palette.orange} />
  </Picture>
);
