import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** Gives the customer a promo code. */
export const PromoPullUp: FC<Pick<OrderViewProps, 'orderUID'>> = () => null;
