import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** Everything about the order that isn't its status. */
export const OrderDetailsSection: FC<OrderViewProps> = () => null;
