import { STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderStatus } from '@/store/ordersNew/orderTypes';
import type { FontAwesomeName } from '@/ui/theme/iconNames';
import { colors } from '@/ui/theme/theme';

export interface StatusLook {
  icon: FontAwesomeName;
  color: string;
  /** The same colour as text: dark enough to read in the sun. */
  ink: string;
}

const brown = { color: colors.brown, ink: colors.brownText };
const orange = { color: colors.orangeMild, ink: '#9a6200' };
const blue = { color: colors.blue, ink: colors.blue };
const green = { color: colors.green, ink: colors.greenText };
const red = { color: colors.negative, ink: '#d62f3b' };

export const GONE_LOOK: StatusLook = { icon: 'close', ...red };

/** How each status shows wherever orders are listed. */
export const STATUS_LOOKS: Record<OrderStatus, StatusLook> = {
  [STATUS.NEW]: { icon: 'bell', color: colors.white, ink: colors.white },
  [STATUS.ACCEPTED]: { icon: 'thumbs-up', ...brown },
  [STATUS.PHOTO]: { icon: 'gift', ...orange },
  [STATUS.DELIVERY_COURIER]: { icon: 'truck', ...blue },
  [STATUS.DELIVERY_SELF]: { icon: 'gift', ...orange },
  [STATUS.COMPLETED]: { icon: 'check', ...green },
  [STATUS.READY]: { icon: 'shopping-bag', ...green },
  [STATUS.MISSED_TRANSFER]: GONE_LOOK,
  [STATUS.MISSED_REFUSE]: { icon: 'user-times', ...red },
  [STATUS.REFUSED]: GONE_LOOK,
};
