import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { countItems } from '@/core/texts/countItems';
import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchOne } from '@/store/ordersNew/orderActions';
import { STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderProduct, OrderStatus } from '@/store/ordersNew/orderTypes';
import { getOrder } from '@/store/ordersNew/selectors';
import { isUserFlorist } from '@/store/role/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { Photo } from '@/ui/photos/Photo';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces, textScale } from '@/ui/theme/theme';

const LABELS: Partial<Record<OrderStatus, TextKey>> = {
  [STATUS.ACCEPTED]: 'chats.order_status.accepted',
  [STATUS.PHOTO]: 'chats.order_status.photo',
  [STATUS.DELIVERY_COURIER]: 'chats.order_status.delivery',
  [STATUS.DELIVERY_SELF]: 'chats.order_status.delivery',
  [STATUS.COMPLETED]: 'chats.order_status.ready',
  [STATUS.READY]: 'chats.order_status.ready',
};

/** The shop has nothing to do with these yet, or not any more. */
const HIDDEN: OrderStatus[] = [STATUS.NEW, STATUS.MISSED_TRANSFER, STATUS.MISSED_REFUSE, STATUS.REFUSED];

const countPieces = (products: OrderProduct[]) =>
  products.reduce((sum, { cnt }) => sum + (Number(cnt) || 0), 0);

/** The order that the customer writes about. */
export function ChatOrderCard({ orderID: id }: { orderID: number }) {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const order = useAppSelector((state) => getOrder(state, { id }));
  const isFlorist = useAppSelector(isUserFlorist);
  // The list of another day may take it away again.
  const isMissing = useIsFocused() && !order && !isFlorist;
  useEffect(() => {
    // Without the order there is no card; the conversation does without it.
    if (isMissing) dispatch(fetchOne({ id })).catch(() => undefined);
  }, [dispatch, id, isMissing]);

  if (!order || isFlorist || HIDDEN.includes(order.inAppStatus)) return null;
  const count = countPieces(order.mainProducts) + countPieces(order.additionalProducts);
  const photo = order.mainProducts[0]?.photo;
  const label = LABELS[order.inAppStatus];
  return (
    <Touchable
      feedback="fade"
      onPress={() => navigate('Order', { orderUID: { id } })}
      style={styles.row}
      testID="btn_chat_order"
    >
      <View style={styles.photo}>{!!photo && <Photo uri={photo} style={styles.picture} />}</View>
      <View style={styles.texts}>
        <Text kind="d2" bold numberOfLines={1}>
          №{order.id}
        </Text>
        <Text kind="d3" numberOfLines={1} color={colors.quietText}>
          {countItems(count)}
        </Text>
      </View>
      {label && (
        <View style={styles.badge}>
          <Text kind="d3" numberOfLines={1}>
            {t(label)}
          </Text>
        </View>
      )}
    </Touchable>
  );
}

const SIDE = rem(2);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    height: rem(3) * textScale,
    paddingHorizontal: spaces.m,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  photo: {
    width: SIDE,
    height: SIDE,
    overflow: 'hidden',
    borderRadius: radii.field,
    backgroundColor: colors.light,
  },
  picture: { width: SIDE, height: SIDE },
  texts: { flex: 1 },
  badge: {
    maxWidth: '50%',
    paddingHorizontal: spaces.s,
    paddingVertical: spaces.xs,
    borderRadius: radii.card,
    backgroundColor: colors.segmentGround,
  },
});
