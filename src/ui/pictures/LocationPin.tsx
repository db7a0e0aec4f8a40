import { Circle, Ellipse, Path } from 'react-native-svg';

import { palette } from './palette';
import { Picture, type PictureProps } from './Picture';

export const LocationPin = ({ width = 120 }: PictureProps) => (
  <Picture width={width} box={[120, 120]}>
    <Circle cx={60} cy={60} r={58} fill={palette.mist} />
    <Ellipse cx={60} cy={95} rx={20} ry={5} fill={palette.deepTeal} fillOpacity={0.25} />
    <Path
      d="M60 24a25 25 0 0 1 25 25c0 17-16 30-25 46-9-16-25-29-25-46a25 25 0 0 1 25-25Z"
      fill={palette.orange}
    />
    <Circle cx={60} cy={49} r={11} fill={palette.paper} />
  </Picture>
);
