import type { ReactElement } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Blossom } from '@/ui/pictures/Blossom';
import { Bouquet } from '@/ui/pictures/Bouquet';
import { palette } from '@/ui/pictures/palette';
import { Picture, type PictureProps } from '@/ui/pictures/Picture';

import type { AngleName } from './angles';

const SKIN = '#f6c7a8';

const drawings: Record<AngleName, ReactElement> = {
  held: (
    <>
      <Path d="M38 42 Q36 16 60 15 Q84 16 82 42 L86 62 H34 Z" fill={palette.ink} />
      <Path d="M18 122 Q18 74 48 69 H72 Q102 74 102 122 Z" fill={palette.deepTeal} />
      <Path d="M52 54 H68 V70 Q60 77 52 70 Z" fill={SKIN} />
      <Circle cx={60} cy={42} r={17} fill={SKIN} />
      <Path d="M43 38 Q52 34 58 26 Q66 36 77 38 Q76 22 60 21 Q44 22 43 38 Z" fill={palette.ink} />
      <Bouquet x={35} y={70} scale={0.62} />
      <Circle cx={50} cy={118} r={6} fill={SKIN} />
      <Circle cx={71} cy={118} r={6} fill={SKIN} />
    </>
  ),
  front: <Bouquet x={24} y={16} scale={0.9} />,
  side: (
    <G transform="rotate(24 60 60)">
      <Bouquet x={26} y={12} scale={0.85} />
    </G>
  ),
  above: (
    <>
      <Path
        d="M60 12 L82 22 L104 38 L108 60 L100 84 L82 102 L60 108 L36 102 L18 84 L12 60 L18 36 L38 20 Z"
        fill={palette.peach}
      />
      <Circle cx={60} cy={60} r={38} fill={palette.teal} />
      <Blossom x={60} y={34} size={32} color={palette.orange} />
      <Blossom x={84} y={54} size={32} />
      <Blossom x={76} y={82} size={31} color={palette.sun} heart={palette.orange} />
      <Blossom x={45} y={82} size={32} color={palette.orange} />
      <Blossom x={36} y={54} size={32} color={palette.sun} heart={palette.orange} />
      <Blossom x={60} y={60} size={30} />
    </>
  ),
  near: <Bouquet x={-12} y={24} scale={1.8} />,
  detail: (
    <>
      <Rect width={120} height={120} fill={palette.teal} />
      <Path
        d="M0 96 Q30 60 8 20 Q-20 50 0 96Z M120 30 Q84 36 78 4 Q110 -10 120 30Z"
        fill={palette.deepTeal}
      />
      <Blossom x={100} y={100} size={88} color={palette.orange} />
      <Blossom x={48} y={52} size={100} />
    </>
  ),
};

/** An example of how to show a product. */
export const AnglePicture = ({ name, width = 120 }: PictureProps & { name: AngleName }) => (
  <Picture width={width} box={[120, 120]}>
    <Rect width={120} height={120} fill={palette.mist} />
    {drawings[name]}
  </Picture>
);
