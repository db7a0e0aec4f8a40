import { Path, Rect } from 'react-native-svg';

import { Blossom } from './Blossom';
import { palette } from './palette';
import type { PictureProps } from './Picture';
import { Scene } from './Scene';

const BARS = [
  [58, 30, palette.peach],
  [86, 52, palette.rose],
  [114, 74, palette.sun],
  [142, 98, palette.teal],
] as const;

/** More and more buyers. */
export const InitialBanner1 = ({ width }: PictureProps) => (
  <Scene width={width}>
    {BARS.map(([x, height, color]) => (
      <Rect key={x} x={x} y={180 - height} width={22} height={height} rx={5} fill={color} />
    ))}
    <Path
      d="M52 128 L84 100 L110 108 L172 46 M150 44h24v24"
      stroke={palette.deepTeal}
      strokeWidth={6}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Blossom x={191} y={140} size={40} color={palette.orange} />
    <Path
      d="M191 158V182M191 172q12-2 14-12q-13 1-14 12Z"
      stroke={palette.teal}
      strokeWidth={4}
      fill={palette.teal}
    />
  </Scene>
);
