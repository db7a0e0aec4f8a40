import { G, Path } from 'react-native-svg';

import { Blossom } from './Blossom';
import { palette } from './palette';

/** A wrapped bouquet, 80 wide and 110 high, around its own origin at the top left. */
export function Bouquet({ x, y, scale = 1 }: { x: number; y: number; scale?: number }) {
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      <Path d="M24 34 Q-2 30 4 4 Q26 8 24 34Z M40 26 Q26 8 40 -8 Q54 8 40 26Z" fill={palette.teal} />
      <Path d="M56 34 Q82 30 76 4 Q54 8 56 34Z" fill={palette.deepTeal} />
      <Blossom x={26} y={22} size={26} color={palette.orange} />
      <Blossom x={54} y={20} size={27} />
      <Blossom x={40} y={36} size={28} color={palette.sun} heart={palette.orange} />
      <Path d="M6 40 L40 54 L74 40 L52 96 H28 Z" fill={palette.peach} />
      <Path d="M6 40 L40 54 L34 96 H28 Z" fill={palette.paper} fillOpacity={0.55} />
      <Path d="M27 84 H53 L50 94 H30 Z" fill={palette.teal} />
      <Path
        d="M32 96 L28 110 M40 96 V110 M48 96 L52 110"
        stroke={palette.deepTeal}
        strokeWidth={3}
        strokeLinecap="round"
      />
    </G>
  );
}
