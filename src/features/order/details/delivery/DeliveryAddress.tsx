import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { links } from '@/platform/links';
import { useAppSelector } from '@/store/hooks';
import { getOrderAddressWithMeta, shouldOrderTimeBeConfirmed } from '@/store/ordersNew/deliverySelectors';
import { getAddressUrl } from '@/store/ordersNew/orderAddressExtractor';
import { isOrderInWork } from '@/store/ordersNew/selectors';
import { isUserCourier } from '@/store/role/selectors';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { TextLink } from '@/ui/buttons/TextLink';
import { spaces } from '@/ui/theme/theme';

import { canEnterDelivery } from '../../deliveryRules';
import type { OrderViewProps } from '../../orderView';
import { CopyButton } from '@/ui/buttons/CopyButton';
import { InfoRow } from '@/ui/sections/InfoRow';
import { MapLink } from './MapLink';
import { ToBeAsked } from './ToBeAsked';

/** Where the order has to go, or that somebody has to ask. */
export function DeliveryAddress({ orderUID, order }: Pick<OrderViewProps, 'orderUID' | 'order'>) {
  const { show } = usePullUp();
  const isCourier = useAppSelector(isUserCourier);
  const isInWork = useAppSelector((state) => isOrderInWork(state, orderUID));
  const isTimeAsked = useAppSelector((state) => shouldOrderTimeBeConfirmed(state, orderUID));
  const place = useAppSelector((state) => getOrderAddressWithMeta(state, orderUID));
  const { addressDetails, isPickup, isUltraViolence } = order;

  if (place?.address) {
    if (isUltraViolence ? !isInWork : isPickup) return null;
    return (
      <InfoRow icon="place" title={t('order.header_address')} action={<CopyButton text={place.address} />}>
        <MapLink onPress={() => void links.open(getAddressUrl(place))} testID="btn_order_map">
          {[place.city, place.address].filter(Boolean).join(', ')}
        </MapLink>
        {!!addressDetails && (
          <View style={styles.details}>
            <Text kind="d2" bold>
              {t('order.address_details')}
            </Text>
            <Text>{addressDetails}</Text>
          </View>
        )}
      </InfoRow>
    );
  }
  // The line of the time asks for both.
  if (isTimeAsked || !isInWork || (isPickup && !isUltraViolence)) return null;
  return (
    <InfoRow icon="place" title={t('order.header_address')}>
      <ToBeAsked order={order} text="order.will_ask_address" />
      {canEnterDelivery(order, isCourier) && (
        <TextLink onPress={() => show(PullUp.UID.EDIT_FORM)} testID="btn_order_enter_address">
          {t('order.enter_address')}
        </TextLink>
      )}
    </InfoRow>
  );
}

const styles = StyleSheet.create({ details: { marginTop: spaces.xs } });
