/** An address in Belarus by its parts; region and types are values of the option lists. */
export interface BelAddress {
  postal_code: string;
  region: string;
  area_with_type: string;
  settlement_type: string;
  settlement: string;
  street_type: string;
  street: string;
  house: string;
  block: string;
  flat: string;
}

export interface CdekDepartment {
  department_code: string;
  department_schedule: string;
  department_street: string;
}

/** A pick-up office as the server lists it. */
export interface MerchCdekOffice {
  department_code: string;
  department_street_short: string;
  department_street_full: string;
  department_schedule: string;
  lat: number;
  lng: number;
}

/** What the server makes of a typed address. It may carry more fields, which go back with the order. */
export interface MerchAddressHint extends Partial<BelAddress>, Partial<CdekDepartment> {
  result?: string;
  /** How the marketplace delivers there. */
  delivery?: number;
  region_type?: string;
  city?: string;
  house_type?: string;
  flat_type?: string;
  city_fias_id?: string;
  region_fias_id?: string;
  geo_lat?: string | number;
  geo_lon?: string | number;
  courier_reference?: string;
  [more: string]: unknown;
}

export interface MerchItem {
  id: number;
  name: string;
  description?: string;
  photo: string;
  price: number | string;
  /** How many can be ordered; absent for any number. */
  availableCount?: number;
}

export interface MerchFormItem extends MerchItem {
  /** As typed. */
  quantity: string | number;
  /** More than there are. */
  hasCountError?: boolean;
}

export interface MerchOrderItem extends Omit<MerchItem, 'id'> {
  merch_product_id: number;
  quantity: number | string;
}

export interface MerchOrder {
  id: number;
  status: number;
  payment_status: number;
  created_at?: number;
  delivery_type: number;
  address: MerchAddressHint;
  recipient_name: string;
  recipient_phone: string;
  comment: string;
  track_number?: string;
  refuse_reason_comment?: string;
  /** The order that brings the rest of the items in a parcel of its own. */
  merch_order_couple_id?: number;
  merch_order_coupled?: { status: number; items: MerchOrderItem[] };
  items: MerchOrderItem[];
}

export interface MerchDeliveryAddress {
  address: string;
  recipient_name: string;
  recipient_phone: string;
  comment: string;
}

export interface MerchForm {
  /** 0 while none is chosen. */
  deliveryType: number;
  deliveryAddress: MerchDeliveryAddress;
  /** Empty outside Belarus once an order has been taken over. */
  belAddress: Partial<BelAddress>;
  deliveryDetails: Partial<CdekDepartment> & { courier_reference: string };
  items: MerchFormItem[];
}
