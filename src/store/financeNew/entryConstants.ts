/** What an entry of the history is: money paid to the shop, or frozen money set free. */
export const ENTRY_TYPE = { PAYOUT: 0, RELEASE: 1 } as const;

/** How far an entry is; with any other number it was cancelled. */
export const ENTRY_STATUS = { WAITING: 1, DONE: 2 } as const;
