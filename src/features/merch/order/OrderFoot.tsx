import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useNavigation } from '@react-navigation/native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getChatHelpID } from '@/store/chats/selectors';
import { tellEnding } from '@/store/changes/changeActions';
import { useSending } from '@/store/changes/useSending';
import { useAppSelector } from '@/store/hooks';
import { ORDER_STATUS } from '@/store/merch/merchConstants';
import { orderEnd } from '@/store/merch/orderChanges';
import type { MerchOrder } from '@/store/merch/types';
import { Button } from '@/ui/buttons/Button';
import { InlineLink } from '@/ui/buttons/InlineLink';
import { Spinner } from '@/ui/states/Spinner';
import { Text } from '@/ui/texts/Text';
import { colors, rem } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { CancelOrderPullUp } from './CancelOrderPullUp';
import { findEnd } from './orderRules';

const CANCEL = PullUp.UID.MERCH_CANCEL_ORDER;

/** How the order ends: it has arrived, or nobody wants it any more. */
export function OrderFoot({ order }: { order: MerchOrder }) {
  const { id } = order;
  const end = findEnd(order);
  const { isBusy, send } = useSending(orderEnd, {
    about: id,
    isOpen: useNavigation().isFocused,
    onEnd: tellEnding,
  });
  const { navigate } = useAppNavigation();
  const { show, hide } = usePullUp();
  const supportChat = useAppSelector(getChatHelpID);

  if (end === 'arrival') {
    return (
      <Button
        title={t('profile.order_merch.order.complete_btn')}
        loading={isBusy}
        onPress={() => void send({ id, status: ORDER_STATUS.COMPLETED })}
        testID="btn_merch_delivered"
      />
    );
  }
  if (end === 'support') {
    return (
      <Text kind="d2" centered color={colors.quietText}>
        {`${t('profile.order_merch.order.cancel_support_text')} `}
        <InlineLink onPress={() => navigate('Chat', { id: supportChat })} testID="link_merch_support">
          {t('profile.order_merch.order.cancel_support_btn')}
        </InlineLink>
      </Text>
    );
  }
  if (!end) return null;
  return (
    <>
      <Button
        kind="text"
        look={{ text: colors.error }}
        disabled={isBusy}
        icon={isBusy ? <Spinner /> : <FontAwesome name="times-circle" size={rem(1.2)} color={colors.error} />}
        title={t('profile.order_merch.order.cancel_btn')}
        onPress={() => show(CANCEL)}
        testID="btn_merch_cancel"
      />
      <CancelOrderPullUp
        onBack={() => void hide(CANCEL)}
        onCancel={() => void hide(CANCEL).then(() => send({ id, status: ORDER_STATUS.CANCELED }))}
      />
    </>
  );
}
