/** Days on a page of the payout history. */
export const transactionsFetchLimit = 14;
