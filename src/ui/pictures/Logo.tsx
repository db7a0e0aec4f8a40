import { Rect } from 'react-native-svg';

import { Blossom } from './Blossom';
import { palette } from './palette';
import { Picture, type PictureProps } from './Picture';

export const Logo = ({ width = 96 }: PictureProps) => (
  <Picture width={width} box={[96, 96]}>
    <Rect width={96} height={96} rx={24} fill={palette.teal} />
    <Blossom x={48} y={49} size={62} color={palette.paper} heart={palette.orange} />
  </Picture>
);
