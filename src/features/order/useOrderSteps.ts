import { useMemo } from 'react';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { Ending } from '@/store/changes/defineChange';
import { useAppDispatch } from '@/store/hooks';
import {
  accept,
  cdekOrderReady,
  finish,
  noticeNear,
  skip,
  startDelivery,
} from '@/store/ordersNew/orderActions';
import { CDEK_STATUS, FAKE_ORDER_TYPE, SERVER_STATUS } from '@/store/ordersNew/orderConstants';
import { orderLocationListenerOff, orderLocationListenerOn } from '@/store/ordersNew/orderLocationActions';
import type { OrderRecord, OrderUID } from '@/store/ordersNew/orderTypes';
import { refuseDeliveryByQV } from '@/store/ordersNew/qvDeliveryActions';
import { getOrder } from '@/store/ordersNew/selectors';
import * as trainingActions from '@/store/training/trainingActions';
import type { AppThunk } from '@/store/types';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import type { SheetId } from '@/ui/windows/PullUp/sheetIds';

import { useOrderStep } from './useOrderStep';

type Answer = Promise<Ending | undefined>;

/** What moves the order on. Requests resolve like those of `useOrderStep`. */
export interface OrderSteps {
  acceptDefault: () => Promise<void>;
  goToRefuseForm: () => void;
  goToDispute: () => void;
  /** The order is assembled, without a photo. */
  skip: () => Answer;
  /** Receipt type 0: handed to the recipient, 1: to someone else, whom the details describe. */
  finish: (receiptType: 0 | 1, details?: string) => Answer;
  startDelivery: (transportCode: number) => Answer;
  noticeNear: () => Answer;
  orderLocationListenerOn: () => void;
  orderLocationListenerOff: () => void;
  /** The shop stops waiting for the marketplace's courier. */
  refuseDeliveryByQV: (comment?: string) => Answer;
  /** Shows an order in delivery as ready for it again, so that another courier can be chosen. */
  changeCourier: () => void;
  resetChangeCourier: () => void;
  /** Closes the sheet first. */
  goToOrdersList: (sheet: SheetId) => Promise<void>;
}

const readOrder =
  (orderUID: OrderUID): AppThunk<OrderRecord | undefined> =>
  (_dispatch, getState) =>
    getOrder(getState(), orderUID);

export function useOrderSteps(orderUID: OrderUID, setChangingCourier: (isOn: boolean) => void): OrderSteps {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { show, hide } = usePullUp();
  const send = useOrderStep(orderUID);

  return useMemo(() => {
    const order = () => dispatch(readOrder(orderUID));
    return {
      async acceptDefault() {
        dispatch(trainingActions.update('showFirstApproveOrderHelper'));
        if (!(await send(accept(orderUID), { status: SERVER_STATUS.ACCEPTED }))) return;
        const { qvDelivery, isUltraViolence } = order() ?? {};
        if (qvDelivery?.isAvailable && !qvDelivery.isRejected && !isUltraViolence) {
          show(PullUp.UID.ACCEPT_WITH_QV_DELIVERY);
        }
      },
      goToRefuseForm() {
        if (orderUID.type === FAKE_ORDER_TYPE) return;
        dispatch(trainingActions.update('showFirstApproveOrderHelper'));
        show(PullUp.UID.REFUSE_FORM);
      },
      goToDispute: () => navigate('Chat', { id: order()?.disputeChatID, skipListFetch: true }),
      skip: () =>
        order()?.isCDEKOrder
          ? send(cdekOrderReady(orderUID), { realStatus: CDEK_STATUS.PACKED })
          : send(skip(orderUID), { photoBeforeDeliveryWasSkipped: true }),
      finish: (receiptType, details) =>
        send(finish(orderUID, receiptType, details), { status: SERVER_STATUS.DONE }),
      startDelivery: (transportCode) => send(startDelivery(orderUID, transportCode), { courierLeft: true }),
      noticeNear: () => send(noticeNear(orderUID), { isNear: true }),
      orderLocationListenerOn: () => void dispatch(orderLocationListenerOn(orderUID.id)),
      orderLocationListenerOff: () => void dispatch(orderLocationListenerOff()),
      refuseDeliveryByQV: (comment) =>
        send(refuseDeliveryByQV(orderUID, comment), { isUsingQvDelivery: false }),
      changeCourier: () => setChangingCourier(true),
      resetChangeCourier: () => setChangingCourier(false),
      async goToOrdersList(sheet) {
        await hide(sheet);
        navigate('OrdersList');
      },
    };
  }, [dispatch, hide, navigate, orderUID, send, setChangingCourier, show]);
}
