import type { OrderProduct } from '@/store/ordersNew/orderTypes';

type Marked = Pick<OrderProduct, 'is_code_nomenclature' | 'code_nomenclature' | 'cnt'>;

/** Whether a unit still waits for its marking code. Codes beyond the count need nothing. */
export const lacksMarkingCodes = (products: readonly Marked[]) =>
  products.some(
    ({ is_code_nomenclature: isMarked, code_nomenclature: codes, cnt }) =>
      !!isMarked && (codes?.length ?? 0) < cnt,
  );
