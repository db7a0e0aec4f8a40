import { PRODUCT_TYPE } from '@/store/products/productConstants';

import type { BlockProps } from '../fields/block';
import { useFormSubject } from '../form/FormSubject';
import { ProductMediaBlock } from '../ProductMediaBlock';

/** The photos and the video of the product in the form. */
export function ImagesBlock({ images, video }: BlockProps<'images', 'video'>) {
  const { productID, isAddOn, initialFormData } = useFormSubject();
  return (
    <ProductMediaBlock
      images={images.value}
      onChange={images.setValue}
      video={video?.value}
      onVideo={(next) => video?.setValue(next)}
      productID={productID}
      isSingle={isAddOn}
      isCameraOnly={initialFormData.product_type === PRODUCT_TYPE.FAST}
    />
  );
}
