import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** The photo that the customer has seen. */
export const PhotoBeforeDelivery: FC<OrderViewProps> = () => null;
