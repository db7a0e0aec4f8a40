import { Circle, Ellipse, G } from 'react-native-svg';

import { palette } from './palette';

interface Props {
  x: number;
  y: number;
  size: number;
  color?: string;
  heart?: string;
}

const PETALS = [0, 72, 144, 216, 288];

/** The flower that runs through the pictures. */
export function Blossom({ x, y, size, color = palette.rose, heart = palette.sun }: Props) {
  return (
    <G transform={`translate(${x} ${y}) scale(${size / 20})`}>
      {PETALS.map((angle) => (
        <Ellipse key={angle} cx={0} cy={-5.6} rx={4.4} ry={5.6} fill={color} transform={`rotate(${angle})`} />
      ))}
      <Circle r={3} fill={heart} />
    </G>
  );
}
