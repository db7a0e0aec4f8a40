import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { productsFormAddFieldValue, productsFormCleanField } from '@/store/products/productFormActions';
import { getNewProductsForm } from '@/store/products/selectors';
import { Button } from '@/ui/buttons/Button';
import { usePhotoAccess } from '@/ui/photos/usePhotoAccess';
import { Screen } from '@/ui/screens/Screen';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { AnglePicture } from '../media/AnglePicture';
import { ProductHeader } from '../ProductHeader';

/** Asks for the first photo on a page of its own. */
export function NewProductPhotoScreen() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { images } = useAppSelector(getNewProductsForm);
  const { askInDialog, deniedSheet } = usePhotoAccess((photo, madeBy) => {
    dispatch(productsFormAddFieldValue('images', { ...photo, madeBy }));
    navigate('NewProductMainForm');
  });

  // Whoever comes back begins with another photo.
  const isFocused = useIsFocused();
  const forgetPhotos = useEffectEvent(() => {
    if (images.length > 0) dispatch(productsFormCleanField('images'));
  });
  useEffect(() => {
    if (isFocused) forgetPhotos();
  }, [isFocused]);

  return (
    <Screen>
      <ProductHeader />
      <View style={styles.middle}>
        <AnglePicture name="front" width={rem(11)} />
        <Text kind="h1" centered role="heading">
          {t('product.photoFormTitle')}
        </Text>
        <Text centered color={colors.quietText}>
          {t('product.photoFormDesc')}
        </Text>
      </View>
      <View style={styles.buttons}>
        <Button
          kind="quiet"
          title={t('product.photoFormSkip')}
          onPress={() => navigate('NewProductMainForm')}
          layout={styles.button}
        />
        <Button
          kind="outlined"
          title={t('product.photoFormAdd')}
          onPress={() => askInDialog(t('product_fields.addProductPhoto'))}
          layout={styles.button}
        />
      </View>
      {deniedSheet}
    </Screen>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spaces.l, padding: spaces.xl },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.m, padding: spaces.l },
  button: { flexGrow: 1, flexBasis: '40%' },
});
