import { Path, Rect } from 'react-native-svg';

import { palette } from '@/ui/pictures/palette';
import type { PictureProps } from '@/ui/pictures/Picture';
import { Scene } from '@/ui/pictures/Scene';

/** A box with a ribbon that waits to be filled. */
export const GiftBox = ({ width }: PictureProps) => (
  <Scene width={width}>
    <Rect x={66} y={96} width={108} height={82} rx={6} fill={palette.peach} />
    <Rect x={56} y={74} width={128} height={28} rx={6} fill={palette.orange} />
    <Rect x={110} y={74} width={20} height={104} fill={palette.teal} />
    <Path
      d="M120 74 Q84 74 82 54 Q84 38 102 44 Q116 50 120 74 Q124 50 138 44 Q156 38 158 54 Q156 74 120 74Z"
      fill="none"
      stroke={palette.deepTeal}
      strokeWidth={9}
      strokeLinejoin="round"
    />
  </Scene>
);
