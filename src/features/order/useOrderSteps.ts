import { useMemo } from 'react';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/store/hooks';
import { FAKE_ORDER_TYPE } from '@/store/ordersNew/orderConstants';
import { orderLocationListenerOff, orderLocationListenerOn } from '@/store/ordersNew/orderLocationActions';
import type { OrderRecord, OrderUID } from '@/store/ordersNew/orderTypes';
import { getOrder } from '@/store/ordersNew/selectors';
import * as trainingActions from '@/store/training/trainingActions';
import type { AppThunk } from '@/store/types';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import type { SheetId } from '@/ui/windows/PullUp/sheetIds';

import { accept } from './orderSteps';
import { useOrderStep } from './useOrderStep';

/** What the parts of the order's screen do about the order. */
export interface OrderSteps {
  /** Sends a step, and resolves like `useOrderStep`. */
  take: ReturnType<typeof useOrderStep>;
  acceptDefault: () => Promise<void>;
  goToRefuseForm: () => void;
  goToDispute: () => void;
  orderLocationListenerOn: () => void;
  orderLocationListenerOff: () => void;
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
  const take = useOrderStep(orderUID);

  return useMemo(() => {
    const read = () => dispatch(readOrder(orderUID));
    return {
      take,
      async acceptDefault() {
        dispatch(trainingActions.update('showFirstApproveOrderHelper'));
        if (!(await take(accept({ uid: orderUID })))) return;
        const { qvDelivery, isUltraViolence } = read() ?? {};
        if (qvDelivery?.isAvailable && !qvDelivery.isRejected && !isUltraViolence) {
          show(PullUp.UID.ACCEPT_WITH_QV_DELIVERY);
        }
      },
      goToRefuseForm() {
        if (orderUID.type === FAKE_ORDER_TYPE) return;
        dispatch(trainingActions.update('showFirstApproveOrderHelper'));
        show(PullUp.UID.REFUSE_FORM);
      },
      goToDispute: () => navigate('Chat', { id: read()?.disputeChatID, skipListFetch: true }),
      orderLocationListenerOn: () => void dispatch(orderLocationListenerOn(orderUID.id)),
      orderLocationListenerOff: () => void dispatch(orderLocationListenerOff(orderUID.id)),
      changeCourier: () => setChangingCourier(true),
      resetChangeCourier: () => setChangingCourier(false),
      async goToOrdersList(sheet) {
        await hide(sheet);
        navigate('OrdersList');
      },
    };
  }, [dispatch, hide, navigate, orderUID, setChangingCourier, show, take]);
}
