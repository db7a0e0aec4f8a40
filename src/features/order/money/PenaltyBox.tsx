import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { links } from '@/platform/links';
import { useAppSelector } from '@/store/hooks';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { getOrderRefusePenaltyInfo } from '@/store/ordersNew/selectors';
import { getUserCurrency } from '@/store/userNew/selectors';
import { formatPrice } from '@/ui/texts/formatPrice';
import { InlineLink } from '@/ui/buttons/InlineLink';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

import { hasPenalty } from './refusalRules';

/** What the rejection costs the shop. */
export function PenaltyBox({ orderUID }: { orderUID: OrderUID }) {
  const currency = useAppSelector(getUserCurrency);
  const info = useAppSelector((state) => getOrderRefusePenaltyInfo(state, orderUID));
  if (!info) return null;
  const { penalty, link = '' } = info;
  const offer = <InlineLink onPress={() => void links.open(link)}>{t('order.refuse_offer')}</InlineLink>;
  const isFree = !hasPenalty(penalty);
  return (
    <View style={[styles.box, isFree ? styles.free : styles.costly]}>
      <MaterialIcons
        name={isFree ? 'info-outline' : 'warning-amber'}
        size={rem(1.4)}
        color={isFree ? colors.brownText : colors.error}
      />
      {isFree ? (
        <Text kind="d2" style={styles.text}>
          {t('order.refuse_no_penalty')}
          {offer}
        </Text>
      ) : (
        <Text kind="d2" style={styles.text}>
          {t('order.refuse_penalty_1')}
          <Text kind="inherit" bold>
            {formatPrice(penalty, currency)}
          </Text>
          {t('order.refuse_penalty_2')}
          {offer}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: spaces.s, padding: spaces.m, borderRadius: radii.field },
  free: { backgroundColor: '#fff4d6' },
  costly: { backgroundColor: colors.errorGround },
  text: { flex: 1 },
});
