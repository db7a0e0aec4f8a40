import { russianPlural } from '@/core/texts/i18n';

type Forms = readonly [one: string, few: string, many: string];

/** The form of a word that goes with a count. A language with fewer forms gives the same one twice. */
export function declOfNum(count: number, [one, few, many]: Forms): string {
  return { one, few, many, other: many }[russianPlural(Math.abs(count))];
}
