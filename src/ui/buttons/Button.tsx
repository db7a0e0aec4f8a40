import FontAwesome from '@expo/vector-icons/FontAwesome';
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ReactNode } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Text } from '../texts/Text';
import { colors, rem } from '../theme/theme';
import { Touchable } from './Touchable';

/** The ground, the text and the border of a button. */
interface Palette {
  ground: string;
  text: string;
  border: string;
}

interface ButtonProps {
  /** The name of a palette, or of a colour of the theme. */
  color: string;
  title?: string;
  onPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
  notInteractive?: boolean;
  large?: boolean;
  extraLarge?: boolean;
  bold?: boolean;
  underline?: boolean;
  width?: DimensionValue;
  height?: number;
  fontSize?: number;
  lineHeight?: number;
  marginBottom?: number;
  paddingVertical?: number;
  alignItems?: 'center' | 'flex-start' | 'flex-end';
  borderRadius?: number;
  textDecorationLine?: TextStyle['textDecorationLine'];
  textDecorationColor?: string;
  /** The ground of an outlined button. */
  backgroundColor?: string;
  layout?: StyleProp<ViewStyle>;
  renderBody?: (props: BodyProps) => ReactNode;
  icon?: string;
  iconColor?: string;
  /** The icon's. */
  size?: number;
  testID?: string;
}

interface MainProps extends ButtonProps {
  palette: Palette;
  hasFreeHeight?: boolean;
}

interface BodyProps extends ButtonProps {
  textStyle: TextStyle;
}

const { white, black, light, gray, blue } = colors;
const CLEAR = 'transparent';

const toPalette = (ground: string, text: string, border: string): Palette => ({ ground, text, border });

const PALETTES: Record<string, { filled: Palette; outlined: Palette }> = {
  light: { filled: toPalette(light, black, light), outlined: toPalette(CLEAR, black, light) },
  white: { filled: toPalette(white, black, white), outlined: toPalette(CLEAR, black, white) },
  'light-white': { filled: toPalette(white, white, white), outlined: toPalette(CLEAR, white, white) },
  'light-blue': { filled: toPalette(white, blue, white), outlined: toPalette(CLEAR, blue, white) },
  'light-filled': { filled: toPalette(white, black, light), outlined: toPalette(white, black, light) },
  'gray-black': { filled: toPalette(white, black, gray), outlined: toPalette(white, black, gray) },
};

function paletteOf({ color, disabled, backgroundColor = CLEAR }: ButtonProps, kind: 'filled' | 'outlined') {
  if (disabled) return kind === 'filled' ? toPalette(gray, white, gray) : toPalette(CLEAR, gray, gray);
  if (PALETTES[color]) return PALETTES[color][kind];
  const own = colors[color as keyof typeof colors] ?? black;
  return kind === 'filled' ? toPalette(own, white, CLEAR) : toPalette(backgroundColor, own, own);
}

interface BaseProps extends ButtonProps {
  frame?: ViewStyle;
  textStyle?: TextStyle;
}

function Base({ frame, textStyle = {}, ...props }: BaseProps) {
  const { title, loading, disabled, notInteractive, renderBody } = props;
  const body = renderBody ? (
    renderBody({ ...props, textStyle })
  ) : (
    <View style={[styles.row, { alignItems: props.alignItems ?? 'center' }]}>
      <Text style={textStyle}>{title}</Text>
      {loading && (
        <ActivityIndicator
          size={props.large ? 'large' : 'small'}
          color={props.color === 'white' ? black : white}
          style={styles.spinner}
        />
      )}
    </View>
  );
  const style = [styles.frame, frame, props.layout];
  if (notInteractive) {
    return (
      <View style={style} testID={props.testID}>
        {body}
      </View>
    );
  }
  return (
    <Touchable
      aria-busy={loading}
      disabled={disabled || loading}
      feedback="fade"
      onPress={() => props.onPress?.()}
      style={style}
      testID={props.testID}
    >
      {body}
    </Touchable>
  );
}

export function Main({ palette, hasFreeHeight, ...props }: MainProps) {
  const { large, extraLarge, underline, fontSize: usual = rem(1) } = props;
  const fontSize = extraLarge ? rem(1.2333) : large ? rem(1.1333) : usual;
  return (
    <Base
      {...props}
      frame={{
        width: props.width ?? '100%',
        minHeight: hasFreeHeight ? undefined : (props.height ?? fontSize + rem(1.2)),
        marginBottom: props.marginBottom,
        paddingVertical: large ? rem(0.9867) : (props.paddingVertical ?? 0),
        alignItems: props.alignItems ?? 'center',
        borderRadius: props.borderRadius ?? 3,
        backgroundColor: palette.ground,
        borderColor: palette.border,
      }}
      textStyle={{
        color: palette.text,
        fontSize,
        lineHeight: props.lineHeight ?? Math.round(fontSize * 1.3),
        fontWeight: props.bold || large || extraLarge ? 'bold' : 'normal',
        textDecorationLine: underline ? 'underline' : props.textDecorationLine,
        textDecorationColor: underline ? white : props.textDecorationColor,
      }}
    />
  );
}

const Default = (props: ButtonProps) => <Main {...props} palette={paletteOf(props, 'filled')} />;
const Outline = (props: ButtonProps) => <Main {...props} palette={paletteOf(props, 'outlined')} />;
const Transparent = (props: ButtonProps) => (
  <Main {...props} hasFreeHeight palette={{ ...paletteOf(props, 'outlined'), border: CLEAR }} />
);

const iconLook = ({ iconColor, size, textStyle }: BodyProps) => ({
  color: iconColor ?? textStyle.color,
  size: size ?? textStyle.fontSize,
});

const Icon = (props: BodyProps) => (
  <View style={[styles.icons, styles.iconFirst]}>
    <FontAwesome name={props.icon as ComponentProps<typeof FontAwesome>['name']} {...iconLook(props)} />
    <Text style={props.textStyle}>{props.title}</Text>
  </View>
);

export const IconRight = (props: BodyProps) => (
  <View style={[styles.icons, styles.iconLast]}>
    <Text style={props.textStyle}>{props.title}</Text>
    <Ionicons name={props.icon as ComponentProps<typeof Ionicons>['name']} {...iconLook(props)} />
  </View>
);

const Done = (props: Omit<ButtonProps, 'color'> & { color?: string }) => (
  <Transparent
    {...props}
    bold
    color={props.color ?? (props.disabled ? 'gray' : 'green')}
    layout={[styles.done, props.layout]}
  />
);

/** The buttons of the full-screen notices. Everything else is drawn with `ButtonKit`. */
export const Button = {
  Base,
  Default,
  Outline,
  Transparent,
  Icon,
  IconDefault: (props: ButtonProps) => <Default {...props} renderBody={Icon} />,
  IconOutline: (props: ButtonProps) => <Outline {...props} renderBody={Icon} />,
  IconTrasparent: (props: ButtonProps) => <Transparent {...props} renderBody={Icon} />,
  IconRightOutline: (props: ButtonProps) => <Outline {...props} renderBody={IconRight} />,
  Done,
};

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderRadius: 3, alignItems: 'center', justifyContent: 'center' },
  row: { width: '100%', justifyContent: 'center' },
  spinner: { position: 'absolute', right: rem(0.5), top: 0, bottom: 0 },
  icons: { flexDirection: 'row', alignItems: 'center' },
  iconFirst: { gap: rem(0.25) },
  iconLast: { gap: rem(0.5333) },
  done: { width: undefined, marginRight: 16 },
});
