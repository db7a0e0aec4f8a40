import FontAwesome from '@expo/vector-icons/FontAwesome';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getChatHelpID } from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { orderCancel, orderDelivered } from '@/store/merch/merchActions';
import { isMerchOrdersListFetching } from '@/store/merch/selectors';
import type { MerchOrder } from '@/store/merch/types';
import { useRequest } from '@/store/useRequest';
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
  const send = useRequest();
  const { navigate } = useAppNavigation();
  const { show, hide } = usePullUp();
  const isFetching = useAppSelector(isMerchOrdersListFetching);
  const supportChat = useAppSelector(getChatHelpID);

  if (end === 'arrival') {
    return (
      <Button
        title={t('profile.order_merch.order.complete_btn')}
        loading={isFetching}
        onPress={() => void send(orderDelivered(id))}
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
        disabled={isFetching}
        icon={
          isFetching ? <Spinner /> : <FontAwesome name="times-circle" size={rem(1.2)} color={colors.error} />
        }
        title={t('profile.order_merch.order.cancel_btn')}
        onPress={() => show(CANCEL)}
        testID="btn_merch_cancel"
      />
      <CancelOrderPullUp
        onBack={() => void hide(CANCEL)}
        onCancel={() => void hide(CANCEL).then(() => send(orderCancel(id)))}
      />
    </>
  );
}
