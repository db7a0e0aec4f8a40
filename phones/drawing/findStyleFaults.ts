/**
 * Flattens a style and judges each entry that is left, by the rules for its value and, where
 * `known` is given, by whether its name is among those attributes. What fails either test comes
 * back as a text with name and value.
 */
type Style = Record<string, unknown>;

const isNumber = (value: unknown) => typeof value === 'number' && Number.isFinite(value);
/**
 * Lets 12, 'auto' and '-12.5%' pass, but not '10px', which only a browser understands.
 */
const isSize = (value: unknown) => isNumber(value) || value === 'auto' || /^-?[\d.]+%$/.test(String(value));
const oneOf = (words: string) => {
  const known = words.split(' ');
  return (value: unknown) => known.includes(String(value));
};

/** What phones take, where a browser takes more. */
const RULES: [names: RegExp, isKnown: (value: unknown) => boolean][] = [
  [
    /^((min|max)?(Width|Height)|width|height|flexBasis|top|left|right|bottom|start|end|(row|column)?[gG]ap)$/,
    isSize,
  ],
  [/^(inset|margin|padding)/, isSize],
  [/^(lineHeight|fontSize|letterSpacing|zIndex|flex|flexGrow|flexShrink|opacity)$|Radius$/, isNumber],
  [/^position$/, oneOf('absolute relative static')],
  [/^display$/, oneOf('flex none contents')],
  [/^overflow$/, oneOf('visible hidden scroll')],
  [/^flexDirection$/, oneOf('row column row-reverse column-reverse')],
  [/^flexWrap$/, oneOf('wrap nowrap wrap-reverse')],
  [/^align(Items|Self)$/, oneOf('auto flex-start flex-end center stretch baseline')],
  [/^justifyContent$/, oneOf('flex-start flex-end center space-between space-around space-evenly')],
  [/^textAlign$/, oneOf('auto left right center justify')],
  [/^verticalAlign$/, oneOf('auto top bottom middle')],
  [/^pointerEvents$/, oneOf('auto none box-none box-only')],
  [/^cursor$/, oneOf('auto pointer')],
];

/** One record out of the lists of styles within lists that components are given. */
const flatten = (style: unknown): Style =>
  Array.isArray(style) ? Object.assign({}, ...style.map(flatten)) : ((style || {}) as Style);

/** Tells what a phone makes nothing of in a style: it says so nowhere itself. */
export function findStyleFaults(style: unknown, known?: object): string[] {
  // Later styles have already replaced earlier ones, so a wrong value that is overridden isn't
  // told.
  return Object.entries(flatten(style)).flatMap(([name, value]) => {
    // Objects and lists, such as a `transform`, have no rule here and are passed over.
    if (value == null || typeof value === 'object') return [];
    // A name that no rule matches passes. For `position` with 'fixed' one rule matches and
    // refuses, which gives "style position: fixed".
    const isTaken = RULES.every(([names, isKnown]) => !names.test(name) || isKnown(value));
    return isTaken && (!known || name in known) ? [] : `style ${name}: ${String(value)}`;
  });
}
