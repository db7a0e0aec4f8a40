import { Circle, G, Path } from 'react-native-svg';

import { Bouquet } from './Bouquet';
import { palette } from './palette';
import type { PictureProps } from './Picture';
import { Scene } from './Scene';

/** A courier's scooter with a bouquet on the way. */
export const InitialBanner2 = ({ width }: PictureProps) => (
  <Scene width={width}>
    <Path d="M24 106h30M16 124h34M30 142h20" stroke={palette.teal} strokeWidth={5} strokeLinecap="round" />
    <Bouquet x={74} y={34} scale={0.82} />
    <Path d="M66 106h62v34H66Z" fill={palette.orange} />
    <Path d="M66 118h62" stroke={palette.peach} strokeWidth={4} />
    <G stroke={palette.ink} strokeWidth={7} strokeLinecap="round" strokeLinejoin="round" fill="none">
      <Path d="M70 148H146L160 156L176 96H160" />
      <Path d="M176 96L190 160" />
    </G>
    <Path d="M58 148q0-14 20-14h58l10 22H62Z" fill={palette.teal} />
    {[80, 188].map((x) => (
      <Circle key={x} cx={x} cy={166} r={16} fill={palette.paper} stroke={palette.ink} strokeWidth={7} />
    ))}
  </Scene>
);
