export const ORDER_STATUS = {
  NEW: 100,
  ACCEPTED: 200,
  READY: 300,
  DELIVERY: 400,
  COMPLETED: 500,
  CANCELED: 600,
  RETURN: 700,
} as const;

export const PAYMENT_STATUS = {
  WITHOUT_PAYMENT: 0,
  AWAITING_PAYMENT: 1,
  PAID: 2,
  NOT_PAID: 3,
  REFUNDED: 4,
} as const;

export const DELIVERY_TYPE = {
  /** A courier within the city. */
  COURIER_INTER: 100,
  /** A courier outside the city. */
  COURIER_OUT: 200,
  CDEK_HOUSE: 300,
  /** To a CDEK pick-up office. */
  CDEK_PVZ: 400,
  POST: 500,
  BEL_POST: 600,
} as const;

/** Of the lists in a Belarusian address, what stands there first. */
export const FIRST_BEL_CHOICES = { region: 'г. Минск', settlement_type: 'г.', street_type: 'ул.' };
