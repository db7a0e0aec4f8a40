import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** The order is being assembled: photograph it, or go on without a photo. */
export const AcceptedState: FC<OrderViewProps> = () => null;
