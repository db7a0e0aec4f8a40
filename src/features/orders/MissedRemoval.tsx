import { useState, type ReactNode } from 'react';

import { t } from '@/core/texts/i18n';
import { didSucceed } from '@/core/request/envelope';
import { dialogs } from '@/platform/dialogs';
import { removeMissed } from '@/store/ordersNew/orderActions';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { useRequest } from '@/store/useRequest';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';

interface Props {
  uid: OrderUID;
  /** Draws the button. */
  children: (ask: () => void) => ReactNode;
}

/** Takes an order that the shop has lost off its lists. The row stays until the list comes anew, and says so. */
export function MissedRemoval({ uid, children }: Props) {
  const send = useRequest();
  const [isRemoved, setRemoved] = useState(false);

  const remove = async () => setRemoved(didSucceed(await send(removeMissed(uid))));
  const ask = () =>
    dialogs.alert(t('order.confirm_missed'), undefined, [
      { text: t('common.yes'), onPress: () => void remove() },
      { text: t('common.no') },
    ]);

  if (!isRemoved) return children(ask);
  return (
    <Text kind="d3" bold color={colors.quietText}>
      {t('order.was_deleted')}
    </Text>
  );
}
