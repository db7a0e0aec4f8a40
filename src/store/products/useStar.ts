import { useState } from 'react';

import { changeProductStarred } from '@/store/products/productActions';
import type { ShownProduct } from '@/store/products/types';
import { useRequest } from '@/store/useRequest';

/** The action says by itself why the server refused a star. */
const OPTIONS = { isExplained: () => true };

/** The star of a product. It changes at once, and back if the server says no. */
export function useStar({ id, starred }: ShownProduct) {
  const send = useRequest(OPTIONS);
  const [choice, setChoice] = useState<boolean>();
  const isStarred = choice ?? Boolean(starred);
  const toggle = async () => {
    if (choice !== undefined) return;
    setChoice(!isStarred);
    await send(changeProductStarred(id!, isStarred ? 0 : 1));
    setChoice(undefined);
  };
  return { isStarred, isChanging: choice !== undefined, toggle };
}
