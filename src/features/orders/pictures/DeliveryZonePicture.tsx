import { Circle, Path } from 'react-native-svg';

import { palette } from '@/ui/pictures/palette';
import type { PictureProps } from '@/ui/pictures/Picture';
import { Scene } from '@/ui/pictures/Scene';

/** The circle around a shop within which it delivers. */
export const DeliveryZonePicture = ({ width, isDone }: PictureProps & { isDone?: boolean }) => (
  <Scene width={width}>
    <Path
      d="M44 64L196 104M70 158L128 14M36 118L150 176M160 20L194 138"
      stroke={palette.paper}
      strokeWidth={8}
      strokeLinecap="round"
    />
    <Circle
      cx={120}
      cy={104}
      r={62}
      fill={palette.teal}
      fillOpacity={0.18}
      stroke={palette.teal}
      strokeWidth={4}
      strokeDasharray="10 8"
    />
    <Circle cx={120} cy={104} r={30} fill={palette.teal} fillOpacity={0.25} />
    <Path
      d="M120 42a27 27 0 0 1 27 27c0 16-17 25-27 37c-10-12-27-21-27-37a27 27 0 0 1 27-27Z"
      fill={palette.orange}
    />
    <Circle cx={120} cy={69} r={12} fill={palette.paper} />
    {isDone && (
      <>
        <Circle cx={174} cy={148} r={27} fill={palette.paper} />
        <Circle cx={174} cy={148} r={22} fill={palette.teal} />
        <Path
          d="M163 149l8 8 15-17"
          stroke={palette.paper}
          strokeWidth={6}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
      </>
    )}
  </Scene>
);
