import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { isShopCanUseRentInProducts } from '@/store/shop/selectors';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/sections/Card';
import { EmptyState } from '@/ui/states/EmptyState';
import { Text } from '@/ui/texts/Text';
import { TextLink } from '@/ui/buttons/TextLink';
import { colors, radii, rem, screen, spaces } from '@/ui/theme/theme';

import { CARD_HEIGHT, CARD_WIDTH } from '../card/OrderCard';
import { getEmptyReason, type EmptyReason } from './getEmptyReason';
import { OrdersPicture } from './OrdersPicture';

const TEXTS: Partial<Record<EmptyReason, TextKey>> = {
  courier: 'orders.empty_courier',
  search: 'orders.empty_search',
  filters: 'orders.empty_filters',
  orders: 'orders.empty_list_with_advice',
};

/** On a low screen the words below it stay in sight. */
const PICTURE_WIDTH = Math.min(rem(11), screen.height * 0.2);

export function EmptyOrders({ isFetching }: { isFetching: boolean }) {
  const reason = useAppSelector(getEmptyReason);
  if (isFetching) return <ComingOrders />;
  if (reason === 'products') return <FewProducts />;
  const text = TEXTS[reason];
  if (!text) return null;
  return (
    <EmptyState
      picture={<OrdersPicture width={PICTURE_WIDTH} />}
      text={t(text)}
      layout={styles.reason}
      testID="orders_empty"
    />
  );
}

/** The places of the first cards, until it is known what stands there. */
const ComingOrders = () => (
  <View aria-hidden style={styles.coming}>
    {[0, 1, 2].map((place) => (
      <View key={place} style={styles.place}>
        <View style={styles.placePhoto} />
        <View style={styles.placeText}>
          <View style={[styles.placeLine, { width: '70%' }]} />
          <View style={[styles.placeLine, { width: '40%' }]} />
          <View style={[styles.placeLine, { width: '85%', marginTop: rem(1) }]} />
          <View style={[styles.placeLine, { width: '55%' }]} />
        </View>
      </View>
    ))}
  </View>
);

function FewProducts() {
  const { navigate } = useAppNavigation();
  const canRent = useAppSelector(isShopCanUseRentInProducts);
  return (
    <View style={styles.few}>
      <Card title={t('products.newWarningTitle')} layout={styles.box}>
        <Text>{t('products.newWarningDesc')}</Text>
        <Button
          size="S"
          title={t('products.newWarningBtn')}
          layout={styles.add}
          onPress={() => navigate('NewProductGroup')}
        />
      </Card>
      {canRent && (
        <View style={styles.rent}>
          <Text>{t('products.emptyRentTitle')}</Text>
          <TextLink onPress={() => navigate('ProductsRent')}>{t('products.emptyRentTextBtn')}</TextLink>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  reason: { paddingTop: spaces.l },
  coming: { gap: rem(0.6667) },
  place: {
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    alignSelf: 'center',
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.card,
    overflow: 'hidden',
  },
  placePhoto: { width: rem(7.2667), backgroundColor: colors.ground },
  placeText: { flex: 1, padding: rem(0.8), gap: rem(0.5) },
  placeLine: { height: rem(0.8), borderRadius: radii.button, backgroundColor: colors.ground },
  few: { gap: spaces.l, paddingHorizontal: rem(1), paddingTop: spaces.s },
  box: { gap: spaces.s },
  add: { alignSelf: 'flex-start', marginTop: spaces.xs },
  rent: { alignItems: 'center', gap: spaces.xs },
});
