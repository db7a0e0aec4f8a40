import FontAwesome from '@expo/vector-icons/FontAwesome';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Photo } from '../photos/Photo';
import { Text } from '../texts/Text';
import { getGradientByString, type Gradient } from '../theme/avatarGradients';
import { colors, rem } from '../theme/theme';

interface Props {
  name?: string;
  photo?: string;
  /** In place of the colours that the name gives. */
  gradient?: Gradient;
  size?: number;
  layout?: StyleProp<ViewStyle>;
}

/** A round photo, or the first letter on the colours of the name. What is beside it says who it is. */
export function Avatar({ name = '', photo, gradient, size = rem(2.4), layout }: Props) {
  const round = { width: size, height: size, borderRadius: size / 2 };
  // A letter may take two units.
  const [initial] = name.trim();
  const colours = gradient ?? (initial ? getGradientByString(name) : undefined);
  if (photo) {
    return (
      <View aria-hidden style={[styles.face, round, layout]}>
        <Photo uri={photo} style={round} />
      </View>
    );
  }
  return (
    <View aria-hidden style={[styles.face, round, colours && fadeOf(colours), layout]}>
      {initial ? (
        <Text
          bold
          color={colors.white}
          maxFontSizeMultiplier={1}
          style={[styles.initial, { fontSize: size * 0.43, lineHeight: Math.round(size * 0.56) }]}
        >
          {initial.toUpperCase()}
        </Text>
      ) : (
        <FontAwesome name="user" size={size * 0.5} color={colors.white} />
      )}
    </View>
  );
}

const fadeOf = ([start, end]: Gradient) => {
  const image = `linear-gradient(${start}, ${end})`;
  return (
    Platform.OS === 'web' ? { backgroundImage: image } : { experimental_backgroundImage: image }
  ) as ViewStyle;
};

const styles = StyleSheet.create({
  // Some of the colours are nearly as light as the letter.
  initial: { textShadowColor: 'rgba(60, 40, 40, 0.35)', textShadowRadius: 3 },
  face: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.gray,
  },
});
