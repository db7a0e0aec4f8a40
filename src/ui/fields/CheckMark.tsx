import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { colors, rem } from '../theme/theme';

interface MarkProps {
  checked: boolean;
  /** Pictures in place of the usual ones. */
  imageActive?: ReactNode;
  imageUnactive?: ReactNode;
  style?: StyleProp<ViewStyle>;
  checkedStyle?: StyleProp<ViewStyle>;
}

const draw = (children: ReactNode) => (
  <Svg width={rem(1.3)} height={rem(1.3)} viewBox="0 0 24 24">
    {children}
  </Svg>
);

const tick = (
  <Path
    d="M7 12.4l3.4 3.4L17 8.8"
    fill="none"
    stroke={colors.white}
    strokeWidth={2.2}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
);

const pictures = {
  check: {
    on: draw(
      <>
        <Rect x={2} y={2} width={20} height={20} rx={5} fill={colors.green} />
        {tick}
      </>,
    ),
    off: draw(
      <Rect
        x={3}
        y={3}
        width={18}
        height={18}
        rx={4}
        fill={colors.white}
        stroke={colors.markLine}
        strokeWidth={2}
      />,
    ),
  },
  radio: {
    on: draw(
      <>
        <Circle cx={12} cy={12} r={9} fill={colors.white} stroke={colors.green} strokeWidth={2} />
        <Circle cx={12} cy={12} r={5} fill={colors.green} />
      </>,
    ),
    off: draw(<Circle cx={12} cy={12} r={9} fill={colors.white} stroke={colors.markLine} strokeWidth={2} />),
  },
};

/** A mark only shows a state. The row around it is what is pressed and spoken. */
const createMark = ({ on, off }: { on: ReactNode; off: ReactNode }) =>
  function Mark({ checked, imageActive = on, imageUnactive = off, style, checkedStyle }: MarkProps) {
    return (
      <View aria-hidden style={[styles.frame, style, checked && checkedStyle]}>
        {checked ? imageActive : imageUnactive}
      </View>
    );
  };

export const CheckMark = createMark(pictures.check);
export const RadioMark = createMark(pictures.radio);

const styles = StyleSheet.create({ frame: { alignItems: 'center', justifyContent: 'center' } });
