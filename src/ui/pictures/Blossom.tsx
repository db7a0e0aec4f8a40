import { Circle, G, Path } from 'react-native-svg';

import { palette } from './palette';

interface Props {
  x: number;
  y: number;
  size: number;
  color?: string;
  heart?: string;
}

/** Five ovals from the middle outwards, as one line: a picture of many parts takes long to draw. */
const PETALS = [0, 72, 144, 216, 288]
  .map((angle) => {
    const turn = (angle * Math.PI) / 180;
    const tip = `${(11.2 * Math.sin(turn)).toFixed(2)} ${(-11.2 * Math.cos(turn)).toFixed(2)}`;
    return `M0 0A4.4 5.6 ${angle} 1 1 ${tip}A4.4 5.6 ${angle} 1 1 0 0`;
  })
  .join('');

/** The flower that runs through the pictures. */
export function Blossom({ x, y, size, color = palette.rose, heart = palette.sun }: Props) {
  return (
    <G transform={`translate(${x} ${y}) scale(${size / 20})`}>
      <Path d={PETALS} fill={color} />
      <Circle r={3} fill={heart} />
    </G>
  );
}
