import { Path, Rect } from 'react-native-svg';

import { palette } from './palette';
import { Picture, type PictureProps } from './Picture';

/** An account book in which the numbers grow. */
export const VorlyPicture = ({ width = 80 }: PictureProps) => (
  <Picture width={width} box={[80, 80]}>
    <Rect x={8} y={4} width={64} height={72} rx={12} fill={palette.orange} />
    <Rect x={20} y={16} width={44} height={48} rx={5} fill={palette.paper} />
    <Path d="M30 55V46M42 55V37M54 55V27" stroke={palette.teal} strokeWidth={7} strokeLinecap="round" />
  </Picture>
);
