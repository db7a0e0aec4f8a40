import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { dialogs } from '@/platform/dialogs';
import { getChatItem_APIS } from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { isOrderAddressOrTimeEmpty } from '@/store/ordersNew/deliverySelectors';
import { FAKE_ORDER_TYPE } from '@/store/ordersNew/orderConstants';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { usePhotoAccess } from '@/ui/photos/usePhotoAccess';

import { assemble } from '../orderSteps';
import type { OrderViewProps } from '../orderView';
import { PhotoToSend } from '../photo/PhotoToSend';
import { usePhotoUpload } from '../photo/usePhotoUpload';
import { needsPhoto } from '../photoRules';
import { useOrderBusy } from '../useOrderBusy';
import { findObstacle } from './findObstacle';
import { PickupCode } from './PickupCode';
import { SelfDeliveryProposal } from './SelfDeliveryProposal';
import { StatusBlock, StatusText } from './StatusBlock';
import { statusButtons } from './statusButtons';

function describeWork(order: OrderRecord) {
  if (order.isCDEKOrder) return 'order.cdek.status_accepted_desc';
  return needsPhoto(order) ? 'card.accepted_desc' : 'card.accepted_desc_without_prevphoto';
}

/** The order is being assembled: photograph it, or go on without a photo. */
export function AcceptedState(view: OrderViewProps) {
  const { order, offers } = view;
  return (
    <StatusBlock step="accepted" title={t('card.accepted')}>
      {offers.includes('decideDelivery') ? (
        <SelfDeliveryProposal />
      ) : (
        <>
          <StatusText>{t(describeWork(order))}</StatusText>
          {order.isPickup && <PickupCode code={order.pickupCode} />}
          {offers.includes('assemble') || offers.includes('photograph') ? <Assembling {...view} /> : null}
        </>
      )}
    </StatusBlock>
  );
}

function Assembling({ orderUID, order, offers, steps }: OrderViewProps) {
  const clearTheWay = useObstacles({ orderUID, order });
  const upload = usePhotoUpload(orderUID);
  const photoAccess = usePhotoAccess(upload.take, `order ${orderUID.type} ${orderUID.id}`);
  const busy = useOrderBusy(orderUID);

  const isPhotoNeeded = offers.includes('photograph');
  const skip = () => {
    if (orderUID.type !== FAKE_ORDER_TYPE && clearTheWay()) void steps.take(assemble(order));
  };

  if (upload.photo) return <PhotoToSend orderUID={orderUID} upload={upload} />;
  const SkipButton = isPhotoNeeded ? statusButtons.Cancel : statusButtons.Submit;
  return (
    <>
      {isPhotoNeeded && (
        <statusButtons.Submit
          {...busy}
          centered
          width="100%"
          title={t('card.upload_photo_btn')}
          onPress={() => clearTheWay() && photoAccess.askInDialog(t('photo.make_photo'))}
          testID="btn_order_photo_start"
        />
      )}
      {offers.includes('assemble') && (
        <SkipButton
          {...busy}
          centered
          width="100%"
          title={t(order.isCDEKOrder ? 'order.cdek.status_accepted_btn' : 'card.ready_before_del_full')}
          onPress={skip}
          testID="btn_order_photo_skip"
        />
      )}
      {photoAccess.deniedSheet}
    </>
  );
}

/** Whether the order can count as assembled. What is in the way is shown, with the means to remove it. */
function useObstacles({ orderUID, order }: Pick<OrderViewProps, 'orderUID' | 'order'>) {
  const { navigate } = useAppNavigation();
  const { show } = usePullUp();
  const isEmpty = useAppSelector((state) => isOrderAddressOrTimeEmpty(state, orderUID));
  const hasChat = useAppSelector((state) => !!order.chatID && !!getChatItem_APIS(state, order.chatID));

  const askForData = () => {
    const fillIn = (text: TextKey) => ({
      text: t(text),
      onPress: () => show(PullUp.UID.EDIT_FORM),
    });
    const canEnter = order.isShopCanEditAddressOrTime;
    dialogs.alert(
      t('order.qv_delivery_only.warning_ask_empty_title'),
      t('order.qv_delivery_only.warning_ask_empty_desc'),
      [
        { text: t('common.cancel'), style: 'cancel' },
        ...(canEnter && hasChat ? [fillIn('order.qv_delivery_only.btn_ask_to_receiver')] : []),
        ...(canEnter ? [fillIn('order.qv_delivery_only.btn_set_empty_data')] : []),
      ],
    );
  };
  const remove = {
    data: askForData,
    day: () => show(PullUp.UID.BLOCKER_ACCEPTED),
    codes: () => navigate('QRScanner', { mode: 'set', orderUID }),
  };

  return () => {
    const obstacle = findObstacle(order, isEmpty);
    if (obstacle) remove[obstacle]();
    return !obstacle;
  };
}
