import { useState, type ReactNode } from 'react';

import { t } from '@/core/i18n';
import { didSucceed } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import { dialogs } from '@/platform/dialogs';
import { useAppDispatch } from '@/store/hooks';
import { removeMissed } from '@/store/ordersNew/orderActions';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { tellRefusal } from '@/ui/tellRefusal';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

interface Props {
  uid: OrderUID;
  /** Draws the button. */
  children: (ask: () => void) => ReactNode;
}

/** Takes an order that the shop has lost off its lists. The row stays until the list comes anew, and says so. */
export function MissedRemoval({ uid, children }: Props) {
  const dispatch = useAppDispatch();
  const [isRemoved, setRemoved] = useState(false);

  const remove = () =>
    dispatch(insist(removeMissed(uid))).then(
      (outcome) => {
        tellRefusal(outcome);
        setRemoved(didSucceed(outcome));
      },
      () => undefined,
    );
  const ask = () =>
    dialogs.alert(t('order.confirm_missed'), undefined, [
      { text: t('common.yes'), onPress: remove },
      { text: t('common.no') },
    ]);

  if (!isRemoved) return children(ask);
  return (
    <Text kind="d3" bold color={colors.quietText}>
      {t('order.was_deleted')}
    </Text>
  );
}
