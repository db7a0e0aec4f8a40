import type { FinanceAccount, FounderRecord } from '@/store/financeNew/types';

/** The founders with the director as the first. Whoever has the director's personal number is the same person. */
export const withDirector = (founders: FounderRecord[], { iin }: FinanceAccount): FounderRecord[] => [
  { isManagerFounder: true } as FounderRecord,
  ...founders.filter((founder) => !iin || founder.iin !== iin),
];
