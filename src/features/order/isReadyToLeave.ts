import { STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';

/** Whether a courier may take the order right away: it is assembled, or nobody wants to see it first. */
export const isReadyToLeave = ({
  inAppStatus,
  requiredPrevPhoto,
}: Pick<OrderRecord, 'inAppStatus' | 'requiredPrevPhoto'>) =>
  inAppStatus === STATUS.PHOTO || !requiredPrevPhoto;
