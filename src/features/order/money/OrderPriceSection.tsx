import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getChatHelpID } from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { FAKE_ORDER_TYPE } from '@/store/ordersNew/orderConstants';
import { isOrderInWork } from '@/store/ordersNew/selectors';
import { isUserCourier, isUserFlorist } from '@/store/role/selectors';
import { getAppSettingCluster } from '@/store/setting/selectors';
import { InlineLink } from '@/ui/buttons/InlineLink';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import { DetailsCard } from '../details/DetailsCard';
import type { OrderViewProps } from '../orderView';
import { listMoneyRows } from './listMoneyRows';
import { MoneyRow } from './MoneyRow';

const ROWS = {
  promo: { title: 'promo.send', sheet: PullUp.UID.PROMO },
  invoice: { title: 'order.invoice_row', sheet: PullUp.UID.INVOICE_FORM },
  details: { title: 'order.price_details', sheet: PullUp.UID.FORMULA },
  reject: { title: 'order.refuse', sheet: PullUp.UID.REFUSE_FORM },
} as const;

/** The ways to the money of the order, and out of it. */
export function OrderPriceSection({ orderUID, order, orderState }: OrderViewProps) {
  const { show } = usePullUp();
  const isInWork = useAppSelector((state) => isOrderInWork(state, orderUID));
  const isCourier = useAppSelector(isUserCourier);
  const rows = listMoneyRows({
    isUserFlorist: useAppSelector(isUserFlorist),
    isUserCourier: isCourier,
    isOrderInWork: isInWork,
    state: orderState,
    isCDEKOrder: order.isCDEKOrder,
    isPickup: order.isPickup,
    isFakeOrder: orderUID.type === FAKE_ORDER_TYPE,
    appSettingCluster: useAppSelector(getAppSettingCluster),
    qvDelivery: order.qvDelivery,
  });
  return (
    <>
      {rows.length > 0 && (
        <DetailsCard layout={{ gap: 0, paddingVertical: 0 }}>
          {rows.map((name, index) => (
            <MoneyRow
              key={name}
              title={t(ROWS[name].title)}
              isFinal={name === 'reject'}
              hideTopLine={index === 0}
              onPress={() => show(ROWS[name].sheet)}
              testID={`btn_order_${name}`}
            />
          ))}
        </DetailsCard>
      )}
      {/* Couriers have no chats. */}
      {order.isPickup && isInWork && !isCourier && <CancelBySupport />}
    </>
  );
}

function CancelBySupport() {
  const { navigate } = useAppNavigation();
  const chatID = useAppSelector(getChatHelpID);
  return (
    <Text kind="d2" color={colors.quietText} style={{ paddingHorizontal: spaces.l }}>
      {`${t('order.selfdelivery.cancel_txt')} `}
      <InlineLink onPress={() => navigate('Chat', { id: chatID })} style={{ color: colors.blue }}>
        {t('order.selfdelivery.cancel_btn')}
      </InlineLink>
    </Text>
  );
}
