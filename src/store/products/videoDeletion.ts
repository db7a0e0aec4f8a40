import { encodeForm } from '@/core/request/encodeForm';
import { defineChange } from '@/store/changes/defineChange';
import { readProduct } from '@/store/products/productActions';
import { videoRemoval } from '@/store/products/productRequests';
import { getProductById } from '@/store/products/selectors';
import type { ProductAnswer, ProductRecord } from '@/store/products/types';

type Shown = Pick<ProductRecord, 'video'>;

const readUrl = ({ video }: Shown | ProductAnswer) => ({ url: (video && 'url' in video && video.url) || '' });

export const deleteVideo = (productID: number) =>
  videoRemoval(
    { endpoint: 'product/deleteVideo/', data: encodeForm({ product_id: productID }) },
    { productID },
  );

/** Takes a product's video away from its customers, but not one that has come in its place meanwhile. */
export const videoDeletion = defineChange({
  name: 'video deletion',
  about: (productID) => productID,
  read: (productID) => readProduct(productID),
  record: readUrl,
  held: (state, productID) => readUrl(getProductById(state, productID)),
  wish: (_productID: number) => ({ url: '' }),
  send: deleteVideo,
});
