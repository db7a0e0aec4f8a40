import { rem, sizes, textScale } from '@/ui/theme/theme';

/** Of the line with what is changed most often: wet fingers hit it. */
export const CONTROL_HEIGHT = Math.max(sizes.touch, rem(2.2) * textScale);
