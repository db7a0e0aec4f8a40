/** Who wrote a review: the customer who placed the order, or the person who received it. */
export const TYPES = { SENDER: 'sender', RECIPIENT: 'recipient' } as const;

export type ReviewType = (typeof TYPES)[keyof typeof TYPES];
