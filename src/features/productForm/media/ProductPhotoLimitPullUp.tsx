import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { ProductPhoto } from '@/store/products/types';
import { Button } from '@/ui/buttons/Button';
import { Photo } from '@/ui/photos/Photo';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

interface Props {
  /** The photos that the marketplace won't take. */
  photos: ProductPhoto[];
  /** Saves the product without them. */
  onSave: () => void;
}

const UID = PullUp.UID.PRODUCT_FORM_PHOTO_LIMIT;

/** Too large photos are shown before the product is saved without them. */
export function ProductPhotoLimitPullUp({ photos, onSave }: Props) {
  const { hide } = usePullUp();
  return (
    <PullUp.Component
      uid={UID}
      showStatic
      renderBtns={() => (
        <View style={styles.buttons}>
          <Button
            title={t('product.photochange_modal.change_btn')}
            onPress={() => void hide(UID)}
            testID="btn_photos_replace"
          />
          <Button
            look={{ text: colors.error, border: colors.error }}
            title={t('product.photochange_modal.skip_btn')}
            onPress={() => void hide(UID).then(onSave)}
            testID="btn_photos_leave_out"
          />
        </View>
      )}
    >
      <PullUp.Page title={t('product.photochange_modal.title')}>
        <Text color={colors.quietText}>
          {t('product.photochange_modal.size_text')}
          {'\n'}
          {t('product.photochange_modal.change_text')}
        </Text>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.photos}>
          {photos.map(({ path }) => (
            <Photo key={path} uri={path} style={styles.photo} />
          ))}
        </ScrollView>
      </PullUp.Page>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  photos: { gap: spaces.m },
  photo: { width: rem(6), height: rem(6), borderRadius: radii.card },
  buttons: { gap: spaces.m, padding: spaces.l },
});
