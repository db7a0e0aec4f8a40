import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useAppDispatch } from '@/store/hooks';
import type { ShownProduct } from '@/store/products/types';

import { createStockConfirmation } from './createStockConfirmation';

/** Confirms the stock of the products that the user looks at: a few at a time, and the rest when the list is left. */
export function useStockConfirmation() {
  const dispatch = useAppDispatch();
  const [confirmation] = useState(createStockConfirmation);
  const send = useCallback(() => dispatch(confirmation.send()), [dispatch, confirmation]);
  useFocusEffect(useCallback(() => send, [send]));
  return {
    onShown: useCallback(
      (products: ShownProduct[]) => dispatch(confirmation.show(products)),
      [dispatch, confirmation],
    ),
    onMoved: useCallback(() => dispatch(confirmation.move()), [dispatch, confirmation]),
    send,
  };
}
