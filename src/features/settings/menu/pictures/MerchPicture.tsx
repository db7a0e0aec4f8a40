import { G, Rect } from 'react-native-svg';

import { Blossom } from '@/ui/pictures/Blossom';
import { palette } from '@/ui/pictures/palette';
import { Picture, type PictureProps } from '@/ui/pictures/Picture';

/** Cards that go with a bouquet. */
export const MerchPicture = ({ width = 80 }: PictureProps) => (
  <Picture width={width} box={[80, 80]}>
    <G transform="rotate(-12 34 42)">
      <Rect x={12} y={16} width={40} height={52} rx={5} fill={palette.teal} />
    </G>
    <G transform="rotate(8 46 42)">
      <Rect x={26} y={14} width={40} height={52} rx={5} fill={palette.paper} />
      <Blossom x={46} y={34} size={26} />
      <Rect x={34} y={52} width={24} height={4} rx={2} fill={palette.shade} />
    </G>
  </Picture>
);
