import type { FC } from 'react';

interface Props {
  /** The number as the header shows it, for the first line of the question. */
  orderNumberTitle: string;
}

/** Asks the support about the order. */
export const OrderHelpButton: FC<Props> = () => null;
