import type { SubmitStatus } from '@/core/store/reducerToolkit';

export type PayoutMethod = 'rs' | 'card' | 'paypal';

export interface FounderRecord {
  full_name: string;
  full_name_latin: string;
  birth_date: string;
  birth_place: string;
  citizenship: string;
  iin: string;
  document_type: string;
  document_number: string;
  document_issued_by: string;
  document_issue_date: string;
  document_expiry_date: string;
  /** Stands for the company's director. */
  isManagerFounder?: boolean;
}

export type FinanceAccountValue =
  string | number | boolean | null | FounderRecord[] | (string | number)[] | undefined;

/** Payout requisites: a flat map whose field names depend on the country and the form of business. */
export type FinanceAccount = Record<string, FinanceAccountValue>;

export interface FinanceDetails {
  balance: string | number;
  frozenBalance: string | number;
  earnedPerMonth: string | number;
  /** The largest sum of one withdrawal; 0 for none. */
  withdrawLimit: number;
  for_withdraw: string | number;
  deposit: string | number;
  is_marketplace: boolean;
  weekly_payment: string | number;
  weekly_additional_payment: string | number;
  monthly_payment: string | number;
  promocode_balance: string | number;
  /** The last withdrawal was refused because no more may be paid to a card. */
  withdrawalCardLimitError: boolean;
}

export interface FinanceHistoryEntry {
  title: string;
  sum: string | number;
  currency: string;
  time?: number;
  /** 1 waiting, 2 done, anything else cancelled. */
  status: number;
  /** 0 a payout to the shop, 1 frozen money set free. */
  type: number;
  penalty?: boolean;
  outgoings?: boolean;
  surcharge?: boolean;
  disableModal?: boolean;
  paytype?: string;
}

export interface FinanceHistoryDay {
  date: number;
  details: FinanceHistoryEntry[];
}

export interface FinanceRestriction {
  descText: string;
  isActive: boolean;
}

/** A way to be paid that the server offers, with the end of the name of the screen that fills it in. */
export interface PaymentType {
  title: string;
  nav: string;
  type: string;
  business_form?: string;
}

/** What the finance requests answer. A withdrawal and a further page carry only some of it. */
export interface FinanceResult extends Partial<Omit<FinanceDetails, 'withdrawalCardLimitError'>> {
  requisites?: FinanceAccount;
  types?: { card?: string; paypal?: string; chosenType?: PayoutMethod | ''; totalLimitReached?: boolean };
  history?: FinanceHistoryDay[];
  restriction?: FinanceRestriction;
  paymentScreens?: (Omit<PaymentType, 'business_form'> & { business_form?: string | number })[];
  /** Country id to name; an empty list stands for an empty map. */
  eu_partnership_countries?: Record<string, string> | [];
}

export interface AccountUpdateStatus extends SubmitStatus {
  /** What the server has to say of single requisites, by field name. */
  errorsFields?: Record<string, string>;
}

/** A company or a bank that the server knows; `value` is its name. */
export interface AccountSuggestion {
  value: string;
  inn?: string;
  kpp?: string;
  ogrn?: string;
  legal_address?: string;
  type?: string;
  bic?: string;
}

export interface BrazilianBank {
  COMPE: string;
  ShortName: string;
}

export interface BrazilianAddress {
  id: string | number;
  zipCode: string;
  street: string;
  city: string;
  state: string;
  neighborhood: string;
}

/** A notice of the tax service. */
export interface TaxNotice {
  notification_id: string | number;
  title: string;
  message: string;
  status: 'NEW' | 'OLD';
  created_at: string;
}

/** How a shop's request to be bound to the tax service stands. */
export const RU_FNS_STATUS = {
  NOT_REQUESTED: 'NOT_REQUESTED',
  IN_PROGRESS: 'IN_PROGRESS',
  COMPLETED: 'COMPLETED',
  FAILED: 'FAILED',
} as const;

/** Why the tax service has ended the binding. */
export const RU_FNS_BAN_STATUS = {
  EMPTY: '',
  DISCONNECTED_ACCOUNT: 12,
  LOST_SELF_STATUS: 14,
  BUSINESS_OPENED: 15,
} as const;

export interface TaxBinding {
  status: string;
  error: { title?: string; msg?: string; link_title?: string; link?: string } | null;
  hasBan: boolean;
  banStatus: string | number;
  banTitle: string;
}

export interface ApprovalPage {
  title: string;
  info: { txt: string; img: string }[];
}
