import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Text as Title } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

export interface BodyProps {
  title?: string;
  /** Draws the title in place of a text. */
  renderTitle?: () => ReactNode;
  primaryColor?: string;
  secondaryColor?: string;
  fontColor?: string;
  disabledColor?: string;
  disabledFontColor?: string;
  fontSize?: number;
  height?: number;
  width?: DimensionValue;
  padding?: number;
  bold?: boolean;
  underline?: boolean;
  loading?: boolean;
  disabled?: boolean;
  layout?: StyleProp<ViewStyle>;
  textLayout?: StyleProp<TextStyle>;
}

export type ButtonBody = (props: BodyProps) => ReactNode;

const textStyle = (fontSize = rem(1.2)): TextStyle => ({ fontSize, lineHeight: Math.round(fontSize * 1.3) });

export const Text: ButtonBody = ({
  title,
  primaryColor,
  fontColor,
  fontSize,
  bold,
  underline,
  loading,
  disabled,
  layout,
  textLayout,
}) => {
  const color = disabled ? colors.mildGray : (fontColor ?? primaryColor);
  return (
    <View style={[styles.plain, layout]}>
      {loading ? (
        <ActivityIndicator color={color} />
      ) : (
        <Title
          bold={bold}
          centered
          color={color}
          style={[textStyle(fontSize), underline && styles.underlined, textLayout]}
        >
          {title}
        </Title>
      )}
    </View>
  );
};

/** The row that the filled and the outlined body share. */
function renderRow(props: BodyProps, color: string | undefined, look: ViewStyle) {
  const {
    title,
    renderTitle,
    fontSize,
    height,
    width,
    padding = spaces.l,
    bold,
    loading,
    layout,
    textLayout,
  } = props;
  return (
    <View
      style={[
        styles.row,
        { minHeight: height },
        width == null && { paddingHorizontal: padding },
        look,
        layout,
      ]}
    >
      {loading && <ActivityIndicator color={color} style={styles.spinner} />}
      {renderTitle ? (
        renderTitle()
      ) : (
        <Title bold={bold} centered color={color} style={[textStyle(fontSize), styles.title, textLayout]}>
          {title}
        </Title>
      )}
    </View>
  );
}

export const Outline: ButtonBody = (props) => {
  const { disabled, primaryColor, secondaryColor, disabledColor = colors.mildGray, fontColor } = props;
  return renderRow(props, disabled ? disabledColor : (fontColor ?? primaryColor), {
    borderWidth: 1,
    borderColor: disabled ? disabledColor : primaryColor,
    backgroundColor: secondaryColor ?? 'transparent',
  });
};

export const Default: ButtonBody = (props) => {
  const { disabled, primaryColor, secondaryColor, fontColor } = props;
  const { disabledColor = colors.mildGray, disabledFontColor = colors.white } = props;
  return renderRow(props, disabled ? disabledFontColor : (fontColor ?? secondaryColor), {
    backgroundColor: disabled ? disabledColor : primaryColor,
  });
};

export const Done: ButtonBody = (props) =>
  Text({ ...props, primaryColor: colors.green, fontSize: rem(1), bold: true });

const styles = StyleSheet.create({
  plain: { alignItems: 'center', justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    paddingVertical: spaces.xs,
  },
  title: { flexShrink: 1 },
  spinner: { marginRight: spaces.s },
  underlined: { textDecorationLine: 'underline' },
});
