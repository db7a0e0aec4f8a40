export type OrderProduct = {
  /** 1 main product, 2 additional product, 3 surcharge, 4 postcard. */
  type: number;
  id: number;
  order_item_id: number;
  name: string;
  photo: string;
  cnt: number;
  sum: number;
  desc?: string;
  filling?: string;
  url_full?: string;
  is_delivery?: 1;
  is_code_nomenclature?: 1;
  code_nomenclature: { id: number; code: string }[];
  message?: string;
};

export type OrderReview = {
  id: number;
  type: 'sender' | 'receiver';
  name: string;
  dt: number;
  text: string;
  answer: string;
  flow_rate?: number;
  compliance_rate?: number;
  shop_rate?: number;
  courier_rate?: number;
};

export type QvDelivery = {
  orderStatus: number;
  isAvailable: boolean;
  isRejected: boolean;
  isUltraViolence: boolean;
  modalStatus: { rejected: boolean; notification: boolean };
  courier?: {
    name?: string;
    phone?: string;
    phone_extension?: string;
    qvRating?: string;
    rating?: number;
    way_of_moving_id?: number;
    status: number;
    estimatedTime?: string;
  };
  courierTime: { from: string; to: string; stringDate: string };
  deliveryIntervals: { from: string; to: string }[];
  sum: { refund: number };
  shopAddresses: { id: number; address: string }[];
  shopLandmark: string;
  showCourierMap: boolean;
  countCourierInCity: number;
  inShowWaiting?: {
    status: number;
    paid_time_stamp: number;
    max_wait_time_stamp: number;
    sum_by_minute: number;
  };
};

/** What an answer holds of an order, with numbers as numbers and texts as texts. */
export type OrderFields = {
  id: number;
  type: string;
  dt: number;
  /** 1 new, 2 accepted, 3 done, 4 in delivery, 7 ready for pick-up. */
  status: number;
  real_status: number;
  deliverytype: number;
  dt_from: string;
  dt_to: string;
  dt_offset: number;
  /** 0 to be agreed with the recipient, 1 as soon as possible, 2 a window. */
  dt_type: number;
  city_name: string;
  plain_address: string;
  products: OrderProduct[];
  reviews: Partial<Record<OrderReview['type'], OrderReview>>;
  surcharge: Record<string, string | number>[];
  qvDelivery?: QvDelivery;
  [more: string]: unknown;
};

export type Order = {
  shopId: number;
  floristId?: number;
  courierId?: number;
  /** A courier who doesn't work for the shop. */
  outsider?: { name: string; phone: string };
  customerPhone: string;
  recipientPhone: string;
  /** When the search for one of the marketplace's couriers began. */
  searchedSince?: number;
  fields: OrderFields;
};
