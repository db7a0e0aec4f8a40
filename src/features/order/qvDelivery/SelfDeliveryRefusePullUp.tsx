import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** The marketplace looks for a courier again. */
export const SelfDeliveryRefusePullUp: FC<Pick<OrderViewProps, 'orderUID'>> = () => null;
