import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** When the marketplace's courier comes to the shop. */
export const QvCourierTimePullUp: FC<Pick<OrderViewProps, 'orderUID' | 'order'>> = () => null;
