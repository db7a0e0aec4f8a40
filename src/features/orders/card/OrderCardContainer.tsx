import { memo } from 'react';
import { shallowEqual } from 'react-redux';

import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import { useAppSelector } from '@/store/hooks';
import { Touchable } from '@/ui/buttons/Touchable';

import type { OrderRowProps } from '../list/OrderRowProps';
import { describeCard } from './describeCard';
import { CARD_HEIGHT, OrderCard } from './OrderCard';

/** A button may hold no other one; a group that is pressed may. */
const HOLDING_BUTTONS = ['lost', 'review'];

/** The row of the shop's list. */
export const OrderCardContainer = memo(function OrderCardContainer({
  order,
  testID,
  onPress,
}: OrderRowProps) {
  const text = useAppSelector((state) => describeCard(state, order), shallowEqual);

  const open = () => {
    if (!order.hasTransferBid) onPress(order);
    else dialogs.alert(t('orders.bid_accepted'), t('orders.bid_body'), [{ text: t('common.got_it') }]);
  };

  return (
    <Touchable
      testID={testID}
      role={HOLDING_BUTTONS.includes(text.outcome) ? 'group' : 'button'}
      height={CARD_HEIGHT}
      onPress={open}
    >
      <OrderCard
        {...text}
        uid={order.uid}
        clientID={order.clientID}
        hasUserReview={order.hasUserReview}
        mainProducts={order.mainProducts}
        additionalProducts={order.additionalProducts}
      />
    </Touchable>
  );
});
