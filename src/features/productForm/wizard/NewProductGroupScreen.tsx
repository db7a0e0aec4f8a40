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
      <WizardPage>
        {recent.length > 0 && (
          <>
            <Title text={t('product.groupFormPopularTitle')} />
            <Tiles groups={recent} onPress={choose} testID="recent_group" />
          </>
        )}
        <Title text={t('product.groupFormTitle')} />
        <Tiles groups={all} onPress={choose} testID="product_group" />
      </WizardPage>
      <FirstPhotos />
    </>
  );
}

const Title = ({ text }: { text: string }) => (
  <Text kind="h1" role="heading" style={styles.title}>
    {text}
  </Text>
);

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
  title: { paddingHorizontal: spaces.l, paddingTop: spaces.s, paddingBottom: spaces.l },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spaces.m,
    paddingHorizontal: spaces.l,
    paddingBottom: spaces.l,
  },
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
