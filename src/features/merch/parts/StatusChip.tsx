import { ORDER_STATUS } from '@/store/merch/merchConstants';
import { ORDER_STATUS_TEXT } from '@/store/merch/merchTexts';

import { Chip, CHIP_LOOKS, type ChipLook } from './Chip';

const LOOKS: Record<number, ChipLook> = {
  [ORDER_STATUS.NEW]: CHIP_LOOKS.waiting,
  [ORDER_STATUS.COMPLETED]: CHIP_LOOKS.good,
  [ORDER_STATUS.CANCELED]: CHIP_LOOKS.bad,
  [ORDER_STATUS.RETURN]: CHIP_LOOKS.bad,
};

/** Where a merch order is now. */
export const StatusChip = ({ status }: { status: number }) => (
  <Chip look={LOOKS[status] ?? CHIP_LOOKS.moving}>{ORDER_STATUS_TEXT[status] ?? ''}</Chip>
);
