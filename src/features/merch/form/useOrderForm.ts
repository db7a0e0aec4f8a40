import { useMemo } from 'react';

import { isDeepEqual } from '@/core/store/isDeepEqual';
import type { Ending } from '@/store/changes/defineChange';
import { useAppSelector } from '@/store/hooks';
import { isTooMuch } from '@/store/merch/isTooMuch';
import { listWanted } from '@/store/merch/listWanted';
import { getNewOrder, orderForm } from '@/store/merch/orderForm';
import { getMerchItemsList } from '@/store/merch/selectors';
import type { MerchFormItem, OrderForm } from '@/store/merch/types';
import { useForm } from '@/store/unfinished/useForm';

interface Options {
  /** Of an order that is changed. */
  id?: number;
  isOpen?: () => boolean;
  onEnd?: (ending: Ending) => void;
}

/** A new order as it has been begun, or one that is changed, with the items that the catalogue knows. */
export function useOrderForm({ id, ...options }: Options = {}) {
  const { values, typed, ...rest } = useForm(orderForm, id, options);
  const begun = useAppSelector(getNewOrder, isDeepEqual);
  const catalogue = useAppSelector(getMerchItemsList);
  const form = useMemo(
    () => (id === undefined ? { ...begun, ...values } : values) as OrderForm,
    [id, begun, values],
  );
  const items = useMemo(
    () =>
      listWanted(form).flatMap(({ id: itemID, quantity }): MerchFormItem[] => {
        const item = catalogue.find((one) => one.id === itemID);
        // What was ordered already is there.
        const isNew = `item ${itemID}` in typed;
        return item ? [{ ...item, quantity, isTooMuch: isNew && isTooMuch(item, quantity) }] : [];
      }),
    [form, typed, catalogue],
  );
  return { form, items, typed, ...rest };
}
