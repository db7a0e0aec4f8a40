import type { ReactNode } from 'react';
import { Circle, Path, Rect } from 'react-native-svg';

import { Blossom } from '@/ui/pictures/Blossom';
import { palette } from '@/ui/pictures/palette';
import { Picture } from '@/ui/pictures/Picture';
import { colors, rem } from '@/ui/theme/theme';

import { STEP_LOOKS, STEP_SIZE, type Step } from './stepLooks';

/** What is seen of each step, drawn in white on the ground's colour. */
const DRAWINGS: Record<Step, (ground: string) => ReactNode> = {
  new: () => (
    <>
      <Path d="M33 16v3" stroke={palette.paper} strokeWidth={4} strokeLinecap="round" />
      <Path
        d="M33 18a11 11 0 0 1 11 11c0 9 2 11 4.5 15H17.5c2.5-4 4.5-6 4.5-15a11 11 0 0 1 11-11Z"
        fill={palette.paper}
      />
      <Path d="M28 46a5 5 0 0 0 10 0Z" fill={palette.paper} />
    </>
  ),
  accepted: (ground) => (
    <>
      <Path d="M33 32v18" stroke={palette.paper} strokeWidth={3.5} strokeLinecap="round" />
      <Path d="M33 47q1-8 11-8q-1 8-11 8ZM33 44q-1-7-10-7q1 7 10 7Z" fill={palette.paper} />
      <Blossom x={33} y={25} size={23} color={palette.paper} heart={ground} />
    </>
  ),
  photo: (ground) => (
    <>
      <Path d="M26 24l3-6h8l3 6Z" fill={palette.paper} />
      <Rect x={16} y={22} width={34} height={25} rx={5} fill={palette.paper} />
      <Circle cx={33} cy={34.5} r={8} fill={ground} />
      <Circle cx={33} cy={34.5} r={4} fill={palette.paper} />
      <Circle cx={45} cy={27} r={1.7} fill={ground} />
    </>
  ),
  delivery: (ground) => (
    <>
      <Path
        d="M14 22h22a2 2 0 0 1 2 2v18H14a2 2 0 0 1-2-2V24a2 2 0 0 1 2-2ZM40 28h7l7 7v5a2 2 0 0 1-2 2H40Z"
        fill={palette.paper}
      />
      {[23, 45].map((x) => (
        <Circle key={x} cx={x} cy={43} r={4.5} fill={palette.paper} stroke={ground} strokeWidth={2.5} />
      ))}
    </>
  ),
  completed: (ground) => (
    <>
      <Path
        d="M33 25c-4-9-14-8-12-2c1 2 6 2 12 2Zm0 0c4-9 14-8 12-2c-1 2-6 2-12 2Z"
        fill="none"
        stroke={palette.paper}
        strokeWidth={3}
      />
      <Rect x={17} y={25} width={32} height={8} rx={2} fill={palette.paper} />
      <Rect x={19} y={35} width={28} height={14} rx={2} fill={palette.paper} />
      <Path d="M33 25v24" stroke={ground} strokeWidth={3} />
    </>
  ),
};

const GRAY = colors.fieldLine;

interface Props {
  step: Step;
  isActive: boolean;
}

/** A step of an order's road, in its colour when the order stands there. */
export function StepPicture({ step, isActive }: Props) {
  const ground = isActive ? STEP_LOOKS[step].color : GRAY;
  return (
    <Picture width={rem(STEP_SIZE)} box={[66, 66]}>
      <Circle cx={33} cy={33} r={isActive ? 31 : 25} fill={ground} />
      {DRAWINGS[step](ground)}
    </Picture>
  );
}
