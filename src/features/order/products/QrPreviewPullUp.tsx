import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { OrderProduct, OrderUID } from '@/store/ordersNew/orderTypes';
import { usePullUp } from '@/ui/windows/PullUp';

import { QrPreviewSheet } from './QrPreviewSheet';

interface Props {
  orderUID: OrderUID;
  items: OrderProduct[];
  /** The line whose codes are shown. A product may stand in several. */
  previewed: OrderProduct['order_item_id'];
  isOrderInWork: boolean;
}

/** The marking codes of a product. */
export function QrPreviewPullUp({ orderUID, items, previewed, isOrderInWork }: Props) {
  const { navigate } = useAppNavigation();
  const { hideAll } = usePullUp();
  const item = previewed && items.find(({ order_item_id }) => order_item_id === previewed);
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
