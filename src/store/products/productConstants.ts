import type { ProductSorting } from '@/store/products/types';

/** The most photos that a product may have. */
export const MAX_PHOTOS_COUNT = 6;

/** The most digits that a stock is typed with. */
export const MAX_STOCK_DIGITS = 6;

/** Of a product. One that was refused says why in `not_approved_reason`. */
export const MODERATION_STATUS = {
  IN_PROCESS: 0,
  APPROVED: 1,
  REFUSED: 2,
  /** Hidden, since the shop is banned or closed. */
  SHOP_BAN: 3,
} as const;

export const VIDEO_MODERATION_STATUS = { IN_PROGRESS: 0, SUCCESS: 10, REJECT: 20 } as const;

export const PRODUCT_TYPE = {
  DEFAULT: 1,
  /** Made already, and ready for sale. */
  FAST: 2,
  /** Only offered beside other products. */
  ADDITIONAL: 3,
} as const;

/** Colours by the ids of the server's list. */
export const SINGLE_RED = 1;
export const SINGLE_PINK = 2;
export const SINGLE_YELLOW = 4;
/** Its swatch needs an edge to be seen. */
export const SINGLE_WHITE = 10;
/** Drawn in several colours. */
export const SINGLE_MIX = 11;
export const SINGLE_COLORS = [SINGLE_RED, SINGLE_PINK, SINGLE_YELLOW, SINGLE_WHITE, SINGLE_MIX] as const;

/** How a shop sells. The server writes texts. */
export const SHOP_STRATEGY = { NOT_SELECTED: '0', WHOLESALE: '1', LOCAL: '2', WORKSHOP: '3' } as const;

/** What the list can be narrowed to; "all" is no limit. */
export const filters = ['all', 'inStock', 'notStock', 'starred', 'rented', 'extras', 'temporary'] as const;

/** The newest first. */
export const sorting: ProductSorting = { biggestFirst: true, type: 'id' };
