import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** The marking codes of a product. */
export const QrPreviewPullUp: FC<Pick<OrderViewProps, 'orderUID' | 'order'>> = () => null;
