import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** Calls a courier of the postal service. */
export const CdekCourierPullUp: FC<Pick<OrderViewProps, 'orderUID'>> = () => null;
