import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** Whoever delivers ticks every item, says how they go, and sets off. */
export const StartDeliveryPullUp: FC<Pick<OrderViewProps, 'orderUID' | 'steps'>> = () => null;
