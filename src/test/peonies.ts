import { toFormParts } from '@/features/productForm/save/toFormParts';
import { multipart } from '@/platform/http/multipart';
import { fetchOneProductInfo } from '@/store/products/productActions';
import type { ProductFields } from '@/store/products/types';

const ID = 5031;
const KIND = { product_type: 1, range_type_id: 101 };

/** A bouquet of the demo shop, with its form. */
export const peonies = {
  id: ID,
  /** The marketplace says what the form asks for. */
  open: () => fetchOneProductInfo(ID, KIND.range_type_id, KIND.product_type),
  /** What its form sends when these fields were touched. */
  change: (infos: ProductFields, fields: Record<string, unknown>) => ({
    ...{ work: `item/${ID}`, productID: ID, videoData: {}, infos, fields },
    toData: (values: Record<string, unknown>) =>
      multipart([
        ...toFormParts(infos, values, false),
        ...Object.entries(KIND).map(([name, value]) => ({ name, value: String(value) })),
      ]),
    onProgress: () => undefined,
  }),
};
