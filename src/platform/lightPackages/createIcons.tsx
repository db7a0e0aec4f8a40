import { Text, type TextProps } from 'react-native';

interface Props<Name> extends TextProps {
  name: Name;
  size?: number;
  color?: string;
}

/** What the bundler gives for a file. */
type File = string | { uri: string };

const PAUSE = 2000;

/** Without its font a button is an empty place, so it is asked for however often the connection fails. */
async function bringFont(family: string, file: File) {
  for (;;) {
    const font = new FontFace(family, `url(${typeof file === 'string' ? file : file.uri})`);
    // The types know the fonts of a page only as a list to read.
    const fonts = document.fonts as unknown as Set<FontFace>;
    // Before it is loaded: the page would search all other fonts for the signs of a family that it doesn't know.
    fonts.add(font);
    try {
      await font.load();
      return;
    } catch {
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
      fonts.delete(font);
    }
  }
}

/** A set of icons for a browser: it loads fonts by itself. The properties are those of the package for phones. */
export function createIcons<Name extends string>(
  family: string,
  glyphMap: Record<Name, number>,
  findFile: () => File,
) {
  const Icon = ({ name, size = 12, color = 'black', style, children, ...props }: Props<Name>) => (
    <Text
      selectable={false}
      {...props}
      style={[
        { fontSize: size, color },
        style,
        { fontFamily: family, fontWeight: 'normal', fontStyle: 'normal' },
      ]}
    >
      {String.fromCodePoint(glyphMap[name])}
      {children}
    </Text>
  );
  return Object.assign(Icon, { glyphMap, loadFont: () => bringFont(family, findFile()) });
}
