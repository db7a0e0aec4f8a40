export interface LinkRule {
  pattern: RegExp;
  /** Receives the text that was found. */
  onPress: (found: string) => void;
}

const DATE = /\d{4}-\d\d-\d\d(?!\d)|\d\d-\d\d-\d{4}(?!\d)/.source;
// Ten to fifteen digits: order numbers are shorter, card numbers longer.
const NUMBER = /\+?\d(?:[ ()-]{0,2}\d){9,14}/.source;
/** Within Spain a number has nine, written in groups. */
const SPANISH = /[6-9]\d\d(?:(?:[ -]?\d{3}){2}|(?:[ -]?\d\d){3})/.source;

/** What stands in a message as people write it. */
export const linkPatterns = {
  web: /(?:https?:\/\/|www\.)[^\s<>]*[^\s<>.,:;!?)\]"'»”]/i,
  phone: new RegExp(`(?<!\\d[ -]?)(?!${DATE})(?:${NUMBER}|${SPANISH})(?![ ()-]{0,2}\\d)`),
  // Begins only where a word does: in a long one each letter would be tried as the first.
  email: /(?<![\w.%+-])[\w.%+-]+@[\w-]+(?:\.[\w-]+)+/,
} as const;

interface TextPart {
  text: string;
  rule?: LinkRule;
}

/** Cuts a text into plain parts and links. A rule only looks at what the rules before it have left. */
export const splitLinks = (text: string, rules: readonly LinkRule[]): TextPart[] =>
  rules.reduce<TextPart[]>(
    (parts, rule) => parts.flatMap((part) => (part.rule ? part : findLinks(part.text, rule))),
    [{ text }],
  );

function findLinks(text: string, rule: LinkRule): TextPart[] {
  const flags = rule.pattern.flags.includes('g') ? rule.pattern.flags : `${rule.pattern.flags}g`;
  const parts: TextPart[] = [];
  let end = 0;
  for (const match of text.matchAll(new RegExp(rule.pattern.source, flags))) {
    if (!match[0]) continue;
    parts.push({ text: text.slice(end, match.index) }, { text: match[0], rule });
    end = match.index + match[0].length;
  }
  return [...parts, { text: text.slice(end) }].filter((part) => part.text);
}
