import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** Somebody else delivers the order. */
export const DeliveryOtherUserState: FC<OrderViewProps> = () => null;
