import { Path, Rect } from 'react-native-svg';

import { Bouquet } from './Bouquet';
import { palette } from './palette';
import type { PictureProps } from './Picture';
import { Scene } from './Scene';

/** A shop in the phone: an order comes in, a bouquet goes out. */
export const FirstImg = ({ width = 240 }: PictureProps) => (
  <Scene width={width}>
    <Rect x={66} y={20} width={84} height={164} rx={13} fill={palette.ink} />
    <Rect x={71} y={27} width={74} height={150} rx={8} fill={palette.paper} />
    <Path d="M71 35a8 8 0 0 1 8-8h58a8 8 0 0 1 8 8v19H71Z" fill={palette.teal} />
    <Path d="M80 41h30" stroke={palette.paper} strokeWidth={5} strokeLinecap="round" />
    {[66, 94, 122, 150].map((y) => (
      <Path
        key={y}
        d={`M80 ${y}h12v12h-12ZM99 ${y + 2}h34M99 ${y + 10}h20`}
        stroke={palette.shade}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill={palette.shade}
      />
    ))}
    <Bouquet x={122} y={72} scale={1.05} />
  </Scene>
);
