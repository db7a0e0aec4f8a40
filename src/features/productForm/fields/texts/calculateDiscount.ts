const readPrice = (text: string) => Number(text.replace(',', '.'));

/** How much cheaper the product is, with two decimals; nothing while price or discount aren't right. */
export function calculateDiscount(price: string, discount: string): string | undefined {
  const [cost, percent] = [readPrice(price), Number(discount)];
  const isRight = price.trim() !== '' && !Number.isNaN(cost) && percent > 0 && percent < 100;
  return isRight ? ((cost / 100) * percent).toFixed(2) : undefined;
}
