import { useAppSelector } from '@/store/hooks';
import { PRODUCT_TYPE } from '@/store/products/productConstants';
import { getProductById } from '@/store/products/selectors';
import { useChange } from '@/ui/time/useChange';

import type { BlockProps } from '../fields/block';
import { useFormSubject } from '../form/FormSubject';
import { useFormState } from '../form/useFormState';
import { ProductMediaBlock } from '../ProductMediaBlock';

/** The photos and the video of the product in the form. */
export function ImagesBlock({ images, video }: BlockProps<'images', 'video'>) {
  const { productID, isAddOn, isTemporary, initialFormData } = useFormSubject();
  const form = useFormState();
  const stored = useAppSelector((state) =>
    isTemporary ? undefined : getProductById(state, productID).video,
  );
  // A video that was on its way when the form opened has arrived.
  useChange(stored, () => {
    if (stored && video && !video.value) form.adopt('video', stored);
  });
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
