import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchGroupsAndTypes } from '@/store/products/productActions';
import { PRODUCT_TYPE } from '@/store/products/productConstants';
import { resetProductsForm } from '@/store/products/productFormActions';
import { getProductGroupsData } from '@/store/products/selectors';
import type { ProductGroup } from '@/store/products/types';
import { useLoading } from '@/store/useLoading';
import { Touchable } from '@/ui/buttons/Touchable';
import { Photo } from '@/ui/photos/Photo';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

import { WaitingPage } from '../WaitingPage';
import { FirstPhotos } from './FirstPhotos';
import { useWizard } from './useWizard';
import { WizardPage } from './WizardPage';

/** The group of products that is only offered beside others. It has no types. */
const ADD_ON = 0;

/** The first question about a new product: what it is. */
export function NewProductGroupScreen() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { isReady, groups, lastUsed } = useAppSelector(getProductGroupsData);
  const { isLoading, retry } = useLoading(fetchGroupsAndTypes());
  const { write, finish } = useWizard();

  // Whoever leaves the first step begins anew.
  useEffect(
    () => () => {
      dispatch(resetProductsForm());
    },
    [dispatch],
  );

  if (!isReady) return <WaitingPage isLoading={isLoading} onRetry={retry} />;

  const choose = ({ id }: ProductGroup) => {
    if (id !== ADD_ON) {
      write({ group: id });
      navigate('NewProductType');
      return;
    }
    write({ group: ADD_ON, type: ADD_ON, product_type: PRODUCT_TYPE.ADDITIONAL });
    finish(ADD_ON);
  };
  const all = Object.values(groups).sort((a, b) => a.position - b.position);
  const recent = lastUsed.flatMap((id) => groups[id] ?? []);

  return (
    <>
      <WizardPage title={t('product.groupFormTitle')}>
        {recent.length > 0 && (
          <>
            <Text kind="d2" bold color={colors.quietText} style={styles.recentTitle}>
              {t('product.groupFormPopularTitle')}
            </Text>
            <Tiles groups={recent} onPress={choose} testID="recent_group" />
            <View style={styles.line} />
          </>
        )}
        <Tiles groups={all} onPress={choose} testID="product_group" />
      </WizardPage>
      <FirstPhotos />
    </>
  );
}

interface TilesProps {
  groups: ProductGroup[];
  onPress: (group: ProductGroup) => void;
  testID: string;
}

const Tiles = ({ groups, onPress, testID }: TilesProps) => (
  <View style={styles.tiles}>
    {groups.map((group) => (
      <Touchable
        key={group.id}
        onPress={() => onPress(group)}
        style={styles.tile}
        testID={`${testID}_${group.id}`}
      >
        {group.image ? (
          <Photo uri={group.image} fit="contain" style={styles.icon} />
        ) : (
          <View style={styles.icon} />
        )}
        <Text kind="d2" bold centered>
          {group.name}
        </Text>
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  recentTitle: { paddingHorizontal: spaces.l, paddingBottom: spaces.s },
  line: { height: 1, marginHorizontal: spaces.l, marginVertical: spaces.l, backgroundColor: colors.line },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.m, paddingHorizontal: spaces.l },
  tile: {
    // Two in a row, also where a single one is left.
    flexGrow: 1,
    flexBasis: '40%',
    maxWidth: '48.5%',
    minHeight: rem(6.5),
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.s,
    padding: spaces.m,
    borderRadius: radii.card,
    backgroundColor: colors.ground,
    overflow: 'hidden',
  },
  icon: { width: rem(3), height: rem(3) },
});
