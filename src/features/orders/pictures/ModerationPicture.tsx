import { Circle, Path, Rect } from 'react-native-svg';

import { palette } from '@/ui/pictures/palette';
import { Picture, type PictureProps } from '@/ui/pictures/Picture';

const SCALLOPS = 'a7 7 0 0 1-14 0'.repeat(4);

/** A shop that is being looked at. */
export const ModerationPicture = ({ width = 120 }: PictureProps) => (
  <Picture width={width} box={[120, 120]}>
    <Circle cx={60} cy={60} r={58} fill={palette.mist} />
    <Rect x={28} y={48} width={48} height={40} rx={3} fill={palette.paper} />
    <Path d={`M28 34h48l4 16${SCALLOPS}Z`} fill={palette.orange} />
    <Rect x={36} y={62} width={14} height={26} rx={2} fill={palette.deepTeal} />
    <Path d="M88 90l12 12" stroke={palette.ink} strokeWidth={9} strokeLinecap="round" />
    <Circle cx={76} cy={76} r={18} fill={palette.mist} stroke={palette.ink} strokeWidth={6} />
    <Path d="M69 76a8 8 0 0 1 7-7" stroke={palette.paper} strokeWidth={4} strokeLinecap="round" fill="none" />
  </Picture>
);
