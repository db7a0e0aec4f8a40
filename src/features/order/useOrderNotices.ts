import { useEffect, useEffectEvent } from 'react';

import { t } from '@/core/texts/i18n';
import { openStorePage } from '@/core/start/openStorePage';
import { dialogs } from '@/platform/dialogs';
import { CHATS_APIS_fetchChat } from '@/store/chats/chatActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import * as lateActions from '@/store/late/lateActions';
import { isLateHidden } from '@/store/late/selectors';
import type { OrderRecord, OrderUID } from '@/store/ordersNew/orderTypes';
import { isOrderCdekTokenValid } from '@/store/ordersNew/selectors';
import { shouldShowAppRateModal } from '@/store/rateModal/selectors';
import { isUserCourier } from '@/store/role/selectors';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { useTimer } from '@/ui/time/useTimer';

import { useChange } from '@/ui/time/useChange';

import { isShopLate } from './notices/isShopLate';

/** A sheet that rises while the screen still slides in makes both stutter. */
const SCREEN_OPENING = 500;

/** What the screen tells once. */
export function useOrderNotices(orderUID: OrderUID, order?: OrderRecord) {
  useLateNotice(orderUID, order);
  useOrderChat(order?.chatID);

  useChange(useAppSelector(shouldShowAppRateModal), (was) => {
    if (was) return;
    dialogs.alert(
      t('updater.rate_title'),
      t('updater.rate_desc'),
      [
        { text: t('updater.rate_ok'), onPress: () => void openStorePage() },
        { text: t('updater.rate_no'), style: 'cancel' },
      ],
      { isLasting: true },
    );
  });
  useChange(useAppSelector(isOrderCdekTokenValid), (wasValid) => {
    if (!wasValid || !order?.isCDEKOrder) return;
    dialogs.alert(t('order.cdek.modal_token_title'), t('order.cdek.modal_token_desc'), [
      { text: t('common.ok') },
    ]);
  });
}

/** Judged by the order as it was known before it is fetched anew, and told once for each order. */
function useLateNotice(orderUID: OrderUID, order?: OrderRecord) {
  const dispatch = useAppDispatch();
  const { show } = usePullUp();
  const timer = useTimer('lateNotice');
  const isSilent = useAppSelector((state) => isUserCourier(state) || isLateHidden(state, orderUID));

  const start = useEffectEvent(() => {
    if (!order || isSilent || !isShopLate(order)) return;
    timer.startTimeout(SCREEN_OPENING, () => {
      dispatch(lateActions.hide(orderUID));
      show(PullUp.UID.ORDER_LATE);
    });
  });
  useEffect(() => start(), []);
}

function useOrderChat(chatID: OrderRecord['chatID']) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (chatID) dispatch(CHATS_APIS_fetchChat(chatID, { checkExist: true })).catch(() => undefined);
  }, [chatID, dispatch]);
}
