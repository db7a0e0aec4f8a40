import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** The shop delivers after all. */
export const SelfDeliveryAcceptPullUp: FC<Pick<OrderViewProps, 'orderUID'>> = () => null;
