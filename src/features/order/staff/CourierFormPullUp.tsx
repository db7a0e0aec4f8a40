import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** Chooses the courier. */
export const CourierFormPullUp: FC<OrderViewProps> = () => null;
