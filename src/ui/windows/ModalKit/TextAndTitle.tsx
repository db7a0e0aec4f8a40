import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

interface Props {
  title?: string;
  text?: string;
  titleLayout?: StyleProp<TextStyle>;
  textLayout?: StyleProp<TextStyle>;
  layout?: StyleProp<ViewStyle>;
}

/** The usual body of a notice. */
export function TextAndTitle({ title, text, titleLayout, textLayout, layout }: Props) {
  return (
    <View style={[styles.block, layout]}>
      {!!title && (
        <Text bold role="heading" style={[styles.text, titleLayout]}>
          {title}
        </Text>
      )}
      {!!text && <Text style={[styles.text, textLayout]}>{text}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: spaces.m, backgroundColor: colors.white },
  text: { fontSize: rem(1.2), lineHeight: rem(1.6) },
});
