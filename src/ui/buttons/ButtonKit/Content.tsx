import { cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Text } from '@/ui/texts/Text';
import { spaces } from '@/ui/theme/theme';

import { contentSizesOf, SIZE, type ContentSizes } from './sizes';

/** What a title drawn by the caller receives. */
interface ContentTextProps {
  style: StyleProp<TextStyle>;
  fontSizeCalculated: number;
  ellipsizeMode: 'tail';
  numberOfLines: number;
}

type ContentText = string | ReactElement | ((props: ContentTextProps) => ReactNode);

export interface ContentProps {
  title?: ContentText;
  subtitle?: ContentText;
  titleLayout?: StyleProp<TextStyle>;
  subtitleLayout?: StyleProp<TextStyle>;
  numberOfTitleLines?: number;
  centered?: boolean;
  /** Stands before the texts. */
  icon?: ReactNode;
  layout?: StyleProp<ViewStyle>;
  /** Given by the button around it. */
  sizes?: ContentSizes;
}

/** A translation that is longer than the button is wide breaks before it is cut. */
const LINES = 2;

function renderText(
  text: ContentText,
  fontSizeCalculated: number,
  style: StyleProp<TextStyle>,
  lines = LINES,
) {
  const props: ContentTextProps = { style, fontSizeCalculated, ellipsizeMode: 'tail', numberOfLines: 1 };
  if (typeof text === 'function') return text(props);
  if (isValidElement(text)) return cloneElement(text, props);
  return (
    // The button's height is fixed, so its text follows the system's font size only so far.
    <Text ellipsizeMode="tail" numberOfLines={lines} style={style}>
      {text}
    </Text>
  );
}

const sized = (fontSize: number): TextStyle => ({ fontSize, lineHeight: Math.round(fontSize * 1.3) });

/** What stands in a sized button: a title and perhaps a line under it. */
export function Content(props: ContentProps) {
  const { title, subtitle, centered, icon, sizes = contentSizesOf(SIZE.MD) } = props;
  const place = centered && styles.centered;
  const texts = (
    <View style={[icon ? styles.besideIcon : styles.column, props.layout]}>
      {title != null &&
        renderText(
          title,
          sizes.mainFont,
          [styles.title, sized(sizes.mainFont), place, props.titleLayout],
          props.numberOfTitleLines,
        )}
      {subtitle != null &&
        renderText(subtitle, sizes.subtitleFont, [
          sized(sizes.subtitleFont),
          { marginTop: -sizes.subtitleMargin },
          place,
          props.subtitleLayout,
        ])}
    </View>
  );
  if (!icon) return texts;
  return (
    <View style={[styles.row, centered && styles.middle]}>
      {icon}
      {texts}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, justifyContent: 'center' },
  row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  middle: { justifyContent: 'center' },
  besideIcon: { flexShrink: 1 },
  title: { fontWeight: 'bold' },
  centered: { textAlign: 'center' },
});
