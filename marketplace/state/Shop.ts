/** What a new shop does before the marketplace looks at it. */
export type Step = 'mainData' | 'finance' | 'products' | 'scheduleWeek' | 'deliveryZones';

export type Branch = {
  id: number;
  cityId: number;
  fullAddress: string;
  is_banned: boolean;
  is_archive: boolean;
  is_moderated: boolean;
};

/** A circle around the shop; delivery comes within minutes, or on a later day from some hour on. */
export type DeliveryZone = {
  radius_to: number;
  delivery_cost: number;
  delivery_day: number;
  delivery_time: number;
  delivery_start_time: number;
};

export type Shop = {
  id: number;
  name: string;
  name_en: string;
  phone: string;
  email: string;
  photo: string;
  url: string;
  country: number;
  currency: string;
  city: string;
  addresses: { id: number; address: string; lat: number; lng: number }[];
  deliveryZones: DeliveryZone[];
  is_pickup_delivery: 0 | 1;
  ban: boolean;
  selfBan: boolean;
  canUnban: 0 | 1;
  /** Its orders go with the marketplace's own couriers only. */
  isOnlyQvDelivery: boolean;
  /** Orders that the shop may still take today. */
  limits: number;
  /** 0: registration steps to do, 1: the marketplace is looking at the shop, 2: open for orders. */
  moderationStatus: 0 | 1 | 2;
  moderation_requested: boolean;
  /** When the marketplace began to look. */
  moderatedFrom: number;
  shouldShowModerCongrModal: boolean;
  doneSteps: Step[];
  reg_time: number;
  branches: Branch[];
  activeBranch: number;
  support_chat_id: number;
  bot_chat_id: number;
};
