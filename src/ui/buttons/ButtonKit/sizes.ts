import { rem } from '@/ui/theme/theme';

/** How high buttons are. */
export const SIZE = {
  XXXS: rem(1.8),
  XXS: rem(1.9),
  XS: rem(2),
  S: rem(2.6667),
  MD: rem(3),
  LG: rem(3.3333),
} as const;

/** What a sized button gives its content, so that the text goes with the height. */
export interface ContentSizes {
  mainFont: number;
  subtitleFont: number;
  subtitleMargin: number;
}

export const contentSizesOf = (size: number): ContentSizes => ({
  mainFont: size / 3.0769,
  subtitleFont: size / 4.4444,
  subtitleMargin: size / 40,
});
