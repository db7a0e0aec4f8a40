/** From where to show a product, photo by photo. */
export const ANGLES = [
  { name: 'held', title: 'product.photoHintModalMode_1' },
  { name: 'front', title: 'product.photoHintModalMode_2' },
  { name: 'side', title: 'product.photoHintModalMode_3' },
  { name: 'above', title: 'product.photoHintModalMode_3' },
  { name: 'near', title: 'product.photoHintModalMode_4' },
  { name: 'detail', title: 'product.photoHintModalMode_5' },
] as const;

export type AngleName = (typeof ANGLES)[number]['name'];
