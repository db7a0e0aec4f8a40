import { Circle, Path, Rect } from 'react-native-svg';

import { Blossom } from './Blossom';
import { palette } from './palette';
import { Picture, type PictureProps } from './Picture';

const HOUSES = [
  [0, 62, 34, palette.teal],
  [36, 40, 30, palette.peach],
  [68, 74, 44, palette.deepTeal],
  [114, 50, 32, palette.sun],
  [212, 58, 38, palette.rose],
  [252, 84, 30, palette.teal],
  [284, 46, 36, palette.peach],
] as const;

const BOTTOM = 150;

/** Three rows of two in each house. */
const WINDOWS = HOUSES.flatMap(([x, height, width]) =>
  [12, 27, 42].map(
    (row) => `M${x + 7} ${BOTTOM - height + row}h6M${x + width - 13} ${BOTTOM - height + row}h6`,
  ),
).join('');

/** A street of the marketplace: houses, and a flower shop between them. */
export const Cities = ({ width = 320 }: PictureProps) => (
  <Picture width={width} box={[320, BOTTOM]}>
    <Circle cx={250} cy={34} r={16} fill={palette.sun} fillOpacity={0.5} />
    {HOUSES.map(([x, height, houseWidth, color]) => (
      <Rect
        key={x}
        x={x}
        y={BOTTOM - height}
        width={houseWidth}
        height={height}
        rx={3}
        fill={color}
        fillOpacity={0.55}
      />
    ))}
    <Path d={WINDOWS} stroke={palette.paper} strokeWidth={6} />
    <Rect x={150} y={84} width={58} height={66} rx={3} fill={palette.mist} />
    <Path
      d="M146 84h66v8a5.500 5.500 0 0 1-11 0a5.500 5.500 0 0 1-11 0a5.500 5.500 0 0 1-11 0a5.500 5.500 0 0 1-11 0a5.500 5.500 0 0 1-11 0a5.500 5.500 0 0 1-11 0Z"
      fill={palette.orange}
    />
    <Rect x={157} y={106} width={20} height={44} rx={2} fill={palette.deepTeal} />
    <Rect x={183} y={106} width={20} height={22} rx={2} fill={palette.paper} />
    <Blossom x={189} y={121} size={11} />
    <Blossom x={198} y={119} size={11} color={palette.orange} />
    <Path d="M0 149h320" stroke={palette.ink} strokeOpacity={0.25} strokeWidth={2} />
  </Picture>
);
