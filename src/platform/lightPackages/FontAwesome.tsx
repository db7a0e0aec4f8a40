import glyphMap from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome.json';
import { Text, type TextProps } from 'react-native';

const FAMILY = 'FontAwesome';

interface Props extends TextProps {
  name: keyof typeof glyphMap;
  size?: number;
  color?: string;
}

/** An icon of the set, for a browser: it loads fonts by itself. The properties are those of the package for phones. */
const FontAwesome = ({ name, size = 12, color = 'black', style, children, ...props }: Props) => (
  <Text
    selectable={false}
    {...props}
    style={[
      { fontSize: size, color },
      style,
      { fontFamily: FAMILY, fontWeight: 'normal', fontStyle: 'normal' },
    ]}
  >
    {String.fromCodePoint(glyphMap[name])}
    {children}
  </Text>
);

FontAwesome.glyphMap = glyphMap;

FontAwesome.loadFont = async () => {
  const file = require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome.ttf');
  const font = new FontFace(FAMILY, `url(${file.uri ?? file})`);
  // Before it is loaded: the page would search all other fonts for the signs of a family that it doesn't know.
  // The types know the fonts of a page only as a list to read.
  (document.fonts as unknown as Set<FontFace>).add(font);
  await font.load();
};

export default FontAwesome;
