import { Path, Rect } from 'react-native-svg';

import { Blossom } from '@/ui/pictures/Blossom';
import { palette } from '@/ui/pictures/palette';
import { Picture, type PictureProps } from '@/ui/pictures/Picture';

/** A card that comes with the flowers. */
export const GiftCard = ({ width = 80 }: PictureProps) => (
  <Picture width={width} box={[80, 80]}>
    <Rect width={80} height={80} fill={palette.mist} />
    <Path d="M14 24 L62 16 L68 56 L20 64 Z" fill={palette.shade} />
    <Rect x={14} y={22} width={50} height={38} rx={3} fill={palette.paper} />
    <Path d="M36 34h20M36 41h20M36 48h12" stroke={palette.shade} strokeWidth={2.5} strokeLinecap="round" />
    <Blossom x={25} y={38} size={15} color={palette.orange} />
    <Path d="M25 46v8" stroke={palette.teal} strokeWidth={2.5} strokeLinecap="round" />
  </Picture>
);
