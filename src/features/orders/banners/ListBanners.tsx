/** What stands above the orders list and doesn't scroll with it, for shops and couriers alike. */
export function ListBanners() {
  return null;
}
