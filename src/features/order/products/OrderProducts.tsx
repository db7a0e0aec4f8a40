import { useState } from 'react';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import type { OrderProduct } from '@/store/ordersNew/orderTypes';
import { isOrderInWork } from '@/store/ordersNew/selectors';
import { isUserCourier } from '@/store/role/selectors';
import { getUserCurrency } from '@/store/userNew/selectors';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { spaces } from '@/ui/theme/theme';

import { DetailsCard } from '../details/DetailsCard';
import { Note } from '@/ui/sections/Note';
import type { OrderViewProps } from '../orderView';
import { GiftCardRow } from './GiftCardRow';
import { OrderProductRow } from './OrderProductRow';
import { QrPreviewPullUp } from './QrPreviewPullUp';

/** What has to be packed: the products, what comes with them, and the cards to be written. */
export function OrderProducts({ orderUID, order }: Pick<OrderViewProps, 'orderUID' | 'order'>) {
  const { show } = usePullUp();
  const currency = useAppSelector(getUserCurrency);
  const isCourier = useAppSelector(isUserCourier);
  const isInWork = useAppSelector((state) => isOrderInWork(state, orderUID));
  const [previewed, setPreviewed] = useState<OrderProduct['order_item_id']>();
  const { mainProducts, additionalProducts, postcards, isPickup } = order;

  const needsCodes = mainProducts.some((product) => product.is_code_nomenclature);
  const openPreview = (line: OrderProduct['order_item_id']) => {
    setPreviewed(line);
    show(PullUp.UID.ORDER_QR_PREVIEW);
  };
  const common = { currency, isUserCourier: isCourier };
  // A line may come twice, so its place belongs to its name.
  const keyOf = ({ id }: OrderProduct, index: number) => `${id}_${index}`;

  if (!mainProducts.length && !additionalProducts.length && !postcards.length) return null;
  return (
    <DetailsCard layout={{ gap: 0, paddingVertical: spaces.xs }}>
      {needsCodes && !isCourier && (
        <Note text={t('order.qr_warning_desc')} layout={{ marginTop: spaces.m, marginBottom: spaces.xs }} />
      )}
      {mainProducts.map((product, index) => (
        <OrderProductRow
          {...common}
          key={keyOf(product, index)}
          data={product}
          hideTopLine={index === 0}
          openProductQRPreview={openPreview}
          inAppStatus={order.inAppStatus}
          orderUID={orderUID}
        />
      ))}
      {additionalProducts.map((product, index) => (
        <OrderProductRow
          {...common}
          key={keyOf(product, index)}
          data={product}
          hideTopLine={index === 0 && !mainProducts.length}
          isPickup={isPickup}
        />
      ))}
      {postcards.map((card, index) => (
        <GiftCardRow key={keyOf(card, index)} data={card} />
      ))}
      {mainProducts.length > 0 && (
        <QrPreviewPullUp
          orderUID={orderUID}
          items={mainProducts}
          previewed={previewed}
          isOrderInWork={isInWork}
        />
      )}
    </DetailsCard>
  );
}
