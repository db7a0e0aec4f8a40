import type { InputProps } from '@/ui/fields/Input/BaseInput';
import { DIGIT } from '@/ui/fields/Input/typedText';

import type { RequisitesField } from '../tables/RequisitesTable';

/** Numbers and codes that are copied from papers, often in groups, and never hold a blank. */
const CODES = new Set([
  ...['inn', 'ogrn', 'kpp', 'ipn', 'edrpou', 'unp', 'bin', 'cif_nif', 'vat_eu', 'vat_country'],
  ...['turkish_identification_number', 'bik', 'rs', 'ks', 'bank_inn', 'mfo', 'iban', 'swift'],
  ...['sort_code', 'account_number', 'bank_agency', 'bank_account', 'bank_digit', 'address_zip_code'],
  ...['manager_address_zip_code', 'monthly_income', 'manager_monthly_income', 'annual_revenue'],
]);
const ADDRESSES_OF_MAIL = new Set(['email', 'manager_email', 'pay_pal']);

/** Copied texts bring invisible signs along with their blanks. */
const BLANKS = /[\s\u200b-\u200f\u2060\ufeff]/g;

/** A value without what was only pasted along. */
export const cleanTyped = (text: string, name: string) =>
  CODES.has(name) || ADDRESSES_OF_MAIL.has(name) ? text.replace(BLANKS, '') : text;

function keyboardOf({ name, isNumeric, mask }: RequisitesField): Partial<InputProps> {
  if (isNumeric || mask) return { keyboardType: 'numeric' };
  if (ADDRESSES_OF_MAIL.has(name)) {
    return { keyboardType: 'email-address', autoCapitalize: 'none', autoCorrect: false };
  }
  return CODES.has(name) ? { autoCapitalize: 'characters', autoCorrect: false } : {};
}

const maskOf = (mask: string) => [...mask].map((place) => (place === '#' ? DIGIT : place));

/** How a field is typed: its keyboard, its mask and the letters that it takes. */
export const typingOf = (item: RequisitesField): Partial<InputProps> => ({
  ...keyboardOf(item),
  useMask: item.mask ? maskOf(item.mask) : undefined,
  minValue: item.minValue,
  cleanCyrillic: item.cleanCyrillic,
  kzOnly: item.kzOnly,
  kzNumOnly: item.kzNumOnly,
  cleanSpecialSymbols: true,
  multiline: item.multiline,
  autoGrow: item.multiline,
});
