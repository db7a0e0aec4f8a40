import type { FC } from 'react';

/** Tells the courier at the bottom of the screen whether the device's position is fresh. */
export const GpsIndicator: FC = () => null;
