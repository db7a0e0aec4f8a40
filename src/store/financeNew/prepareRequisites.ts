import type { FinanceAccount, FounderRecord } from '@/store/financeNew/types';

/** Where the director's own data stand in the account. */
const DIRECTORS: Record<Exclude<keyof FounderRecord, 'isManagerFounder'>, string> = {
  full_name: 'face',
  full_name_latin: 'face_latin',
  birth_date: 'director_birthdate',
  birth_place: 'director_birthplace',
  citizenship: 'director_citizenship',
  iin: 'iin',
  document_type: 'document_type',
  document_number: 'document_number',
  document_issued_by: 'document_issued_by',
  document_issue_date: 'document_issue_date',
  document_expiry_date: 'document_expiry_date',
};

const directorAsFounder = (account: FinanceAccount) =>
  Object.fromEntries(
    Object.entries(DIRECTORS).map(([name, source]) => [name, account[source]]),
  ) as unknown as FounderRecord;

const isEmpty = ({ document_type: _preset, ...rest }: FounderRecord) =>
  Object.values(rest).every((value) => !value);

/** The founders as they are sent, each with its place in the form: an empty one is left out. */
export const listSentFounders = (account: FinanceAccount) =>
  ((account.founders ?? []) as FounderRecord[])
    .map((founder, place) => ({
      place,
      founder: place === 0 && founder.isManagerFounder ? directorAsFounder(account) : founder,
    }))
    .filter(({ founder }) => !isEmpty(founder));

/** The account as it is sent. Only a Kazakh company has founders. */
export function prepareRequisites(
  account: FinanceAccount,
  businessForm: string | undefined,
  hasFounders: boolean,
): FinanceAccount {
  const sent = { ...account, business_form: businessForm };
  if (!hasFounders) return sent;
  return { ...sent, founders: listSentFounders(account).map(({ founder }) => founder) };
}
