import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** Changes the address, the time and the comments. */
export const EditDeliveryPullUp: FC<Pick<OrderViewProps, 'orderUID' | 'order'>> = () => null;
