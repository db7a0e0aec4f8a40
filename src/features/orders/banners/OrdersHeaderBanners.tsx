/** The banners in the header of the shop's list. Each decides by itself whether it shows. */
export function OrdersHeaderBanners() {
  return null;
}
