import { useAppSelector } from '@/store/hooks';
import { isUserCourier } from '@/store/role/selectors';
import { getUserCurrency } from '@/store/userNew/selectors';

import { OrderHelp } from '../../help/OrderHelp';
import { OrderInvoicesList } from '../money/OrderInvoicesList';
import { OrderPriceSection } from '../money/OrderPriceSection';
import type { OrderViewProps } from '../orderView';
import { OrderProducts } from '../products/OrderProducts';
import { OrderStaffSection } from '../staff/OrderStaffSection';
import { CustomerReceiverBlock } from './CustomerReceiverBlock';
import { DeliveryInfoBlock } from './DeliveryInfoBlock';
import { PhotoBeforeDelivery } from './PhotoBeforeDelivery';

/** Everything about the order that isn't its status. */
export function OrderDetailsSection(view: OrderViewProps) {
  const { orderUID, order } = view;
  const isCourier = useAppSelector(isUserCourier);
  return (
    <>
      <OrderStaffSection {...view} />
      <DeliveryInfoBlock {...view} />
      {!isCourier && <Invoices {...view} />}
      <OrderProducts {...view} />
      <CustomerReceiverBlock orderUID={orderUID} order={order} />
      {!!order.photoBeforeDelivery && !isCourier && <PhotoBeforeDelivery {...view} />}
      <OrderPriceSection {...view} />
      {!isCourier && <OrderHelp />}
    </>
  );
}

function Invoices({ order }: Pick<OrderViewProps, 'order'>) {
  const currency = useAppSelector(getUserCurrency);
  return <OrderInvoicesList invoices={order.invoices} sum={order.sum} currency={currency} />;
}
