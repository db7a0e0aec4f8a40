import { useMemo } from 'react';

import { useRouteParams } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { FAKE_ORDER_TYPE } from '@/store/ordersNew/orderConstants';
import type { LooseOrderUID, OrderUID } from '@/store/ordersNew/orderTypes';
import { getOrder } from '@/store/ordersNew/selectors';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';

import { HeaderTitleWithCopy } from '@/ui/screens/HeaderTitleWithCopy';
import { OrderHelpButton } from './header/OrderHelpButton';
import { OrderScreenBody } from './OrderScreenBody';

/**
 * One order, from "new" to "delivered".
 *
 *     OrderScreen        the route: which order, and the header
 *     OrderScreenBody    loading, failed, gone, or the column of sections
 *     OrderSheets        the table of all sheets over the order, by their ids
 *     orderView          what every part and sheet is given
 *     useOrderSteps      what moves the order on: accept, skip, finish …
 *     useOrderRequest    sends a request that something follows on
 *     status/            what the order needs next: one view for each state, chosen in OrderStatusSection
 *     details/           everything else about the order, put together in OrderDetailsSection
 *
 * The other folders hold the parts and sheets of one subject each. A sheet that only one part opens is mounted by it.
 */
export function OrderScreen() {
  const { orderUID: given, isMarketplace } = useRouteParams<'Order'>();
  const orderUID = useOrderUID(given);
  // Notices and chats don't say where the order comes from.
  const hasMark = useAppSelector((state) => getOrder(state, orderUID)?.isMarketplace) ?? isMarketplace;
  const title = orderUID.type === FAKE_ORDER_TYPE ? 'Test' : `№${orderUID.id}${hasMark ? '-M' : ''}`;

  useScreenHeader({
    title: useMemo(() => <HeaderTitleWithCopy title={title} />, [title]),
    right: useMemo(() => <OrderHelpButton orderNumberTitle={title} />, [title]),
  });

  return orderUID.id ? <OrderScreenBody key={orderUID.id} orderUID={orderUID} /> : null;
}

/** Notices and chats know an order by a text, or without its type. */
function useOrderUID(given?: LooseOrderUID): OrderUID {
  const id = parseInt(String(given?.id), 10) || 0;
  const type = useAppSelector((state) => getOrder(state, { id })?.type) ?? given?.type ?? '';
  return useMemo(() => ({ id, type }), [id, type]);
}
