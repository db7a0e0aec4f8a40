import { Circle, Path, Rect } from 'react-native-svg';

import { palette } from '@/ui/pictures/palette';
import { Picture, type PictureProps } from '@/ui/pictures/Picture';

/** A gift with a per cent on its ribbon. */
export const OvantiPicture = ({ width = 48 }: PictureProps) => (
  <Picture width={width} box={[48, 48]}>
    <Rect width={48} height={48} rx={12} fill={palette.orange} />
    <Path
      d="M24 15q-10-12-12-4t12 4ZM24 15q10-12 12-4t-12 4Z"
      fill="none"
      stroke={palette.paper}
      strokeWidth={3}
      strokeLinejoin="round"
    />
    <Rect x={9} y={16} width={30} height={23} rx={3} fill={palette.paper} />
    <Path d="M30 21L18 34" stroke={palette.teal} strokeWidth={3} strokeLinecap="round" />
    <Circle cx={18} cy={23} r={2.5} fill={palette.teal} />
    <Circle cx={30} cy={32} r={2.5} fill={palette.teal} />
  </Picture>
);
