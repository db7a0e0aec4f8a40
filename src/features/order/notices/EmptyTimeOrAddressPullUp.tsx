import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** The time or the address is still missing. */
export const EmptyTimeOrAddressPullUp: FC<OrderViewProps> = () => null;
