import { Circle, Path, Rect } from 'react-native-svg';

import { Blossom } from './Blossom';
import { palette } from './palette';
import { Picture, type PictureProps } from './Picture';

/** A phone that takes in a new version. */
export const UpdateApp = ({ width = 200 }: PictureProps) => (
  <Picture width={width} box={[200, 160]}>
    <Circle cx={100} cy={80} r={78} fill={palette.mist} />
    <Rect x={64} y={16} width={72} height={128} rx={12} fill={palette.ink} />
    <Rect x={70} y={26} width={60} height={108} rx={5} fill={palette.paper} />
    <Blossom x={100} y={52} size={34} />
    <Path
      d="M100 78v30M87 97l13 13 13-13M84 122h32"
      stroke={palette.teal}
      strokeWidth={7}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Circle cx={150} cy={34} r={7} fill={palette.sun} />
    <Circle cx={42} cy={118} r={5} fill={palette.rose} />
  </Picture>
);
