import { useRef, useState } from 'react';

import { t } from '@/core/texts/i18n';
import { didSucceed, getFirstError } from '@/core/request/envelope';
import { tellRefusal } from '@/core/request/tellRefusal';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { addProductQR, editProductQR } from '@/store/ordersNew/orderActions';
import type { OrderProduct, OrderUID } from '@/store/ordersNew/orderTypes';
import { getOrderMainProducts } from '@/store/ordersNew/selectors';

import { useChange } from '@/ui/time/useChange';
import { useOrderRequest } from '../useOrderRequest';
import { findUnit, type ScanTask } from './findUnit';

const NO_PRODUCTS: OrderProduct[] = [];

const storedCode = ({ product }: { product: OrderProduct }, position = 0) =>
  product.code_nomenclature?.[position];

/** The code of one unit after the other, read or typed, until none is missing. Then the screen goes back. */
export function useCodeEntry(orderUID: OrderUID, task: ScanTask) {
  const { goBack } = useAppNavigation();
  const send = useOrderRequest({ isQuiet: true });
  const products = useAppSelector((state) => getOrderMainProducts(state, orderUID)) ?? NO_PRODUCTS;
  const active = findUnit(products, task);
  const isChange = task.mode === 'change';
  const stored = isChange && active ? storedCode(active, task.activeCnt) : undefined;
  const [code, setCode] = useState(stored?.code ?? '');
  const [error, setError] = useState('');
  const lastStored = useRef('');

  useChange(!!active, (had) => {
    if (had) goBack();
  });

  const enter = (text: string) => {
    setCode(text);
    setError('');
  };

  /** The camera may still see the code of the last unit. */
  const read = (text: string) => {
    if (text !== code && text !== lastStored.current) enter(text);
  };

  const submit = async () => {
    const line = active?.product.order_item_id;
    if (!code.trim() || line === undefined) return;
    const answer = await send(
      isChange ? editProductQR(orderUID, line, stored?.id ?? 0, code) : addProductQR(orderUID, line, code),
    );
    if (isChange && answer) {
      tellRefusal(answer);
      goBack();
    } else if (didSucceed(answer)) {
      lastStored.current = code;
      enter('');
    } else {
      // The code stays, and can be sent again.
      setError(getFirstError({ payload: answer?.value })?.msg || t('common.was_error_chat_support'));
    }
  };

  return { products, active, code, error, enter, read, submit };
}
