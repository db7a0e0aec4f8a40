import { getFinanceAccountBasic, shouldRuSEUseNewFlow } from '@/store/financeNew/selectors';
import type { FinanceAccountValue } from '@/store/financeNew/types';
import {
  isAZCountry,
  isBrasilCountry,
  isBYCountry,
  isESCountry,
  isEUCountry,
  isKZCountry,
  isRussiaCountry,
  isTRCountry,
} from '@/store/shop/countrySelectors';
import type { RootState } from '@/store/types';

import { isPrivatePerson } from './isPrivatePerson';
import type { RequisitesField } from './tables/RequisitesTable';

type Where = (state: RootState, businessForm: string | undefined) => boolean;

const everywhere: Where = () => true;
const inAny =
  (...countries: Where[]): Where =>
  (...shop) =>
    countries.some((isThere) => isThere(...shop));
const outside =
  (isThere: Where): Where =>
  (...shop) =>
    !isThere(...shop);

/** Once the server holds these, only the support changes them. */
const LOCKED_WHEN_HELD: [Where, names: string[]][] = [
  [
    everywhere,
    [
      ...['legal_name', 'trading_name', 'inn', 'ipn', 'edrpou', 'kpp', 'rn', 'unp', 'bin', 'cnpj'],
      ...['reg_number', 'reg_date', 'reg_name', 'owner_name', 'fio', 'legal_address'],
      ...['ks', 'bank_inn', 'bank_name', 'bank_account_name'],
      ...['phone_number', 'annual_revenue', 'professional_occupation', 'monthly_income'],
      ...['turkish_identification_number', 'founders'],
      ...['address_zip_code', 'address_state', 'address_city', 'address_neighborhood', 'address_street'],
      ...['address_street_number', 'address_reference_point', 'address_complementary'],
      ...['manager_name', 'manager_professional_occupation', 'manager_cnpj', 'manager_birthdate'],
      ...['manager_phone_number', 'manager_self_declared_legal_representative'],
      ...['manager_monthly_income', 'manager_mother_name'],
      ...['manager_address_zip_code', 'manager_address_state', 'manager_address_city'],
      ...['manager_address_neighborhood', 'manager_address_street', 'manager_address_street_number'],
      ...['manager_address_reference_point', 'manager_address_complementary'],
    ],
  ],
  [inAny(isRussiaCountry, isBYCountry, isKZCountry), ['face']],
  [isRussiaCountry, ['last_name', 'first_name', 'middle_name', 'ogrn']],
  [outside(isRussiaCountry), ['bik']],
  [inAny(isBYCountry, isAZCountry), ['rs', 'bank', 'swift']],
  [isBYCountry, ['face_type']],
  [isESCountry, ['cif_nif']],
  [inAny(isTRCountry, (_state, businessForm) => businessForm !== '1'), ['vat_country']],
  [(state, businessForm) => isEUCountry(state) && businessForm === '1', ['birthdate', 'birthplace']],
  [(state, businessForm) => isEUCountry(state) && businessForm !== '1', ['vat_eu']],
  [
    inAny(isEUCountry, isTRCountry),
    ['legal_country', 'legal_postal_code', 'legal_city', 'legal_address_line'],
  ],
  [outside(isBrasilCountry), ['bank_code', 'bank_agency', 'bank_account', 'bank_digit']],
  [isBrasilCountry, ['manager_email']],
  [
    isKZCountry,
    [
      ...['ip_name', 'face_latin', 'iin', 'registration_address'],
      ...['director_birthdate', 'director_birthplace', 'director_citizenship'],
      ...['document_type', 'document_number', 'document_issued_by'],
      ...['document_issue_date', 'document_expiry_date'],
    ],
  ],
];

const isHeld = (value: FinanceAccountValue) => (Array.isArray(value) ? value.length > 0 : Boolean(value));

/** These come from the tax service. */
function isFromTaxService(state: RootState, name: string, businessForm: string | undefined) {
  if (!isRussiaCountry(state) || !isPrivatePerson(state, businessForm)) return false;
  return name === 'legal_name' || name === 'phone' || (name === 'inn' && shouldRuSEUseNewFlow(state));
}

/** Whether a field is shown but can't be changed. What the user types now doesn't lock it. */
export function isFieldLocked(
  state: RootState,
  { name, disabled }: Pick<RequisitesField, 'name' | 'disabled'>,
  { businessForm, isEditMode }: { businessForm: string | undefined; isEditMode: boolean },
): boolean {
  if (disabled || isFromTaxService(state, name, businessForm)) return true;
  return (
    isEditMode &&
    isHeld(getFinanceAccountBasic(state)[name]) &&
    LOCKED_WHEN_HELD.some(([isThere, names]) => names.includes(name) && isThere(state, businessForm))
  );
}
