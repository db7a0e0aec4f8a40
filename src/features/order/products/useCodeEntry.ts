import { useRef, useState } from 'react';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { tellEnding } from '@/store/changes/changeActions';
import { reasonOf } from '@/store/changes/defineChange';
import { useSending } from '@/store/changes/useSending';
import { useAppSelector } from '@/store/hooks';
import { changedMarkingCode, newMarkingCode } from '@/store/ordersNew/markingCodeChanges';
import type { OrderProduct, OrderUID } from '@/store/ordersNew/orderTypes';
import { getOrder, isGone } from '@/store/ordersNew/selectors';

import { useIsOpen } from '@/ui/screens/useIsOpen';
import { useChange } from '@/ui/time/useChange';
import { findUnit, type ScanTask } from './findUnit';

const NO_PRODUCTS: OrderProduct[] = [];

const storedCode = ({ product }: { product: OrderProduct }, position = 0) =>
  product.code_nomenclature?.[position];

/** The code of one unit after the other, read or typed, until none is missing. Then the screen goes back. */
export function useCodeEntry(orderUID: OrderUID, task: ScanTask) {
  const { goBack } = useAppNavigation();
  const isOpen = useIsOpen();
  const adding = useSending(newMarkingCode, { isOpen });
  const changing = useSending(changedMarkingCode, { isOpen });
  const order = useAppSelector((state) => getOrder(state, orderUID));
  // A code that was sent is used up, so an order that has been cancelled meanwhile gets none.
  const products = order && !isGone(order) ? order.mainProducts : NO_PRODUCTS;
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
    const sent = { orderUID, line, code: code.trim() };
    const ending = isChange
      ? await changing.send({ ...sent, codeID: stored?.id ?? 0 })
      : await adding.send(sent);
    if (!ending) return;
    if (isChange && ending.status !== 'notDone') {
      tellEnding(ending);
      goBack();
    } else if (ending.status === 'done') {
      lastStored.current = code;
      enter('');
    } else {
      // The code stays, and can be sent again.
      setError(reasonOf(ending) || t('common.was_error_chat_support'));
    }
  };

  const isSending = adding.isBusy || changing.isBusy;
  return { products, active, code, error, isSending, enter, read, submit };
}
