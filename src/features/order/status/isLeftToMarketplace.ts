import type { OrderRecord } from '@/store/ordersNew/orderTypes';

/**
 * Whether only the marketplace's courier may deliver. Once the shop has taken such a delivery over, it has to be able
 * to send the order out and to end it.
 */
export const isLeftToMarketplace = ({
  isUltraViolence,
  isDeliveryByShop,
}: Pick<OrderRecord, 'isUltraViolence' | 'isDeliveryByShop'>) =>
  Boolean(isUltraViolence) && !isDeliveryByShop;
