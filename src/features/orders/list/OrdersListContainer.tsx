import { useCallback, type ComponentType } from 'react';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { getOrderPaginationPagesCount, getOrders, isOrdersFetching } from '@/store/ordersNew/selectors';

import { ArrivalSheets } from './ArrivalSheets';
import type { OrderRowProps } from './OrderRowProps';
import { OrdersListView } from './OrdersListView';
import { useOrderPages } from './useOrderPages';
import { useReturnWork } from './useReturnWork';

interface Props {
  RowComponent: ComponentType<OrderRowProps>;
  HeaderComponent: ComponentType;
  rowHeight: number;
}

/** The orders list of the shop and of the couriers; each brings its own rows and header. */
export function OrdersListContainer(props: Props) {
  const { navigate } = useAppNavigation();
  const { page, failedPage, isOutdated, isRenewing, refresh, fetchMore } = useOrderPages();
  const isFetching = useAppSelector(isOrdersFetching);
  const pages = useAppSelector(getOrderPaginationPagesCount);
  useReturnWork();

  const openOrder = useCallback(
    ({ uid, isMarketplace }: OrderRecord) => navigate('Order', { orderUID: uid, isMarketplace }),
    [navigate],
  );

  return (
    <>
      <OrdersListView
        {...props}
        orders={useAppSelector(getOrders)}
        isFetching={isFetching && !isRenewing}
        failedPage={failedPage}
        isOutdated={isOutdated}
        isFirstPage={page <= 1}
        hasMore={page < pages}
        onRefresh={refresh}
        onMore={fetchMore}
        onPressOrder={openOrder}
      />
      <ArrivalSheets />
    </>
  );
}
