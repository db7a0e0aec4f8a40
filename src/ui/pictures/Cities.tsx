import { Circle, G, Path, Rect } from 'react-native-svg';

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

/** A street of the marketplace: houses, and a flower shop between them. */
export const Cities = ({ width = 320 }: PictureProps) => (
  <Picture width={width} box={[320, BOTTOM]}>
    <Circle cx={250} cy={34} r={16} fill={palette.sun} fillOpacity={0.5} />
    {HOUSES.map(([x, height, houseWidth, color]) => (
      <G key={x}>
        <Rect
          x={x}
          y={BOTTOM - height}
          width={houseWidth}
          height={height}
          rx={3}
          fill={color}
          fillOpacity={0.55}
        />
        {[0, 1, 2].map((row) => (
          <Path
            key={row}
            d={`M${x + 7} ${BOTTOM - height + 12 + row * 15}h6M${x + houseWidth - 13} ${BOTTOM - height + 12 + row * 15}h6`}
            stroke={palette.paper}
            strokeWidth={6}
          />
        ))}
      </G>
    ))}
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
