import type { EntryMessages } from '@/core/request/envelope';
import {
  anything,
  dictionary,
  filled,
  flag,
  id,
  integer,
  list,
  listOrNone,
  into,
  needed,
  number,
  oneOf,
  or,
  part,
  record,
  text,
  untouched,
  type Content,
  type Reader,
} from '@/core/answers/readers';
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

const LISTS = ['founders', 'permanent_establishment'];

/**
 * Fields hold what is typed in them as text. An empty one is there all the same: that says what a shop is asked for. One
 * that the marketplace holds as nothing may stay so.
 */
function readRequisite(name: string, raw: unknown) {
  const single = typeof raw === 'boolean' || raw === null ? raw : (text(raw) ?? '');
  return list(anything)(raw) ?? (LISTS.includes(name) ? [] : single);
}

export const financeAccount = into(untouched, (raw) =>
  Object.fromEntries(Object.entries(raw).map(([name, value]) => [name, readRequisite(name, value)])),
) as Reader<FinanceAccount>;

const figures = {
  balance: text,
  frozenBalance: text,
  earnedPerMonth: text,
  /** The largest sum of one withdrawal; 0 for none. */
  withdrawLimit: number,
  for_withdraw: text,
  deposit: text,
  is_marketplace: flag,
  weekly_payment: text,
  weekly_additional_payment: text,
  monthly_payment: text,
  promocode_balance: text,
};

export const FIGURES = Object.keys(figures) as (keyof typeof figures)[];

export interface FinanceDetails extends Content<ReturnType<typeof record<typeof figures>>> {
  /** The last withdrawal was refused because no more may be paid to a card. */
  withdrawalCardLimitError: boolean;
}

const historyEntry = record({
  title: or(text, ''),
  sum: or(text, ''),
  currency: or(text, ''),
  time: integer,
  /** 1 waiting, 2 done, anything else cancelled. */
  status: integer,
  /** 0 a payout to the shop, 1 frozen money set free. */
  type: integer,
  penalty: flag,
  outgoings: flag,
  surcharge: flag,
  disableModal: flag,
  paytype: text,
});
export type FinanceHistoryEntry = Content<typeof historyEntry>;

const historyDay = record({ date: needed(integer), details: or(list(historyEntry), []) });
export type FinanceHistoryDay = Content<typeof historyDay>;

const restriction = record({ descText: or(text, ''), isActive: or(flag, false) });
export type FinanceRestriction = Content<typeof restriction>;

/** A way to be paid that the server offers, with the end of the name of the screen that fills it in. */
const paymentType = record({
  title: or(text, ''),
  nav: needed(text),
  type: or(text, ''),
  business_form: text,
});
export type PaymentType = Content<typeof paymentType>;

/** What the finance requests answer. A withdrawal and a further page carry only some of it. */
export const financeResult = part(
  record({
    ...figures,
    requisites: financeAccount,
    types: part(
      record({
        card: text,
        paypal: text,
        /** The empty text when none is chosen. */
        chosenType: oneOf('rs', 'card', 'paypal', ''),
        totalLimitReached: flag,
      }),
    ),
    history: listOrNone(historyDay),
    restriction: filled(restriction),
    paymentScreens: list(paymentType),
    /** By country id. */
    eu_partnership_countries: dictionary(text),
    /** Of the card that has just been saved. */
    card_number: text,
  }),
);
export type FinanceResult = Content<typeof financeResult>;

export interface AccountUpdateStatus extends SubmitStatus {
  /** What the server has to say of single requisites, by field name. */
  errorsFields?: Record<string, string>;
  /** The same for what holds several entries, as the founders do. */
  errorsEntries?: Record<string, EntryMessages>;
}

/** A company or a bank that the server knows; `value` is its name. */
export const accountSuggestion = record({
  value: needed(text),
  inn: text,
  kpp: text,
  ogrn: text,
  legal_address: text,
  type: text,
  bic: text,
});
export type AccountSuggestion = Content<typeof accountSuggestion>;

export const brazilianBank = record({ COMPE: needed(text), ShortName: or(text, '') });
export type BrazilianBank = Content<typeof brazilianBank>;

export const brazilianAddress = record({
  id: or(id, ''),
  zipCode: or(text, ''),
  street: or(text, ''),
  city: or(text, ''),
  state: or(text, ''),
  neighborhood: or(text, ''),
});
export type BrazilianAddress = Content<typeof brazilianAddress>;

/** A notice of the tax service. */
export const taxNotice = record({
  notification_id: needed(id),
  title: or(text, ''),
  message: or(text, ''),
  status: or(oneOf('NEW', 'OLD'), 'NEW'),
  created_at: or(text, ''),
});
export type TaxNotice = Content<typeof taxNotice>;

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

export const approvalPageContent = record({
  title: or(text, ''),
  info: or(list(record({ txt: or(text, ''), img: or(text, '') })), []),
});
export type ApprovalPage = Content<typeof approvalPageContent>;
