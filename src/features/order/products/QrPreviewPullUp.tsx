import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { OrderProduct, OrderUID } from '@/store/ordersNew/orderTypes';
import { usePullUp } from '@/ui/windows/PullUp';

import { QrPreviewSheet } from './QrPreviewSheet';

interface Props {
  orderUID: OrderUID;
  items: OrderProduct[];
  /** The line whose codes are shown. */
  productQRPreviewID: OrderProduct['id'] | null;
  isOrderInWork: boolean;
}

/** The marking codes of a product. */
export function QrPreviewPullUp({ orderUID, items, productQRPreviewID, isOrderInWork }: Props) {
  const { navigate } = useAppNavigation();
  const { hideAll } = usePullUp();
  const item = items.find(({ id }) => id === productQRPreviewID);
  if (!item) return null;
  const edit = async (position: number) => {
    await hideAll();
    navigate('QRScanner', {
      mode: 'change',
      order_item_id: item.order_item_id,
      orderUID,
      activeCnt: position,
    });
  };
  return (
    <QrPreviewSheet
      item={item}
      canEdit={isOrderInWork}
      onEdit={(position) => void edit(position)}
      onSubmit={() => void hideAll()}
    />
  );
}
