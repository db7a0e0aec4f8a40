interface Priced {
  price: number;
  /** As typed, or as the server counts. */
  quantity?: number | string;
}

/** What items come to, to the nearest hundredth. Nothing when all of them are free. */
export function sumItems(items: readonly Priced[]): number {
  const total = items.reduce((sum, { price, quantity = 0 }) => sum + price * Number(quantity), 0);
  // Twelve digits leave out what binary fractions add to the amount.
  return Math.round(Number((total * 100).toPrecision(12))) / 100;
}
