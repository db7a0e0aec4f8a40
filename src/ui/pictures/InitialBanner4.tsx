import { Circle, Path } from 'react-native-svg';

import { Blossom } from './Blossom';
import { palette } from './palette';
import type { PictureProps } from './Picture';
import { Scene } from './Scene';

/** A bell that rings for an order. */
export const InitialBanner4 = ({ width }: PictureProps) => (
  <Scene width={width}>
    <Path
      d="M52 62q-14 26 0 56M188 62q14 26 0 56M36 50q-22 40 0 80M204 50q22 40 0 80"
      stroke={palette.teal}
      strokeWidth={5}
      strokeLinecap="round"
      fill="none"
    />
    <Circle cx={120} cy={158} r={14} fill={palette.orange} />
    <Path
      d="M120 30a12 12 0 0 1 12 12q30 9 30 46q0 34 18 52v10H60v-10q18-18 18-52q0-37 30-46a12 12 0 0 1 12-12Z"
      fill={palette.sun}
    />
    <Path
      d="M120 30a12 12 0 0 1 12 12q30 9 30 46q0 34 18 52v10h-30q-2-80-30-120Z"
      fill={palette.orange}
      fillOpacity={0.25}
    />
    <Blossom x={114} y={100} size={44} color={palette.paper} heart={palette.orange} />
    <Circle cx={168} cy={46} r={16} fill={palette.rose} />
    <Path
      d="M164 40l5-3v17"
      stroke={palette.paper}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Scene>
);
