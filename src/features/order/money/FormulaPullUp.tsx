import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** What the price is made of. */
export const FormulaPullUp: FC<Pick<OrderViewProps, 'orderUID'>> = () => null;
