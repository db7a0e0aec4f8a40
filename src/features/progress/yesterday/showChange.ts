import type { PrevDayStats } from '@/store/progress/types';

import { showFigure } from '../showFigure';

/** The change against the day before with its sign; no change at all counts as a plus. */
export const showChange = ({ isPositive, value }: PrevDayStats['main']['diff']) =>
  `${isPositive || Number(value) === 0 ? '+' : '-'}${showFigure(value)}`;
