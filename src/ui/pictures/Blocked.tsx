import { Circle, Path, Rect } from 'react-native-svg';

import { palette } from './palette';
import { Picture, type PictureProps } from './Picture';

const Bar = () => (
  <>
    <Path d="M30 30L90 92" stroke={palette.mist} strokeWidth={15} strokeLinecap="round" />
    <Path d="M30 30L90 92" stroke={palette.orange} strokeWidth={7} strokeLinecap="round" />
  </>
);

export const CameraBlocked = ({ width = 120 }: PictureProps) => (
  <Picture width={width} box={[120, 120]}>
    <Circle cx={60} cy={60} r={58} fill={palette.mist} />
    <Path d="M46 40l5-9h18l5 9Z" fill={palette.deepTeal} />
    <Rect x={26} y={39} width={68} height={48} rx={9} fill={palette.teal} />
    <Circle cx={60} cy={63} r={16} fill={palette.paper} />
    <Circle cx={60} cy={63} r={9} fill={palette.ink} />
    <Bar />
  </Picture>
);

export const GalleryBlocked = ({ width = 120 }: PictureProps) => (
  <Picture width={width} box={[120, 120]}>
    <Circle cx={60} cy={60} r={58} fill={palette.mist} />
    <Rect x={28} y={32} width={64} height={56} rx={8} fill={palette.teal} />
    <Rect x={34} y={38} width={52} height={44} rx={3} fill={palette.paper} />
    <Circle cx={47} cy={51} r={5} fill={palette.sun} />
    <Path d="M36 80l15-17 10 10 9-12 14 19Z" fill={palette.rose} />
    <Bar />
  </Picture>
);
