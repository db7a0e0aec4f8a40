import type { ReactNode } from 'react';
import Svg from 'react-native-svg';

export interface PictureProps {
  width?: number;
}

interface Props extends PictureProps {
  /** The drawing's own measures. */
  box: [width: number, height: number];
  children: ReactNode;
}

/** The frame of a drawn picture. Pictures only adorn: a screen reader passes them over. */
export function Picture({ width, box: [boxWidth, boxHeight], children }: Props) {
  const shownWidth = width ?? boxWidth;
  return (
    <Svg
      width={shownWidth}
      height={(shownWidth * boxHeight) / boxWidth}
      viewBox={`0 0 ${boxWidth} ${boxHeight}`}
      aria-hidden
    >
      {children}
    </Svg>
  );
}
