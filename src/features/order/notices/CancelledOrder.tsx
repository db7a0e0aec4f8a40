import { Circle, Path } from 'react-native-svg';

import { Bouquet } from '@/ui/pictures/Bouquet';
import { palette } from '@/ui/pictures/palette';
import { Picture, type PictureProps } from '@/ui/pictures/Picture';

/** A bouquet that nobody will fetch. */
export const CancelledOrder = ({ width = 120 }: PictureProps) => (
  <Picture width={width} box={[120, 120]}>
    <Circle cx={60} cy={60} r={58} fill={palette.mist} />
    <Bouquet x={26} y={22} scale={0.78} />
    <Circle cx={88} cy={88} r={22} fill={palette.paper} />
    <Circle cx={88} cy={88} r={18} fill={palette.orange} />
    <Path d="M81 81l14 14M95 81l-14 14" stroke={palette.paper} strokeWidth={5} strokeLinecap="round" />
  </Picture>
);
