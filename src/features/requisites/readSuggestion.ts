import type { AccountSuggestion, FinanceAccount } from '@/store/financeNew/types';

const PERSON = 'INDIVIDUAL';

const bankOf = ({ value, bic }: AccountSuggestion): FinanceAccount => ({ bik: bic, bank: value });

const companyOf = ({ value, inn, kpp, ogrn, legal_address, type }: AccountSuggestion): FinanceAccount => ({
  inn,
  kpp,
  ogrn,
  legaladdress: legal_address,
  legal_name: value,
  ...(type === PERSON && { face: value }),
});

/** The requisites that a suggestion for a field brings. Nothing without the number that a payment goes by. */
export function readSuggestion(found: AccountSuggestion | undefined, mode: string) {
  const isBank = mode === 'bank';
  if (!found?.value || !(isBank ? found.bic : found.inn)) return undefined;
  const fields = isBank ? bankOf(found) : companyOf(found);
  return Object.fromEntries(Object.entries(fields).filter(([, text]) => text));
}

/** A bank that was typed and not picked is none: the number would still be the former one's. */
export const withPickedBank = (account: FinanceAccount, typed: string | undefined): FinanceAccount =>
  typed === undefined || typed === account.bank ? account : { ...account, bank: '' };
