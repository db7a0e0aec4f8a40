import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** The shop offers its price. */
export const SetPricePullUp: FC<Pick<OrderViewProps, 'orderUID'>> = () => null;
