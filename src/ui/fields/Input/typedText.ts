/** A place of a mask: a pattern that one typed character has to match, or a character that the mask puts in. */
type MaskPlace = RegExp | string;

export const DIGIT = /\d/;
export const DATE_MASK: MaskPlace[] = [DIGIT, DIGIT, '.', DIGIT, DIGIT, '.', DIGIT, DIGIT, DIGIT, DIGIT];

export interface TextRules {
  cleanSpecialSymbols?: boolean;
  cleanCyrillic?: boolean;
  cyrillicOnly?: boolean;
  cyrillicNumOnly?: boolean;
  kzOnly?: boolean;
  kzNumOnly?: boolean;
  useMask?: readonly MaskPlace[];
  minValue?: string;
}

const CYRILLIC = /[\u0400-\u04ff]/;
const isLetter = (char: string) => char.toLowerCase() !== char.toUpperCase();

/** Letters of one script, with digits or without; the signs and blanks between words always stay. */
const onlyScript = (script: RegExp, hasDigits: boolean) => (char: string) =>
  isLetter(char) ? script.test(char) : hasDigits || !DIGIT.test(char);

type Filter = Exclude<keyof TextRules, 'useMask' | 'minValue'>;

const KEPT: Record<Filter, (char: string) => boolean> = {
  // These would end a value in the form bodies that the marketplace reads.
  cleanSpecialSymbols: (char) => !'=#&'.includes(char),
  cleanCyrillic: (char) => !CYRILLIC.test(char),
  cyrillicOnly: onlyScript(CYRILLIC, false),
  cyrillicNumOnly: onlyScript(CYRILLIC, true),
  // Kazakh names may also be Russian or Ukrainian ones.
  kzOnly: onlyScript(CYRILLIC, false),
  kzNumOnly: onlyScript(CYRILLIC, true),
};

/**
 * Fits text into a mask. A fixed character comes in only together with the typed one behind it, so that the
 * backspace key never meets a character that comes back.
 */
function applyMask(text: string, mask: readonly MaskPlace[]): string {
  let result = '';
  let fixed = '';
  let next = 0;
  for (const place of mask) {
    if (typeof place === 'string') {
      if (text[next] === place) {
        result += fixed + place;
        fixed = '';
        next++;
      } else {
        fixed += place;
      }
      continue;
    }
    while (next < text.length && !place.test(text[next])) next++;
    if (next >= text.length) break;
    result += fixed + text[next++];
    fixed = '';
  }
  return result;
}

const isOfDate = (mask: readonly MaskPlace[]) =>
  mask.map((place) => (place === '.' ? '.' : '#')).join('') === '##.##.####';

/** A date as the mask writes it: days and months have two digits, and what computers copy begins with the year. */
const spellDate = (text: string) =>
  text
    .replace(/^(\d{4})-(\d\d)-(\d\d).*$/, '$3.$2.$1')
    .replace(/^(\d)[./-]/, '0$1.')
    .replace(/^(\d\d)[./-](\d)[./-]/, '$1.0$2.');

/** Puts back what was deleted of the leading text, and leaves alone what was typed behind it. */
function keepStart(text: string, start: string): string {
  if (text.startsWith(start)) return text;
  if (start.startsWith(text)) return start;
  let left = start.length - 1;
  while (left > 0 && !text.startsWith(start.slice(-left))) left--;
  return start + text.slice(left);
}

/** What a field makes of typed or pasted text before anyone hears of it. */
export function applyRules(text: string, rules: TextRules): string {
  const filters = (Object.keys(KEPT) as Filter[]).filter((name) => rules[name]);
  let result = filters.length
    ? Array.from(text)
        .filter((char) => filters.every((name) => KEPT[name](char)))
        .join('')
    : text;
  if (rules.useMask) result = applyMask(isOfDate(rules.useMask) ? spellDate(result) : result, rules.useMask);
  return rules.minValue ? keepStart(result, rules.minValue) : result;
}
