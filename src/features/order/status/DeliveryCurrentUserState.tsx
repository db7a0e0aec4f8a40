import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** The user delivers the order. */
export const DeliveryCurrentUserState: FC<OrderViewProps> = () => null;
