import { deliveryZone } from '@/store/shop/shopRequests';
import { encodeForm } from '@/core/request/encodeForm';

/** A circle around the shop, what delivery costs in it and how soon it comes. */
export interface DeliveryZone {
  shop_id: number;
  /** Kilometres. */
  radius_to: string;
  delivery_cost: string;
  /** Days from the order; 0 when it comes within `delivery_time`. */
  delivery_day: number;
  /** Minutes. */
  delivery_time?: number;
  /** Minutes after midnight, from which it comes on a later day. */
  delivery_start_time?: number;
}

export const updateShopDeliveryZoneUpdates = (zone: DeliveryZone) =>
  deliveryZone({ endpoint: 'shop/updateDeliveryZone/', data: encodeForm({ ...zone }) });
