import { Circle, Path } from 'react-native-svg';

import { Bouquet } from '@/ui/pictures/Bouquet';
import { palette } from '@/ui/pictures/palette';
import type { PictureProps } from '@/ui/pictures/Picture';
import { Scene } from '@/ui/pictures/Scene';

const STAR =
  'l4.700 9.500 10.500 1.500-7.600 7.400 1.800 10.400-9.400-4.900-9.400 4.900 1.800-10.400-7.600-7.400 10.500-1.500Z';

/** Somebody who is happy with their flowers. */
export const CustomerPicture = ({ width }: PictureProps) => (
  <Scene width={width}>
    <Path d={`M62 34${STAR}M120 10${STAR}M178 34${STAR}`} fill={palette.sun} />
    <Path d="M62 186q0-62 58-62t58 62Z" fill={palette.teal} />
    <Path d="M108 108h24v22q-12 12-24 0Z" fill={palette.rose} />
    <Path d="M84 92q-4-46 36-46t36 46q0 24-8 34h-12V84h-32v42H92q-8-10-8-34Z" fill={palette.ink} />
    <Circle cx={120} cy={90} r={27} fill={palette.peach} />
    <Path d="M93 86q4-24 27-24t27 24q-18 2-30-12q-8 12-24 12Z" fill={palette.ink} />
    <Path
      d="M110 92v1M130 92v1M112 102q8 7 16 0"
      stroke={palette.ink}
      strokeWidth={4}
      strokeLinecap="round"
      fill="none"
    />
    <Bouquet x={136} y={98} scale={0.78} />
  </Scene>
);
