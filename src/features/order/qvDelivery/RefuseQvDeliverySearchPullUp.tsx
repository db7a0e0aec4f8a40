import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** Stops the search for the marketplace's courier. */
export const RefuseQvDeliverySearchPullUp: FC<Pick<OrderViewProps, 'orderUID' | 'order'>> = () => null;
