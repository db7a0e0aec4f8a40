import { ProductFormHost } from './ProductFormHost';

/** A product that the shop has, or a draft. */
export const NewProductEditFormScreen = () => <ProductFormHost editMode />;
