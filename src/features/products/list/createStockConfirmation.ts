import { confirmListAvailability } from '@/store/products/productActions';
import { getProductsAvailabilityConfirmationQuantity } from '@/store/products/selectors';
import type { ShownProduct } from '@/store/products/types';
import type { AppThunk } from '@/store/types';

/** What the user has seen of the products whose stock the shop has to confirm. */
export function createStockConfirmation() {
  /** Rows on the screen now. They count once the user has moved the list. */
  let shown: ShownProduct[] = [];
  let hasMoved = false;
  const seen = new Set<number>();
  const sent = new Set<number>();

  const send = (): AppThunk => (dispatch) => {
    if (seen.size === 0) return;
    const ids = [...seen];
    seen.clear();
    ids.forEach((id) => sent.add(id));
    dispatch(confirmListAvailability(ids.map(String))).catch(() => undefined);
  };
  const look = (): AppThunk => (dispatch, getState) => {
    if (!hasMoved) return;
    for (const { id, need_confirmation: isDue } of shown) {
      if (isDue && id && !sent.has(id)) seen.add(id);
    }
    if (seen.size >= getProductsAvailabilityConfirmationQuantity(getState())) dispatch(send());
  };
  return {
    show: (products: ShownProduct[]) => {
      shown = products;
      return look();
    },
    move: () => {
      hasMoved = true;
      return look();
    },
    send,
  };
}
