/** The error code of a withdrawal that a card can't take any more. */
export const CARD_LIMIT_REACHED = 1001;
