import type { SVGProps } from 'react';
import { StyleSheet, type StyleProp } from 'react-native';

interface SvgProps extends Omit<SVGProps<SVGSVGElement>, 'style'> {
  style?: StyleProp<object>;
}

/** A browser draws vectors by itself. The names and properties are those of the package for phones. */
const Svg = ({ style, ...props }: SvgProps) => <svg {...props} style={StyleSheet.flatten(style)} />;
export default Svg;

export const Circle = 'circle';
export const Ellipse = 'ellipse';
export const G = 'g';
export const Line = 'line';
export const Path = 'path';
export const Rect = 'rect';
