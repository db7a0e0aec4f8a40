import { rem } from '@/ui/theme/theme';

/** Of a tile in the row of photos. */
export const thumbSide = rem(5);
