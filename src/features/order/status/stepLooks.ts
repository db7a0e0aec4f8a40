import { STATUS } from '@/store/ordersNew/orderConstants';
import { colors } from '@/ui/theme/theme';

/** The road of an order: each step's status and colour. */
export const STEP_LOOKS = {
  new: { status: STATUS.NEW, color: colors.newOrder },
  accepted: { status: STATUS.ACCEPTED, color: '#D87E43' },
  photo: { status: STATUS.PHOTO, color: '#E5A800' },
  delivery: { status: STATUS.DELIVERY_COURIER, color: colors.lightBlue },
  completed: { status: STATUS.COMPLETED, color: colors.green },
} as const;

export type Step = keyof typeof STEP_LOOKS;

export const STEPS = Object.keys(STEP_LOOKS) as Step[];

/** In rem. The block of a state points at the middle of its step. */
export const STEP_SIZE = 3.3;
