import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { TextLink } from '@/ui/buttons/TextLink';
import { Bouquet } from '@/ui/pictures/Bouquet';
import { Scene } from '@/ui/pictures/Scene';
import { EmptyState } from '@/ui/states/EmptyState';
import { colors, radii, rem, screen, spaces } from '@/ui/theme/theme';

import { FULL_HEIGHT } from '../row/ProductRow';

interface Props {
  /** Nothing is known yet. */
  isComing: boolean;
  isSearch: boolean;
  isFiltered: boolean;
  canRent: boolean;
  onShowAll: () => void;
}

/** In the place of the products. */
export function EmptyProducts({ isComing, isSearch, isFiltered, canRent, onShowAll }: Props) {
  if (isComing) return <ComingProducts />;
  if (isSearch) {
    return (
      <View style={styles.search}>
        <EmptyState
          picture={<FontAwesome name="search" size={rem(2.4)} color={colors.gray} />}
          text={t('product_in_list.filter_empty')}
        />
        <TextLink onPress={onShowAll} testID="btn_products_show_all">
          {t('product_in_list.show_all')}
        </TextLink>
      </View>
    );
  }
  if (isFiltered) return <EmptyState text={t('products.empty_filter_list')} testID="products_empty" />;
  if (!canRent) return null;
  return (
    <EmptyState
      picture={
        !isLow && (
          <Scene width={rem(9)}>
            <Bouquet x={72} y={50} scale={1.2} />
          </Scene>
        )
      }
      title={t('products.rent_title')}
      text={t('products.rent_text')}
      layout={styles.nothing}
      testID="products_empty"
    />
  );
}

/** The places of the first products. */
const ComingProducts = () => (
  <View aria-hidden style={styles.coming}>
    {[0, 1, 2].map((place) => (
      <View key={place} style={styles.place}>
        <View style={styles.photo} />
        <View style={styles.texts}>
          <View style={[styles.text, { width: '70%' }]} />
          <View style={[styles.text, { width: '30%' }]} />
          <View style={[styles.text, { width: '50%' }]} />
        </View>
      </View>
    ))}
  </View>
);

/** Here the words alone find room above the floating buttons. */
const isLow = screen.height < rem(48);

const styles = StyleSheet.create({
  nothing: { paddingBottom: rem(5) },
  search: { alignItems: 'center' },
  coming: { gap: rem(0.6667), paddingHorizontal: spaces.l },
  place: {
    height: FULL_HEIGHT,
    flexDirection: 'row',
    borderRadius: radii.card,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  photo: { width: rem(6.3333), backgroundColor: colors.segmentGround },
  texts: { flex: 1, gap: spaces.m, padding: spaces.m },
  text: { height: rem(0.8), borderRadius: radii.button, backgroundColor: colors.segmentGround },
});
