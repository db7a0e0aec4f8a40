import { Circle, Ellipse, Path, Rect } from 'react-native-svg';

import { Blossom } from '@/ui/pictures/Blossom';
import { palette } from '@/ui/pictures/palette';
import { Picture, type PictureProps } from '@/ui/pictures/Picture';

const CONFETTI = [
  [34, 54, palette.orange],
  [58, 26, palette.rose],
  [148, 22, palette.sun],
  [170, 58, palette.teal],
  [24, 96, palette.sun],
  [178, 100, palette.rose],
] as const;

const SCALLOPS = 'a10 10 0 0 1-20 0'.repeat(6);

/** A flower shop with its door open. */
export const OpenShopPicture = ({ width }: PictureProps) => (
  <Picture width={width} box={[200, 200]}>
    <Circle cx={100} cy={98} r={94} fill={palette.mist} />
    <Ellipse cx={100} cy={172} rx={74} ry={7} fill={palette.ink} fillOpacity={0.1} />
    {CONFETTI.map(([x, y, color]) => (
      <Circle key={x} cx={x} cy={y} r={5} fill={color} />
    ))}
    <Blossom x={100} y={38} size={44} color={palette.rose} />
    <Rect x={48} y={76} width={104} height={94} rx={4} fill={palette.paper} />
    <Rect x={60} y={108} width={34} height={62} rx={3} fill={palette.sun} fillOpacity={0.55} />
    <Path d="M60 108l-14 8v58l14-4Z" fill={palette.deepTeal} />
    <Rect x={104} y={108} width={38} height={34} rx={3} fill={palette.mist} />
    <Blossom x={114} y={131} size={18} color={palette.orange} />
    <Blossom x={131} y={129} size={20} />
    <Path d="M102 144h42" stroke={palette.shade} strokeWidth={5} strokeLinecap="round" />
    <Path d={`M46 62h108l6 28${SCALLOPS}Z`} fill={palette.orange} />
    <Path
      d="M66 62l-6 28M84 62l-4 28M100 62v28M116 62l4 28M134 62l6 28"
      stroke={palette.peach}
      strokeWidth={4}
    />
  </Picture>
);
