import { Path, Rect } from 'react-native-svg';

import { palette } from '@/ui/pictures/palette';
import { Picture, type PictureProps } from '@/ui/pictures/Picture';

const SCALLOPS = 'a7 7 0 0 1-14 0'.repeat(4);

/** A shop with a star over its door. */
export const PartnerShopPicture = ({ width = 80 }: PictureProps) => (
  <Picture width={width} box={[80, 80]}>
    <Rect x={16} y={42} width={48} height={32} rx={3} fill={palette.paper} />
    <Rect x={23} y={54} width={13} height={20} rx={2} fill={palette.deepTeal} />
    <Rect x={42} y={54} width={16} height={11} rx={2} fill={palette.mist} />
    <Path d={`M16 32h48l4 14${SCALLOPS}Z`} fill={palette.orange} />
    <Path d="M40 4l4 8 9 1-6.500 6 1.500 9-8-4.300L32 28l1.500-9L27 13l9-1Z" fill={palette.sun} />
  </Picture>
);
