import { useState, type ReactNode } from 'react';

import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import { tellEnding } from '@/store/changes/changeActions';
import { useSending } from '@/store/changes/useSending';
import { missedDeletion } from '@/store/ordersNew/orderChanges';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';

interface Props {
  uid: OrderUID;
  /** Draws the button. */
  children: (ask: () => void) => ReactNode;
}

/** Takes an order that the shop has lost off its lists. The row stays until the list comes anew, and says so. */
export function MissedRemoval({ uid, children }: Props) {
  const [isRemoved, setRemoved] = useState(false);
  const { send } = useSending(missedDeletion, {
    about: uid.id,
    onEnd(ending) {
      tellEnding(ending);
      setRemoved(ending.status === 'done');
    },
  });
  const ask = () =>
    dialogs.alert(t('order.confirm_missed'), undefined, [
      { text: t('common.yes'), onPress: () => void send({ orderUID: uid }) },
      { text: t('common.no') },
    ]);

  if (!isRemoved) return children(ask);
  return (
    <Text kind="d3" bold color={colors.quietText}>
      {t('order.was_deleted')}
    </Text>
  );
}
