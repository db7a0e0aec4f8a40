import type { FinanceAccountValue } from '@/store/financeNew/types';

/** What a shop of one country and one form of business tells about itself and its bank, in the order of the form. */
export type RequisitesTable = readonly RequisitesGroup[];

export interface RequisitesGroup {
  key: string;
  name: string;
  subtitle?: string;
  /** In the settings: why some fields can't be changed there. A link to the support's chat follows it. */
  chatText?: string;
  items: readonly RequisitesField[];
}

export interface RequisitesField {
  /** The value's key in the account. Some names have a widget of their own. */
  name: string;
  title?: string;
  isRequired?: boolean;
  /** Opens the keyboard of digits. */
  isNumeric?: boolean;
  /** Its # are digits, all else comes in by itself. */
  mask?: string;
  /** What the value always begins with. */
  minValue?: string;
  subHint?: string;
  /** The hint shows its first line until it is opened. */
  subhintCollapsed?: boolean;
  multiline?: boolean;
  /** Shows once more what was entered above. */
  disabled?: boolean;
  /** Which letters it takes. */
  cleanCyrillic?: boolean;
  kzOnly?: boolean;
  kzNumOnly?: boolean;
  /** The address always stands by itself: there is no box that ties it to the legal one. */
  hideCheckbox?: boolean;
  checkboxTitle?: string;
  /** The choices, of which one may be the held value. */
  getItems?: (held: FinanceAccountValue) => RequisitesRadioOption[];
  pickerItems?: readonly RequisitesPickerOption[];
  dropdownVariants?: readonly RequisitesDropdownVariant[];
  /** What is asked about each founder. */
  fields?: readonly RequisitesField[];
}

export interface RequisitesRadioOption {
  key: string;
  name: string;
  value: string;
  active: boolean;
  /** Belongs to the choice above it. */
  subItem?: boolean;
  hide?: boolean;
}

export interface RequisitesPickerOption {
  label: string;
  value: number;
}

export interface RequisitesDropdownVariant {
  title: string;
  value: string;
}
