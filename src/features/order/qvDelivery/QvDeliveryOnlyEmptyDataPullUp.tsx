import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** The marketplace is asking the recipient for address and time. */
export const QvDeliveryOnlyEmptyDataPullUp: FC<Pick<OrderViewProps, 'orderUID'>> = () => null;
