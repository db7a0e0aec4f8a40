import { useIsFocused } from '@react-navigation/native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PRODUCT_TYPE } from '@/store/products/productConstants';
import { productsFormAddFieldValue } from '@/store/products/productFormActions';
import { getNewProductsForm } from '@/store/products/selectors';

import { ProductPhotoHintPullUp } from '../media/ProductPhotoHintPullUp';

/** The end of the wizard: the first photos, or none yet, and on to the form. */
export function FirstPhotos() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { images, product_type, type } = useAppSelector(getNewProductsForm);
  // All steps stay below the form, and one sheet is enough.
  if (!useIsFocused()) return null;
  return (
    <ProductPhotoHintPullUp
      hasIntroduction
      count={images.length}
      isSingle={product_type === PRODUCT_TYPE.ADDITIONAL}
      isCameraOnly={product_type === PRODUCT_TYPE.FAST}
      onPhotos={(photos) => photos.forEach((photo) => dispatch(productsFormAddFieldValue('images', photo)))}
      onFinish={() => navigate('NewProductMainForm', { range_type_id: type })}
    />
  );
}
