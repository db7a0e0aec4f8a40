import { rem, screen } from '../theme/theme';

/** A quick answer comes without a flicker. */
export const PATIENCE = 250;
/** The part of a row, in hundredths, with which it counts as shown. */
export const SHOWN = 70;
/** So many rows come first while it isn't known how high they are. */
export const FEW = 5;
/** Rows of a question that the user has left. */
export const FADED = 0.35;

/** Of every row, or told for each: a list knows where each one lies without drawing it. */
export type RowHeight<Item> = number | ((item: Item) => number);

/** How far below the first row each one begins, and at the end where one more would. */
export function placeRows<Item>(data: readonly Item[], rowHeight: RowHeight<Item>, gap: number): number[] {
  const tops = [0];
  data.forEach((item, index) => {
    const height = typeof rowHeight === 'number' ? rowHeight : rowHeight(item);
    tops.push(tops[index] + height + gap);
  });
  return tops;
}

/** Where the sign of a refresh turns before the header has a height, and the lowest place where it is seen. */
const FIRST_SIGN = rem(16);
const LOWEST_SIGN = screen.height * 0.6;

/** The sign of a refresh turns over the first row, not over what can be pressed in the header. */
export const placeSign = (headerHeight: number) =>
  headerHeight ? Math.min(headerHeight, LOWEST_SIGN) : FIRST_SIGN;
