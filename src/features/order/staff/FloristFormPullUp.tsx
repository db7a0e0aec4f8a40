import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** Chooses the florist. */
export const FloristFormPullUp: FC<Pick<OrderViewProps, 'orderUID'>> = () => null;
