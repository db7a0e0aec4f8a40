import type { ReactNode } from 'react';
import { Circle, Ellipse } from 'react-native-svg';

import { palette } from './palette';
import { Picture, type PictureProps } from './Picture';

/** The stage of a large picture, 240 by 200: a soft disc and a ground to stand on. */
export const Scene = ({ width, children }: PictureProps & { children: ReactNode }) => (
  <Picture width={width} box={[240, 200]}>
    <Circle cx={120} cy={94} r={90} fill={palette.mist} />
    <Ellipse cx={120} cy={186} rx={84} ry={8} fill={palette.ink} fillOpacity={0.08} />
    {children}
  </Picture>
);
