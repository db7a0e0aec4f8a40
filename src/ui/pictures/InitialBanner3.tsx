import { Path, Rect } from 'react-native-svg';

import { Blossom } from './Blossom';
import { palette } from './palette';
import type { PictureProps } from './Picture';
import { Scene } from './Scene';

const SHELVES = [70, 112, 154];
const COLORS = [palette.orange, palette.rose, palette.sun, palette.teal];

/** A shop window with as many flowers as one likes. */
export const InitialBanner3 = ({ width }: PictureProps) => (
  <Scene width={width}>
    <Rect x={42} y={34} width={156} height={150} rx={8} fill={palette.paper} />
    <Path
      d="M34 22h172v14a10.750 10.750 0 0 1-21.500 0a10.750 10.750 0 0 1-21.500 0a10.750 10.750 0 0 1-21.500 0a10.750 10.750 0 0 1-21.500 0a10.750 10.750 0 0 1-21.500 0a10.750 10.750 0 0 1-21.500 0a10.750 10.750 0 0 1-21.500 0a10.750 10.750 0 0 1-21.500 0Z"
      fill={palette.orange}
    />
    {SHELVES.map((y, row) => (
      <Path
        key={y}
        d={`M52 ${y + 18}h136`}
        stroke={row === 2 ? palette.deepTeal : palette.shade}
        strokeWidth={4}
        strokeLinecap="round"
      />
    ))}
    {SHELVES.flatMap((y, row) =>
      COLORS.map((_color, column) => (
        <Blossom
          key={`${y}-${column}`}
          x={69 + column * 34}
          y={y + 2}
          size={27}
          color={COLORS[(row + column) % COLORS.length]}
          heart={palette.paper}
        />
      )),
    )}
  </Scene>
);
