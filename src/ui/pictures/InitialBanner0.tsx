import { Circle, Path } from 'react-native-svg';

import { Bouquet } from './Bouquet';
import { palette } from './palette';
import type { PictureProps } from './Picture';
import { Scene } from './Scene';

const PEOPLE = [
  [42, 74, palette.orange],
  [198, 74, palette.teal],
  [56, 140, palette.sun],
  [184, 140, palette.rose],
] as const;

/** New customers around a bouquet. */
export const InitialBanner0 = ({ width }: PictureProps) => (
  <Scene width={width}>
    {PEOPLE.map(([x, y, color]) => (
      <Path
        key={`line${x}`}
        d={`M${x} ${y}L120 100`}
        stroke={color}
        strokeWidth={2.5}
        strokeDasharray="5 6"
      />
    ))}
    {PEOPLE.map(([x, y, color]) => (
      <Circle key={x} cx={x} cy={y} r={21} fill={palette.paper} stroke={color} strokeWidth={3} />
    ))}
    {PEOPLE.map(([x, y, color]) => (
      <Path
        key={`person${x}`}
        d={`M${x} ${y + 1}a6 6 0 1 0-.1 0ZM${x - 11} ${y + 14}a11 10 0 0 1 22 0Z`}
        fill={color}
      />
    ))}
    <Bouquet x={76} y={46} scale={1.1} />
  </Scene>
);
