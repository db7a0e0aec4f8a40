import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** Asks the customer for a surcharge. */
export const InvoiceFormPullUp: FC<Pick<OrderViewProps, 'orderUID' | 'order'>> = () => null;
