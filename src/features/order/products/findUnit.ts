import { lacksMarkingCodes } from '@/store/ordersNew/lacksMarkingCodes';
import type { OrderProduct } from '@/store/ordersNew/orderTypes';

/** `set` asks for all codes that the order misses, `setOne` for those of one line, `change` replaces a stored one. */
type ScanMode = 'set' | 'setOne' | 'change';

export interface ScanTask {
  mode?: ScanMode;
  order_item_id?: number;
  /** The place of the code to replace, from 0. */
  activeCnt?: number;
}

interface UnitToScan {
  product: OrderProduct;
  /** Counts from 1. */
  unit: number;
}

const isMarked = (product: OrderProduct) => !!product.is_code_nomenclature;

/** The unit whose marking code is wanted next; nothing when the work is done. */
export function findUnit(products: readonly OrderProduct[], task: ScanTask): UnitToScan | undefined {
  const { mode, order_item_id: line, activeCnt = 0 } = task;
  const named = products.find(({ order_item_id }) => order_item_id === line);
  if (mode === 'change') return named && { product: named, unit: activeCnt + 1 };

  const product = mode === 'set' ? products.find((each) => lacksMarkingCodes([each])) : named;
  const unit = (product?.code_nomenclature?.length ?? 0) + 1;
  return product && unit <= product.cnt ? { product, unit } : undefined;
}

/** Which of the order's marked products it is, and how many there are. */
export function countMarked(products: readonly OrderProduct[], product: OrderProduct) {
  const marked = products.filter(isMarked);
  const place = marked.findIndex(({ order_item_id }) => order_item_id === product.order_item_id) + 1;
  return { place, count: marked.length };
}
