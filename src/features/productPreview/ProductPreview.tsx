import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { ProductMediaBlock } from '@/features/productForm/ProductMediaBlock';
import { dialogs } from '@/platform/dialogs';
import { send } from '@/store/changes/changeActions';
import { useAppDispatch } from '@/store/hooks';
import { itemDeletion } from '@/store/products/itemDeletion';
import { showProduct } from '@/store/products/productStep';
import { PRODUCT_TYPE } from '@/store/products/productConstants';
import { productsFormAddFieldValue } from '@/store/products/productFormActions';
import type { ProductFieldGroup, ProductFields, ShownProduct } from '@/store/products/types';
import { Button } from '@/ui/buttons/Button';
import { Note } from '@/ui/sections/Note';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { useChange } from '@/ui/time/useChange';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { NamePrice, PreviewGroup } from './PreviewGroup';
import { ProductModerationBanner } from './ProductModerationBanner';
import { canBeAmongBest, canChangeVisibility } from './productRules';
import { ProductStarredBlock } from './ProductStarredBlock';

interface Props {
  product: ShownProduct & { id: number };
  /** None until they have come. */
  groups: ProductFieldGroup[];
  fields: ProductFields;
  isLoading: boolean;
  hasFailed: boolean;
  refusal?: string;
  onRetry: () => void;
}

/** Fewer show too little of the product. */
const ENOUGH_PHOTOS = 4;

const inOrder = (groups: ProductFieldGroup[]) =>
  (['base', 'extended'] as const).flatMap((type) => groups.filter((group) => group.type === type));

/** What customers see of the product, whether they see it, and the ways to change that. */
export function ProductPreview({ product, groups, fields, isLoading, hasFailed, refusal, onRetry }: Props) {
  const { id, images = [], isAdditional, product_type: kind } = product;
  const dispatch = useAppDispatch();
  const { navigate, goBack } = useAppNavigation();
  const addMedia = useNewMedia();

  const edit = () => navigate('NewProductEditForm', { productID: id, ...addMedia.params() });
  const remove = () =>
    dialogs.alert(t('products.delete_product_title'), undefined, [
      {
        text: t('common.yes'),
        style: 'destructive',
        onPress() {
          void dispatch(send(itemDeletion, id));
          goBack();
        },
      },
      { text: t('common.cancel'), style: 'cancel' },
    ]);

  return (
    <ScrollView contentContainerStyle={styles.content}>
      {hasFailed && <FailedLoad reason={refusal} onRetry={onRetry} layout={styles.failed} />}
      {!product.isRefused && (
        <ProductModerationBanner
          product={product}
          disabled={!canChangeVisibility(product)}
          onChange={(isOn) => dispatch(showProduct(id!, isOn))}
        />
      )}
      <ProductMediaBlock
        images={images}
        video={product.video}
        productID={id}
        isSingle={isAdditional}
        isCameraOnly={kind === PRODUCT_TYPE.FAST}
        onAdd={(photos) => photos.forEach((photo) => addMedia.add('images', photo))}
        onVideo={(video) => addMedia.add('video', video)}
        disabled={isLoading}
        onEdit={edit}
        onFinish={() => navigate('NewProductEditForm', { productID: id, showSaveInitial: true })}
      />
      {images.length < ENOUGH_PHOTOS && !isAdditional && (
        <Note
          kind="warning"
          icon="warning"
          title={t('products.photo_alert_title')}
          text={t('products.photo_alert_desc')}
        />
      )}
      {canBeAmongBest(product) && <ProductStarredBlock product={product} />}
      <View>
        {groups.length > 0 ? (
          inOrder(groups).map((group) => (
            <PreviewGroup key={group.name} group={group} fields={fields} product={product} />
          ))
        ) : (
          <NamePrice product={product} />
        )}
        {groups.length === 0 && isLoading && <DotsLoader layout={styles.loader} />}
      </View>
      <Button title={t('products.edit_data')} loading={isLoading} onPress={edit} testID="btn_product_edit" />
      <Button
        kind="text"
        look={REMOVAL}
        title={t('products.remove_product')}
        disabled={isLoading}
        onPress={remove}
        testID="btn_product_delete"
      />
    </ScrollView>
  );
}

const REMOVAL = { text: colors.error };

/** Photos and a video that are added here wait for the form, which opens with them unsaved. */
function useNewMedia() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const hasNew = useRef(false);
  // The form has taken them, or the user has left it without them.
  useChange(isFocused, () => {
    if (isFocused) hasNew.current = false;
  });
  return {
    add(field: 'images' | 'video', value: unknown) {
      hasNew.current = true;
      dispatch(productsFormAddFieldValue(field, value));
    },
    params: () => (hasNew.current ? { showSaveInitial: true } : {}),
  };
}

const styles = StyleSheet.create({
  content: { gap: spaces.l, padding: spaces.l, paddingTop: spaces.s, paddingBottom: spaces.xl },
  failed: { marginHorizontal: 0, marginBottom: 0 },
  loader: { alignSelf: 'center', marginVertical: rem(2) },
});
