import type { FinanceAccount, FinanceAccountValue, FounderRecord } from '@/store/financeNew/types';

import type { RequisitesField, RequisitesTable } from './tables/RequisitesTable';

/** These widgets always stand on some choice. */
const ALWAYS_CHOSEN = ['nds', 'pdv', 'face_type', 'nao'];

/** What the account doesn't have at all is not asked for: its widget may keep the value under another name. */
const hasValue = (value: FinanceAccountValue) => typeof value !== 'string' || value.trim() !== '';

/** The director may be the only founder. An empty founder beside others is not sent, so it may stay empty. */
function areFoundersComplete(founders: FounderRecord[], fields: readonly RequisitesField[]) {
  const others = founders.filter(({ isManagerFounder }) => !isManagerFounder);
  const asked = fields.filter(({ name }) => name !== 'document_type');
  const isFilled = (founder: FounderRecord, { name }: RequisitesField) =>
    Boolean(founder[name as keyof FounderRecord]);
  const isOnly = founders.length === 1;
  return (
    founders.length > 0 &&
    others.every((founder) =>
      asked.some((field) => isFilled(founder, field))
        ? asked.every((field) => !field.isRequired || isFilled(founder, field))
        : !isOnly,
    )
  );
}

function isComplete(item: RequisitesField, account: FinanceAccount) {
  const value = account[item.name];
  if (item.name === 'founders') {
    return areFoundersComplete((value as FounderRecord[] | undefined) ?? [], item.fields ?? []);
  }
  if (!item.isRequired || ALWAYS_CHOSEN.includes(item.name)) return true;
  return hasValue(value);
}

/** The first field that still has to be filled in, with the group that it stands in. */
export function findMissing(table: RequisitesTable, account: FinanceAccount) {
  for (const group of table) {
    const item = group.items.find((candidate) => !isComplete(candidate, account));
    if (item) return { item, group };
  }
  return undefined;
}
