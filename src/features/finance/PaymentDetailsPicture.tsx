import { Circle, Path, Rect } from 'react-native-svg';

import { palette } from '@/ui/pictures/palette';
import { Picture, type PictureProps } from '@/ui/pictures/Picture';

/** A bank card and a coin: where the shop's money goes. */
export const PaymentDetailsPicture = ({ width = 130 }: PictureProps) => (
  <Picture width={width} box={[120, 120]}>
    <Circle cx={60} cy={60} r={58} fill={palette.mist} />
    <Rect x={22} y={38} width={68} height={46} rx={7} fill={palette.deepTeal} />
    <Rect x={22} y={48} width={68} height={9} fill={palette.ink} fillOpacity={0.55} />
    <Path d="M30 72h20M54 72h9" stroke={palette.mist} strokeWidth={4} strokeLinecap="round" />
    <Circle cx={86} cy={80} r={17} fill={palette.sun} />
    <Circle cx={86} cy={80} r={12} fill="none" stroke={palette.paper} strokeWidth={2.5} />
    <Path
      d="M80.500 80l4 4 7-8"
      fill="none"
      stroke={palette.paper}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Picture>
);
