import { Path, Rect } from 'react-native-svg';

import { Bouquet } from '@/ui/pictures/Bouquet';
import { palette } from '@/ui/pictures/palette';
import type { PictureProps } from '@/ui/pictures/Picture';
import { Scene } from '@/ui/pictures/Scene';

/** An order slip that waits beside a bouquet. */
export const OrdersPicture = ({ width }: PictureProps) => (
  <Scene width={width}>
    <Rect
      x={60}
      y={44}
      width={88}
      height={126}
      rx={8}
      fill={palette.paper}
      stroke={palette.shade}
      strokeWidth={3}
    />
    <Rect x={84} y={36} width={40} height={16} rx={5} fill={palette.teal} />
    <Path d="M76 76h44M76 94h56M76 112h32" stroke={palette.shade} strokeWidth={7} strokeLinecap="round" />
    <Path
      d="M78 140l9 9 17-19"
      stroke={palette.teal}
      strokeWidth={7}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Bouquet x={118} y={74} scale={1.02} />
  </Scene>
);
