import {
  anything,
  dictionary,
  flag,
  integer,
  into,
  listed,
  needed,
  number,
  or,
  record,
  text,
  type Content,
  type Reader,
} from '@/core/answers/readers';

/** An address in Belarus by its parts; region and types are values of the option lists. */
const belAddress = {
  postal_code: text,
  region: text,
  area_with_type: text,
  settlement_type: text,
  settlement: text,
  street_type: text,
  street: text,
  house: text,
  block: text,
  flat: text,
};
export type BelAddress = Record<keyof typeof belAddress, string>;

/** Where a parcel waits for the shop. */
export interface CdekDepartment {
  department_code: string;
  department_schedule: string;
  department_street: string;
}

const addressParts = {
  ...belAddress,
  department_code: text,
  department_schedule: text,
  department_street: text,
  result: text,
  /** How the marketplace delivers there. */
  delivery: integer,
  region_type: text,
  city: text,
  house_type: text,
  flat_type: text,
  city_fias_id: text,
  region_fias_id: text,
  geo_lat: number,
  geo_lon: number,
  courier_reference: text,
};

/** What the server makes of a typed address. It may carry more fields, which go back with the order. */
export type MerchAddressHint = Partial<{
  [Part in keyof typeof addressParts]: Content<(typeof addressParts)[Part]>;
}> &
  Record<string, unknown>;

export const merchAddress: Reader<MerchAddressHint> = into(dictionary(anything), (raw) => {
  const readers: Record<string, Reader<unknown> | undefined> = addressParts;
  const parts = Object.entries(raw).map(([name, value]) => [name, (readers[name] ?? anything)(value)]);
  return Object.fromEntries(parts.filter(([, value]) => value !== undefined)) as MerchAddressHint;
});

/** A pick-up office as the server lists it. */
export const merchCdekOffice = record({
  department_code: needed(text),
  department_street_short: or(text, ''),
  department_street_full: or(text, ''),
  department_schedule: or(text, ''),
  lat: number,
  lng: number,
});
export type MerchCdekOffice = Content<typeof merchCdekOffice>;

const goods = {
  name: or(text, ''),
  description: text,
  photo: or(text, ''),
  price: or(number, 0),
  /** How many can be ordered; absent for any number. */
  availableCount: integer,
};

export const merchItem = record({ id: needed(integer), ...goods });
export type MerchItem = Content<typeof merchItem>;

export interface MerchFormItem extends MerchItem {
  /** As typed. */
  quantity: string;
  /** More than there are. */
  isTooMuch: boolean;
}

const merchOrderItem = record({ merch_product_id: needed(integer), quantity: integer, ...goods });
export type MerchOrderItem = Content<typeof merchOrderItem>;

/** An order whose items can't be read would lose them with its next change. */
const items = listed(merchOrderItem);

export const merchOrder = record({
  id: needed(integer),
  /** 0 for one that isn't known. */
  status: or(integer, 0),
  payment_status: integer,
  created_at: integer,
  delivery_type: or(integer, 0),
  address: or(merchAddress, {} as MerchAddressHint),
  recipient_name: or(text, ''),
  recipient_phone: or(text, ''),
  comment: or(text, ''),
  track_number: text,
  refuse_reason_comment: text,
  /** The order that brings the rest of the items in a parcel of its own. */
  merch_order_couple_id: integer,
  merch_order_coupled: record({ status: or(integer, 0), items }),
  items,
});
export type MerchOrder = Content<typeof merchOrder>;

/** Whether an order is paid, and where to pay it. */
export const merchPayment = record({ isPaid: needed(flag), redirectUrl: or(text, '') });

/** An order of packaging as it is typed. */
export interface OrderForm {
  /** 0 while none is chosen. */
  deliveryType: number;
  address: string;
  /** What the marketplace has made of the address. */
  hint: MerchAddressHint;
  /** Empty outside Belarus once an order has been taken over. */
  belAddress: Partial<BelAddress>;
  recipient_name: string;
  recipient_phone: string;
  comment: string;
  /** What the courier looks for. */
  courier_reference: string;
  office: Partial<CdekDepartment>;
  /** How much is wanted of the item with this id, as typed. */
  [item: `item ${number}`]: string | undefined;
}
