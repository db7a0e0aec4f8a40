import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** Rejects the order. */
export const RefuseFormPullUp: FC<OrderViewProps> = () => null;
