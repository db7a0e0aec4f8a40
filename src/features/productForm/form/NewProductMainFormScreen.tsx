import { ProductFormHost } from './ProductFormHost';

/** A new product, after the wizard has settled what kind it is. */
export const NewProductMainFormScreen = () => <ProductFormHost />;
