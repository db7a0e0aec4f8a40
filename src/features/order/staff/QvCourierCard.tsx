import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { callPhone } from '@/platform/links/callPhone';
import { canRateCourier } from '@/store/ordersNew/courierRating';
import { QV_DELIVERY_MOBILITY_TYPE, QV_DELIVERY_STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord, OrderUID, QvCourier } from '@/store/ordersNew/orderTypes';
import type { FontAwesomeName } from '@/ui/theme/iconNames';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { StarRating } from '@/ui/fields/StarRating';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, sizes, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import { DetailsCard } from '../details/DetailsCard';
import { QvDeliveryMark } from './QvDeliveryMark';
import { isFinished } from './staffRules';

interface Props {
  orderUID: OrderUID;
  order: OrderRecord;
}

/** The marketplace's courier: who it is, and how to reach them. */
export function QvCourierCard({ orderUID, order }: Props) {
  const { navigate } = useAppNavigation();
  const { qvDelivery, qvCourierInfo } = order;
  const courier = qvDelivery?.courier;
  if (!courier || !(order.isUsingQvDelivery || order.isUltraViolence)) return null;

  const progress = qvDelivery.orderStatus ?? NaN;
  const rating = qvCourierInfo?.rating ?? 0;
  const canCall = Boolean(courier.phone);
  const canLocate = qvDelivery.showCourierMap;
  const canRate = canRateCourier(order);
  const isOver = isFinished(order);
  return (
    <DetailsCard>
      <View style={styles.head}>
        <QvDeliveryMark />
        <View style={styles.texts}>
          <CourierName courier={courier} />
          {isOver && rating > 0 && (
            <StarRating
              disabled
              rating={rating}
              starSize={rem(0.85)}
              emptyStar="star"
              emptyStarColor="#cdebe7"
              label={t('reviews.qv_courier')}
            />
          )}
        </View>
        {!!courier.qvRating && (
          <View style={styles.rating}>
            <FontAwesome name="star" size={rem(0.95)} color="#ffc24b" />
            <Text kind="d2">
              <Text kind="inherit" bold>
                {courier.qvRating}
              </Text>
              /5
            </Text>
          </View>
        )}
      </View>

      {!isOver && (canCall || canLocate || canRate) && (
        <View style={styles.actions}>
          {canCall && (
            <Action
              icon="phone"
              title="order.qv_delivery.call_to_qv_courier"
              onPress={() => void callPhone(`+${courier.phone}`)}
              testID="btn_courier_call"
            />
          )}
          {canLocate && (
            <Action
              icon="map-marker"
              title="order.qv_delivery.geo_qv_courier"
              onPress={() => navigate('QvCourierPosition', { orderUID })}
              testID="btn_courier_position"
            />
          )}
          {canRate && (
            <Action
              icon="star"
              title="reviews.rate_qv_courier"
              onPress={() => navigate('CourierQvReview', { orderUID })}
              testID="btn_courier_rate"
            />
          )}
        </View>
      )}

      {progress < QV_DELIVERY_STATUS.ARRIVED && (
        <View style={styles.hint}>
          <FontAwesome name="clock-o" size={rem(1.2)} color={colors.orange} />
          <Text kind="d2" style={styles.texts}>
            {t('order.qv_delivery.be_ready')}
          </Text>
        </View>
      )}
      {!isOver && <Landmark text={qvDelivery.shopLandmark} />}
    </DetailsCard>
  );
}

/** "Mario Ferri (214), by car" */
function CourierName({ courier }: { courier: QvCourier }) {
  const isByCar = courier.way_of_moving_id === QV_DELIVERY_MOBILITY_TYPE.CAR;
  return (
    <Text>
      <Text kind="inherit" bold>
        {courier.name || t('order.qv_delivery.rider_qv')}
      </Text>
      {!!courier.phone_extension && ` (${courier.phone_extension})`}
      {isByCar && `, ${t('order.qv_delivery.rider_qv_car')} `}
      {isByCar && <FontAwesome name="car" size={rem(0.85)} color={colors.quietText} />}
    </Text>
  );
}

interface ActionProps {
  icon: FontAwesomeName;
  title: TextKey;
  onPress: () => void;
  testID: string;
}

const Action = ({ icon, title, ...rest }: ActionProps) => (
  <Touchable {...rest} feedback="fade" style={styles.action}>
    <FontAwesome name={icon} size={rem(1)} color={colors.greenText} />
    <Text kind="d2" bold color={colors.greenText}>
      {t(title)}
    </Text>
  </Touchable>
);

/** What couriers know of the way to the shop. */
function Landmark({ text }: { text?: string }) {
  const { show } = usePullUp();
  return (
    <Touchable
      feedback="fade"
      onPress={() => show(PullUp.UID.QV_DELIVERY_ONLY_REFERENCE_POINT)}
      style={styles.landmark}
      testID="btn_landmark"
    >
      <View style={styles.texts}>
        <Text kind="d2" color={colors.quietText}>
          {t('order.qv_delivery.your_shop_landmark')}
        </Text>
        {!!text && <Text>{text}</Text>}
      </View>
      <FontAwesome name="pencil" size={rem(1.1)} color={colors.greenText} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: spaces.m },
  texts: { flex: 1, gap: spaces.xs },
  rating: { flexDirection: 'row', alignItems: 'center', gap: spaces.xs },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.s },
  action: {
    flexGrow: 1,
    minHeight: sizes.touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.s,
    paddingHorizontal: spaces.m,
    borderRadius: radii.field,
    backgroundColor: colors.chosenGround,
  },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    padding: spaces.m,
    borderRadius: radii.field,
    backgroundColor: colors.warningGround,
  },
  landmark: { minHeight: sizes.touch, flexDirection: 'row', alignItems: 'center', gap: spaces.m },
});
