import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** Who works on the order. */
export const OrderStaffSection: FC<OrderViewProps> = () => null;
