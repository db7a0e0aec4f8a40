import type { ComponentType } from 'react';

import { useAppSelector } from '@/store/hooks';
import { isRussiaCountry } from '@/store/shop/countrySelectors';

import { FoundersEditor } from '../founders/FoundersEditor';
import { isFieldLocked } from '../isFieldLocked';
import type { RequisitesField } from '../tables/RequisitesTable';
import type { RequisitesForm } from '../useRequisitesForm';
import { AccountTypeField } from './AccountTypeField';
import { BrBankCodeField } from './BrBankCodeField';
import { BrPhoneField } from './BrPhoneField';
import { BrZipCodeField } from './BrZipCodeField';
import { DropdownField } from './DropdownField';
import { EuVatField } from './EuVatField';
import type { FieldProps } from './FieldProps';
import { MailingAddressField } from './MailingAddressField';
import { PermanentEstablishmentsField } from './PermanentEstablishmentsField';
import { PlainField } from './PlainField';
import { AuthorisationField, SignatoryField } from './RoleFields';
import { RuBankField } from './RuBankField';
import { VatRadioGroup } from './VatRadioGroup';

const WIDGETS: Record<string, ComponentType<FieldProps>> = {
  mailing_address: MailingAddressField,
  fact_address: MailingAddressField,
  nds: VatRadioGroup,
  pdv: VatRadioGroup,
  vatEU: EuVatField,
  permanent_establishment: PermanentEstablishmentsField,
  // Belarus
  face_type: SignatoryField,
  nao: AuthorisationField,
  // Kazakhstan
  document_type: DropdownField,
  founders: FoundersEditor,
  // Brazil
  phone_number: BrPhoneField,
  manager_phone_number: BrPhoneField,
  manager_self_declared_legal_representative: DropdownField,
  address_zip_code: BrZipCodeField,
  manager_address_zip_code: BrZipCodeField,
  bank_account_type: AccountTypeField,
  bank_code: BrBankCodeField,
};

/** A field as its name asks for it. */
export function RequisitesFieldView({ item, form }: { item: RequisitesField; form: RequisitesForm }) {
  const isRussian = useAppSelector(isRussiaCountry);
  const isLocked = useAppSelector((state) => isFieldLocked(state, item, form));
  // Banks elsewhere have no list to pick from.
  const Widget = isRussian && item.name === 'bank' ? RuBankField : (WIDGETS[item.name] ?? PlainField);
  return <Widget item={item} form={form} isLocked={isLocked} />;
}
