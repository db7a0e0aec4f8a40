import type { ReactNode, Ref } from 'react';
import { StyleSheet, Text as NativeText, type TextProps as NativeTextProps } from 'react-native';

import { colors, fontFamily, fontSizes } from '../theme/theme';
import { MAX_TEXT_SCALE } from '../theme/readTextScale';

export type TextKind = 'h1' | 'h2' | 'h3' | 'd1' | 'd2' | 'd3' | 'inherit';

export interface TextProps extends NativeTextProps {
  /** The step of the size scale; `inherit` is for a part of a sentence inside another text. */
  kind?: TextKind;
  bold?: boolean;
  centered?: boolean;
  /** Of a heading: 1 for the title of the screen, which is most often as large as `h1`; all others stand below it. */
  level?: 1 | 2;
  color?: string;
  children?: ReactNode;
  ref?: Ref<NativeText>;
}

/** All text of the app: its font, its colour, its scale of sizes. */
export function Text({
  kind = 'd1',
  bold,
  centered,
  color,
  level = kind === 'h1' ? 1 : 2,
  style,
  ...rest
}: TextProps) {
  return (
    <NativeText
      maxFontSizeMultiplier={MAX_TEXT_SCALE}
      {...(rest.role === 'heading' && { 'aria-level': level })}
      {...rest}
      style={[
        styles[kind],
        bold && styles.bold,
        centered && styles.centered,
        color ? { color } : null,
        style,
      ]}
    />
  );
}

const base = {
  color: colors.black,
  fontFamily,
  // A browser lets a long word push aside what stands beside it, rather than break it.
  minWidth: 0,
};

const step = (fontSize: number, lineRatio: number) => ({
  ...base,
  fontSize,
  lineHeight: Math.round(fontSize * lineRatio),
});

const styles = StyleSheet.create({
  inherit: {},
  h1: { ...step(fontSizes.h1, 1.25), fontWeight: 'bold' },
  h2: { ...step(fontSizes.h2, 1.35), fontWeight: 'bold' },
  h3: { ...step(fontSizes.h3, 1.3), fontWeight: 'bold' },
  d1: step(fontSizes.d1, 1.4),
  d2: step(fontSizes.d2, 1.4),
  d3: step(fontSizes.d3, 1.4),
  bold: { fontWeight: 'bold' },
  centered: { textAlign: 'center' },
});
