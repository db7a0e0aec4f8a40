/** Who wrote a review of an order. */
export const TYPES = {
  SENDER: 'sender',
  RECIPIENT: 'recipient',
} as const;
