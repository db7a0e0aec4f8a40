import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { getProductRentData } from '@/store/products/selectors';
import type { RentItem } from '@/store/products/types';
import { Screen } from '@/ui/screens/Screen';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { BottomBar } from '@/ui/sections/BottomBar';
import { EmptyState } from '@/ui/states/EmptyState';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import { RentButton } from './rent/RentButton';
import { RentItemMedia } from './rent/RentItemMedia';

/** One offer in full. */
export function ProductItemRentScreen() {
  useScreenHeader({ title: '' });
  const { navigate, replace } = useAppNavigation();
  const { id } = useRouteParams<'ProductItemRent'>();
  const listed = useAppSelector((state) => getProductRentData(state, id));
  // The list may go on with other offers meanwhile: whoever looks at this one keeps it.
  const [known, setKnown] = useState(listed);
  if (listed && listed !== known) setKnown(listed);
  const item = listed ?? known;

  if (!item) {
    return (
      <EmptyState
        title={t('products.rent.filter_empty_title')}
        button={{ title: t('products.rent.filter_empty_btn'), onPress: () => replace('ProductsRent') }}
      />
    );
  }
  return (
    <Screen edges={EDGES}>
      <ScrollView>
        <RentItemMedia
          fullSize
          images={item.images}
          video={item.videoUrl ?? ''}
          isRented={item.rented}
          goToEdit={() => navigate('ProductNew', { productID: Number(item.productId) })}
        />
        <Details item={item} />
      </ScrollView>
      <BottomBar style={styles.foot}>
        <RentButton item={item} />
      </BottomBar>
    </Screen>
  );
}

function Details({ item }: { item: RentItem }) {
  const { title, category = '', type = '', description, composition = [], size } = item;
  return (
    <View style={styles.details}>
      <View>
        <Text kind="h3" role="heading">
          {title}
        </Text>
        <Text color={colors.quietText}>{`${category} · ${type}`}</Text>
      </View>
      <Section title={t('distribution.rent_desc')}>
        <Text>{description}</Text>
      </Section>
      {composition.length > 0 && (
        <Section title={t('distribution.rent_composition')}>
          {composition.map(({ name, count }, index) => (
            <Text key={index}>
              {name}
              {!!count && (
                <Text kind="inherit" color={colors.quietText}>
                  {` ${count}${t('distribution.rent_comp_count')}`}
                </Text>
              )}
            </Text>
          ))}
        </Section>
      )}
      {!!size?.height && !!size.width && (
        <Section title={t('distribution.rent_size')}>
          <Text>{`${t('products.height')} - ${size.height}${t('distribution.rent_size_cm')}`}</Text>
          <Text>{`${t('products.width')} - ${size.width}${t('distribution.rent_size_cm')}`}</Text>
        </Section>
      )}
    </View>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text bold>{title}</Text>
    {children}
  </View>
);

const EDGES = ['bottom'] as const;

const styles = StyleSheet.create({
  details: { gap: spaces.l, padding: spaces.l },
  section: { gap: spaces.xs },
  foot: { flexDirection: 'column' },
});
