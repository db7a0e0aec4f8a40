import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** The order is assembled: choose how it leaves. */
export const PhotoState: FC<OrderViewProps> = () => null;
