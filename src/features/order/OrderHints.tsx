import { View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import type { TrainingFlag } from '@/store/training/reducer';
import { getOrderTrainingStatus } from '@/store/training/selectors';
import * as trainingActions from '@/store/training/trainingActions';
import { HintTooltip } from '@/ui/windows/HintTooltip';
import { rem, spaces } from '@/ui/theme/theme';

import { needsPhoto } from './photoRules';

interface Hint {
  text: TextKey;
  flag: TrainingFlag;
  isFor: (order: OrderRecord) => unknown;
}

const HINTS: Hint[] = [
  {
    text: 'training.order_available',
    flag: 'showFirstApproveOrderHelper',
    isFor: ({ inAppStatus }) => inAppStatus === STATUS.NEW,
  },
  {
    text: 'training.order_current',
    flag: 'showFirstAcceptOrderHelper',
    isFor: (order) => order.inAppStatus === STATUS.ACCEPTED && !order.isSelfDelivered && needsPhoto(order),
  },
  {
    text: 'training.order_delivered',
    flag: 'showFirstDeliveryOrderHelper',
    isFor: ({ inAppStatus }) => inAppStatus === STATUS.PHOTO,
  },
  {
    text: 'training.order_completed',
    flag: 'showFirstFinishedOrderHelper',
    isFor: ({ inAppStatus }) => inAppStatus === STATUS.COMPLETED,
  },
];

/** Explains the step at hand to a new shop, below the block of the state. */
export function OrderHints({ order }: { order: OrderRecord }) {
  const hint = HINTS.find(({ isFor }) => isFor(order));
  return hint ? <OrderHint {...hint} /> : null;
}

function OrderHint({ text, flag }: Hint) {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector((state) => getOrderTrainingStatus(state, flag));
  return (
    <View style={{ zIndex: 1 }}>
      <HintTooltip
        isVisible={isVisible}
        onPress={() => void dispatch(trainingActions.update(flag))}
        text={t(text)}
        position="bottom"
        // The bubble's own margin brings it back to the column's width.
        layout={{ top: -spaces.l, left: -spaces.l, right: -spaces.l }}
        pointerLayout={{ left: rem(9) }}
      />
    </View>
  );
}
